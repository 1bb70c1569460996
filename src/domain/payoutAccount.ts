import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, isAnswered, saysNone } from '@/core/api';
import type { PayoutAccount, SellerDetails } from '@/core/records';
import { refreshSeller } from '@/core/refresh';
import { actions, getSeller, getState, type ListState } from '@/core/store';

type Seller = SellerDetails | undefined;

/** The `stripe_status` that belongs to an account. It is complete when money can go in and out. */
export const statusOf = (account: PayoutAccount | '' | undefined) =>
  account && account.charges_enabled && account.details_submitted && account.payouts_enabled
    ? 'completed'
    : 'pending';

/** Nobody waits for an account that doesn't exist, doesn't apply to the seller or is complete. */
export const mayHoldBack = (seller: Seller) =>
  Boolean(seller?.stripe_account_id && seller.is_stripe_visible && seller.stripe_status !== 'completed');

/**
 * `useStore(isPayoutAccountReady('jobs'))`: false while the payout account keeps the seller from writing to clients
 * there. `checkPayoutAccount` brings it up to date.
 */
export const isPayoutAccountReady =
  (where: 'orders' | 'jobs') =>
  ({ sellerDetails: [seller], isStripeAccountCompleted }: ListState) =>
    isStripeAccountCompleted[where] !== false || !mayHoldBack(seller);

/** Whoever a payout account may hold back reads the names of projects only once it is known not to. */
export const showsProjectNames = ({ sellerDetails: [seller], isStripeAccountCompleted }: ListState) =>
  isStripeAccountCompleted.jobs === true || (seller !== undefined && !mayHoldBack(seller));

export function trackPayoutAccount(request: string, pathname: string) {
  const seller = getSeller();
  MixPanelTrack.stripe(
    seller?.seller_id,
    seller?.email,
    seller?.country_name,
    seller?.stripe_details_submitted,
    seller?.stripe_status,
    request,
    pathname,
  );
}

const askers = { OrderConversation: 'orders', OpenJob: 'jobs', JobDetails: 'jobs' } as const;

/** Where they ask, as reports call it. */
const pathnames = { orders: '/orders-inquiries', jobs: '/find-jobs' };

const tellBoth = (isCompleted: boolean) =>
  actions.setStripeAccountCompleted({ orders: isCompleted, jobs: isCompleted });

let asked = 0;
let answered = 0;

/** Asks for a screen how an account stands that may hold the seller back. */
export async function checkPayoutAccount(screen: keyof typeof askers) {
  const check = ++asked;
  const seller = getSeller() ?? (await refreshSeller());
  if (!seller) return;
  if (!mayHoldBack(seller)) {
    answered = check;
    tellBoth(true);
    return;
  }
  const where = askers[screen];
  trackPayoutAccount('retrieve_stripe_account', pathnames[where]);
  const reply = await ApiCall.retrieveStripeAccount();
  // A server that breaks down says nothing about the account, and would keep a seller from answering clients.
  if (!isAnswered(reply) || !(reply.data.success || saysNone(reply))) return;
  // An answer that comes late knows less than one that was asked for after it.
  if (check < answered) return;
  const { success, result } = reply.data;
  if (!success) {
    // It only holds the seller back where they asked, and whoever is at a job already goes on as before, also when it
    // was the list that asked: it isn't the last one then.
    if (screen === 'JobDetails' || check < asked) return;
    return actions.setStripeAccountCompleted({ ...getState().isStripeAccountCompleted, [where]: false });
  }
  answered = check;
  const status = statusOf(result);
  tellBoth(status === 'completed');
  if (status === seller.stripe_status) return;
  void ApiCall.updateSellerDetails({ stripe_status: status }, seller.seller_id);
}

const PATIENCE = 3000;

/** For screens that wait. The payment service may take its time: its answer counts later, too, but they go on. */
export async function awaitPayoutCheck(...asked: Parameters<typeof checkPayoutAccount>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const enough = new Promise((passed) => (timer = setTimeout(passed, PATIENCE)));
  await Promise.race([checkPayoutAccount(...asked), enough]);
  clearTimeout(timer);
}
