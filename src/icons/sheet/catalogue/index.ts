import type { Families } from './entry';
import { everywhere } from './everywhere';
import { menus } from './menus';
import { orders } from './orders';
import { profile } from './profile';

export type { Entry } from './entry';

/** What the library offers and how screens use it: for the sheet and for the tests, not for the app. */
export const catalogue: Families = { ...everywhere, ...menus, ...orders, ...profile };
