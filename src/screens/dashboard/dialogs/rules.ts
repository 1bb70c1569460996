import { dayjs, serverDate } from '@/core/dates';
import type { CommonServiceForSeller, SellerDetails, ServiceCategory } from '@/core/records';
import { CategoryId, isChosen } from '@/domain/categories';
import { lacksPayoutAccount } from '@/domain/payoutRules';

/** Whoever came later has given the amounts when joining. */
const ASKED_SINCE = dayjs('2022-11-30T00:00:00Z');

/** The seller's art categories for which the smallest amount worth a project is still to be asked. */
export function withoutMinimum(
  seller: SellerDetails,
  { sellerPricing: prices }: CommonServiceForSeller,
  categories: ServiceCategory[],
) {
  const created = serverDate(seller.created_date);
  // The missing payout account is asked for first.
  const isHeldBack = lacksPayoutAccount(seller) && Boolean(seller.is_visible);
  if (!created?.isBefore(ASKED_SINCE) || !prices?.length || isHeldBack) return [];
  const hasMinimum = (category: number) =>
    prices.some(({ category_id, title }) => category_id === category && title === null);
  const missing = categories.filter(({ category_id: id }) => isChosen(seller, id) && !hasMinimum(id));
  return missing.some(({ category_id }) => category_id !== CategoryId.wallLocations) ? missing : [];
}
