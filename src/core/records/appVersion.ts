import { number, type Of } from './fields';

/** The build that the store offers, and the oldest one that still works. */
export type AppVersion = Of<typeof appVersion>;
export const appVersion = {
  current_version_code: number,
  minimum_version_code: number,
};
