import { account } from './tables/account';
import { orders } from './tables/orders';
import { profile } from './tables/profile';
import { work } from './tables/work';

/** Every server operation of the app, as data: `ApiCall` is made from this, and the sandbox answers by it. */
export const operations = { ...account, ...orders, ...work, ...profile };
