/*
 * Plays the seller's payout account: connecting it, linking to its pages, reporting its state and
 * resetting it. The account id sits on seller.record and three flags on seller.payout; the
 * handlers here read those flags or clear them, but do not switch them on. Links and details need
 * an id, so connectStripeAccount has to come first.
 */
import type { Account } from '../data/accounts';

import { no, ok, type Call, type Handlers } from './call';

const isComplete = ({ payout }: Account) =>
  payout.charges_enabled && payout.details_submitted && payout.payouts_enabled;

const page = ({ origin, seller }: Call, name: string) =>
  ok({ url: `${origin}/services/${name}/${seller.record.seller_id}` });

export const payoutAccountOperations: Handlers = {
  connectStripeAccount: (call) => {
    const { record } = call.seller;
    // An existing id is kept, so connecting again leads to the same account.
    record.stripe_account_id ||= `acct_sandbox_${record.seller_id}`;
    return page(call, 'payout-account');
  },
  generateStripeAccountLink: (call) =>
    call.seller.record.stripe_account_id
      ? page(call, 'payout-account')
      : no('There is no payout account yet'),
  generateStripeDashboardLink: (call) =>
    call.seller.record.stripe_account_id
      ? page(call, 'payout-dashboard')
      : no('There is no payout account yet'),
  retrieveStripeAccount: ({ seller }) =>
    seller.record.stripe_account_id ? ok(seller.payout) : no('There is no payout account yet'),
  // Without an account id no action is needed, and the status is 'pending' as long as no details
  // were submitted.
  checkStripeStatus: ({ seller }) =>
    ok({
      action_needed: Boolean(seller.record.stripe_account_id) && !isComplete(seller),
      stripe_status: isComplete(seller)
        ? 'enabled'
        : seller.payout.details_submitted
          ? 'restricted'
          : 'pending',
    }),
  resetStripe: ({ seller }) => {
    Object.assign(seller.record, {
      stripe_account_id: null,
      stripe_details_submitted: null,
      stripe_status: '',
      stripe_connect_date: null,
    });
    seller.payout = { charges_enabled: false, details_submitted: false, payouts_enabled: false };
    return ok();
  },
};
