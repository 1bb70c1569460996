import { accepted, ApiCall, COMMON_FAILURE, type Response, type ServerReply } from '@/core/api';
import { open } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import type { WebViewScreenParams } from '@/core/records';
import { refreshSeller, refreshServiceData, shared } from '@/core/refresh';
import { actions, getSeller } from '@/core/store';
import { statusOf, trackPayoutAccount } from '@/domain/payoutAccount';

import type { Source } from './rules';

export interface Block {
  source: Source;
  /** False once the seller has gone to something else: nothing may open over that. */
  isHere: () => boolean;
  /** Lets a dialog around the block close before another screen opens. */
  leaving?: () => void;
}

type LinkReply = Response<ServerReply<{ url: string }>> | undefined;
type Page = Omit<WebViewScreenParams, 'link'>;
type Opener = Pick<Block, 'isHere' | 'leaving'> & Partial<Block>;

const track = ({ source }: Block, request: string) => trackPayoutAccount(request, `/${source}`);

/** Opens the page of the payment service that a reply names, or tells why there is none. */
export function openPage({ source, isHere, leaving }: Opener, reply: LinkReply, page: Page) {
  // The dialog around the block takes it along when it closes.
  const here = isHere();
  if (reply?.data?.success || source === 'dashboard-modal-reset') leaving?.();
  if (!accepted(reply)) return false;
  const link = reply.data.result && reply.data.result.url;
  if (!link) ShowMessage.message(COMMON_FAILURE);
  else if (here) open('WebViewScreen', { link, ...page });
  return Boolean(link);
}

/** The seller's record and what the server keeps beside it. */
export const getSellerDetails = () => Promise.all([refreshSeller(), refreshServiceData()]);

/** Begins a new account. */
export async function connectStripeApiCall(block: Block) {
  const reply = await ApiCall.connectStripeAccount();
  track(block, 'connect_stripe_account');
  const type = block.source.startsWith('profile') ? 'profile' : 'accounts';
  return openPage(block, reply, { title: 'Connect Stripe', type });
}

/** Goes on with an account that was begun. */
export async function generateStripeAccountLink(block: Block) {
  const reply = await ApiCall.generateStripeAccountLink();
  track(block, 'generate_stripe_account_link');
  const type = block.source === 'profile' ? 'profile' : 'accounts';
  openPage(block, reply, { title: 'Connect Stripe', type });
}

export async function openStripeDashboard(block: Block) {
  const reply = await ApiCall.generateStripeDashboardLink();
  track(block, 'generate_stripe_dashboard_link');
  openPage(block, reply, { title: 'Stripe Dashboard' });
}

const hasAccount = () => Boolean(getSeller()?.stripe_account_id);

/** Gives the account up and begins a new one, which pays out faster. */
export async function handleResetStripe(block: Block) {
  track(block, 'reset_stripe_account');
  const reply = await ApiCall.resetStripe();
  const isReset = reply?.data?.success === true;
  // Only the record tells what became of it where the answer got lost.
  if (!isReset) await getSellerDetails();
  if (!isReset && hasAccount()) ShowMessage.message('Some Error has occured. Please try again.');
  // The old account is gone, whether or not the new one could be begun.
  else if (!(await connectStripeApiCall(block))) await getSellerDetails();
}

/** The link had expired before the seller was through. */
export async function handleStripeFailed(block: Block) {
  if (!hasAccount()) await getSellerDetails();
  if (hasAccount()) await generateStripeAccountLink(block);
  else await connectStripeApiCall(block);
}

/** Several blocks of a screen ask at once: one request answers them all. */
const retrieve = shared(async ({ isNewest }) => {
  const seller = getSeller();
  const reply = await ApiCall.retrieveStripeAccount();
  if (!seller || !reply?.data?.success || !isNewest()) return undefined;
  const stripe_status = statusOf(reply.data.result);
  const written = await ApiCall.updateSellerDetails({ stripe_status }, seller.seller_id);
  if (!written?.data?.success || !isNewest()) return undefined;
  if (stripe_status === 'completed') actions.reloadJobList(true);
  await getSellerDetails();
  return isNewest() ? stripe_status : undefined;
});

/** Asks what the payment service says about the account, keeps it in the seller's record and gives it. */
export async function retrieveStripeApiCall(block: Block) {
  const status = await retrieve();
  if (status) track(block, 'retrieve_stripe_account');
  return status;
}
