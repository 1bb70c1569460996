import { config } from '@/core/config';
import type { WebViewScreenParams } from '@/core/records';

export type PaymentStatus = NonNullable<WebViewScreenParams['paymentStatus']>;

/** How the page ends, and what the app makes of it. */
export interface Ending {
  /** The screen that the seller came from gets this result. Otherwise the app just goes back. */
  payout?: { screen: 'Profile' | 'AccountDetails'; connected: boolean };
  purchased?: boolean;
  reloadJobs?: boolean;
}

interface Step {
  paymentStatus: PaymentStatus;
  ending?: Ending;
}

const sellerSites = [config.sellerStageUrl, config.sellerProdUrl];
const sellerPages = sellerSites.map((site) => `${site}/`);
const allSites = [...sellerSites, config.publicStageUrl, config.artistStageUrl];

/** All that is told of an address elsewhere: that of the billing portal signs in whoever has it. */
export const hostOf = (address: string) => /^\w+:\/\/(?:[^/?#]*@)?([^/?#]+)/.exec(address)?.[1] ?? '';

const hasAny = (address: string, marks: string[]) => marks.some((mark) => address.includes(mark));

function payout(address: string, type: WebViewScreenParams['type']): Ending | undefined {
  const connected = allSites.some((site) => address === `${site}/stripe-return`);
  if (!connected && !allSites.some((site) => address === `${site}/stripe-refresh`)) return undefined;
  if (type === 'profile') return { payout: { screen: 'Profile', connected } };
  if (type === 'accounts') return { payout: { screen: 'AccountDetails', connected } };
  return undefined;
}

/** A payment that went through stays paid, whatever was tried before or after it. */
function payment(address: string, before: PaymentStatus): PaymentStatus {
  if (before === 'success') return before;
  if (hasAny(address, ['/membership_checkout_success', '/payg_payment_success'])) return 'success';
  if (hasAny(address, ['payg_payment_cancel', 'membership_checkout_cancel'])) return 'failed';
  return before;
}

function checkout(address: string, type: WebViewScreenParams['type'], before: PaymentStatus): Step {
  const paymentStatus = payment(address, before);
  const landings = [...sellerSites.map((site) => `${site}/membership`), 'orders-inquiries', 'find-jobs'];
  if (!hasAny(address, landings)) return { paymentStatus };
  const purchased = paymentStatus !== 'failed';
  return { paymentStatus, ending: { purchased, reloadJobs: purchased && type !== 'orders' } };
}

/** Whether cards or bank accounts are typed or shown there. */
export const isAboutMoney = (title = '') =>
  ['Checkout', 'Customer Panel', 'Connect Stripe', 'Stripe Dashboard'].includes(title);

/** What an address means that the page has come to. Only three kinds of page mean anything. */
export function readAddress(
  address: string,
  { title, type }: Pick<WebViewScreenParams, 'title' | 'type'>,
  paymentStatus: PaymentStatus,
): Step {
  if (title === 'Connect Stripe') return { paymentStatus, ending: payout(address, type) };
  if (title === 'Checkout') return checkout(address, type, paymentStatus);
  if (title === 'Customer Panel' && hasAny(address, sellerPages)) return { paymentStatus, ending: {} };
  return { paymentStatus };
}
