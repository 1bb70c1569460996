/** Said by the app in place of the server, which isn't asked any more. */
export const refusal = (message: string) => ({ status: 200, data: { success: false, message } });
