import type { SellerDetails } from '@/core/records';

/** The marketplace has turned the artist down: they keep their orders and get no new ones. */
export const isRejected = (seller: Pick<SellerDetails, 'seller_role'> | undefined) =>
  String(seller?.seller_role) === '1';
