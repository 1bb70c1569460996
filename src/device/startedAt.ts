/** When this run of the app began: `src/index.ts` sees to it that this module is run then. */
export const startedAt = Date.now();
