/**
 * What can happen to a call at the client's end: `ring`, then `answer`, `refuse` or `miss`, and `hangUp` after
 * the talk. `drop` breaks the line at any time.
 */
export const lineDeeds = ['ring', 'answer', 'refuse', 'miss', 'hangUp', 'drop'] as const;

export type LineDeed = (typeof lineDeeds)[number];
