import type { SellerDetails } from '@/core/records';
import { isRejected } from '@/domain/isRejected';

/** Rejected artists get no pages on how to sell, nor does anyone whose role isn't known. */
export const learnsToSell = (seller: SellerDetails | undefined) =>
  seller?.seller_role !== undefined && !isRejected(seller);

/** Any tier counts, 0 as well, once the profile is live. */
export const managesMembership = (seller: SellerDetails | undefined) =>
  (seller?.subscription_role ?? undefined) !== undefined && seller?.is_visible === 1;

/** Only the number marks a rejected artist here. */
export const mayGoOnVacation = (seller: SellerDetails | undefined) => seller?.seller_role !== 1;

export const paysForMembership = (seller: SellerDetails | undefined) => seller?.subscribed === 'active';
