import type { SellerDetails } from '@/core/records';

/** Where the block stands. It decides what the block looks like and which steps it offers. */
export type Source =
  | 'accounts'
  | 'accounts-reconnect'
  | 'accounts-bank-transfer'
  | 'profile'
  | 'profile-reconnect'
  | 'orders-inquiries'
  | 'find-jobs'
  | 'dashboard-modal-reset'
  | 'restricted_modal';

export type StripeConnectState = 'connect' | 'update-reauth' | 'update-pending' | 'update-complete' | '';

/** How far the seller has come with the account; empty for a record that makes no sense. */
export function stateOf(seller: SellerDetails | undefined): StripeConnectState {
  if (!seller) return '';
  const { stripe_account_id: account, stripe_details_submitted: submitted, stripe_status: status } = seller;
  if (submitted === null) return account === null ? 'connect' : 'update-reauth';
  if (account === null || (submitted !== 0 && submitted !== 1)) return '';
  if (status === 'completed') return 'update-complete';
  return submitted === 0 && status === 'pending' ? 'update-reauth' : 'update-pending';
}

/** Whether the payment service may know more by now than the seller's record. */
export const isUnsettled = (seller: SellerDetails | undefined) =>
  seller !== undefined &&
  seller.stripe_status !== 'completed' &&
  seller.stripe_account_id !== null &&
  seller.stripe_details_submitted !== null;
