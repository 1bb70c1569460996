import { back, open } from '@/core/navigation';
import { actions } from '@/core/store';

import type { Ending } from './rules';

/** Closes the page and hands its result to the app. */
export function finish({ purchased, reloadJobs, payout }: Ending) {
  if (purchased) actions.setPlanPurchasedFromWebview(true);
  if (reloadJobs) actions.reloadJobList(true);
  back();
  if (!payout) return;
  open(payout.screen, payout.connected ? { callRetrieveStripeApi: true } : { stripeConnectFailed: true });
}
