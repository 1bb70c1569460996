/** Fails with the first error that would end the app. */
export const crash = new Promise<never>((_, reject) => {
  globalThis.reportError = reject;
});
crash.catch(() => {});
