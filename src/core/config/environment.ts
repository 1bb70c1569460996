import { settings } from './settings';

/** On a phone the build's settings say everything. */
export const environment: Partial<typeof settings> = {};
