import type { Amount } from './values';

/** The build that the store offers, and the oldest one that still works. */
export interface AppVersion {
  current_version_code?: Amount;
  minimum_version_code?: Amount;
}
