import { amountError } from './mandatory';

/** Packages and listings may go without a price, but not with anything else than an amount. */
export const priceError = (price: unknown) => (price === '' ? undefined : amountError(price));
