import type { SellerDetails } from '@/core/records';

const AUSTRALIA = 2;

/** Whether GST is added to what the seller sells, wherever the client lives. */
export const addsGst = ({ country_id }: Pick<SellerDetails, 'country_id'>) => country_id === AUSTRALIA;
