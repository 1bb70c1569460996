import { dayjs, serverDate } from '@/core/dates';
import type { SellerDetails } from '@/core/records';

type Seller = SellerDetails | undefined;

/** The seller is to be paid through an account at the payment service and has none. */
export const lacksPayoutAccount = (seller: Seller) =>
  Boolean(seller?.is_stripe_visible) && seller?.stripe_account_id === null;

/** From this day on British accounts were opened with the faster payouts; staging had them earlier. */
const fasterSince = (testMode: boolean) => dayjs(testMode ? '2022-12-20' : '2022-12-29');

/** Whether the seller would be paid sooner after connecting the payout account anew. */
export function isPaidSlowly(seller: Seller, testMode: boolean) {
  const connected = serverDate(seller?.stripe_connect_date);
  return (
    seller?.is_stripe_visible === 1 &&
    seller.is_visible === 1 &&
    Boolean(seller.stripe_account_id) &&
    seller.country_name?.toLowerCase() === 'united kingdom' &&
    connected !== null &&
    connected.isBefore(fasterSince(testMode))
  );
}

/** The payment service restricts only accounts that the seller has described to it. */
export const mayBeRestricted = (seller: Seller) =>
  Boolean(seller?.stripe_account_id) && seller?.stripe_details_submitted === 1;

/** Whether payouts stop until the seller has told the payment service more. */
export const isRestricted = (account: { action_needed?: unknown; stripe_status?: unknown }) =>
  account.action_needed === true && String(account.stripe_status).toLowerCase().includes('restricted');
