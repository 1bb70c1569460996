import { config } from '@/core/config';
import type { WebViewScreenParams } from '@/core/records';

import { readAddress, type PaymentStatus } from './rules';

const { sellerProdUrl: seller, sellerStageUrl: stagingSeller, publicStageUrl, artistStageUrl } = config;

type Visit = [title: string | undefined, type: WebViewScreenParams['type'], ...addresses: string[]];

/** Follows a page from address to address, as the screen does, up to its first ending. */
function visit([title, type, ...addresses]: Visit) {
  let paymentStatus: PaymentStatus = '';
  for (const address of addresses) {
    const step = readAddress(address, { title, type }, paymentStatus);
    paymentStatus = step.paymentStatus;
    if (step.ending) return { paymentStatus, ending: step.ending };
  }
  return { paymentStatus, ending: undefined };
}

describe('payout account', () => {
  test.each([seller, stagingSeller, publicStageUrl, artistStageUrl])('every site returns: %s', (site) => {
    const ending = (type: 'profile' | 'accounts' | 'jobs', path: string) =>
      visit(['Connect Stripe', type, `${site}${path}`]).ending?.payout;
    expect(ending('profile', '/stripe-return')).toEqual({ screen: 'Profile', connected: true });
    expect(ending('accounts', '/stripe-refresh')).toEqual({ screen: 'AccountDetails', connected: false });
    expect(ending('jobs', '/stripe-return')).toBeUndefined();
  });

  test.each(['/stripe-return/', '/stripe-return?state=1', '/stripe-refresh#top', '/stripe-returned'])(
    'only the exact address counts, not %s',
    (path) => expect(visit(['Connect Stripe', 'profile', seller + path]).ending).toBeUndefined(),
  );
});

describe('checkout', () => {
  const pay = 'https://pay.test/session';
  const cancelled = 'https://pay.test/?next=payg_payment_cancel';
  const paid = 'https://pay.test/payg_payment_success';
  const jobs = `${seller}/find-jobs`;
  const bought = { purchased: true, reloadJobs: true };
  const nothing = { purchased: false, reloadJobs: false };

  test.each<[string, Visit, PaymentStatus, object | undefined]>([
    ['is open', ['Checkout', 'jobs', pay], '', undefined],
    ['waits for the landing page', ['Checkout', 'jobs', pay, paid], 'success', undefined],
    ['was paid', ['Checkout', 'jobs', pay, paid, jobs], 'success', bought],
    ['lands without a result', ['Checkout', 'jobs', pay, jobs], '', bought],
    [
      'was paid for an order',
      ['Checkout', 'orders', paid, jobs],
      'success',
      { purchased: true, reloadJobs: false },
    ],
    ['was cancelled', ['Checkout', 'jobs', cancelled, `${seller}/orders-inquiries/5`], 'failed', nothing],
    ['was paid at the second attempt', ['Checkout', 'jobs', cancelled, pay, paid, jobs], 'success', bought],
    ['was paid, then tried again', ['Checkout', 'jobs', paid, cancelled, jobs], 'success', bought],
    [
      'pays and lands at once',
      ['Checkout', 'jobs', `${stagingSeller}/membership_checkout_success`],
      'success',
      bought,
    ],
    [
      'cancels and lands at once',
      ['Checkout', 'jobs', `${seller}/membership_checkout_cancel`],
      'failed',
      nothing,
    ],
  ])('%s', (_, addresses, paymentStatus, ending) => {
    expect(visit(addresses)).toEqual({ paymentStatus, ending });
  });
});

test.each<[Visit, boolean]>([
  [['Customer Panel', undefined, 'https://billing.test/'], false],
  [['Customer Panel', undefined, `${seller}/any/page`], true],
  [['Customer Panel', undefined, `${publicStageUrl}/any/page`], false],
  [['Terms', 'profile', `${seller}/stripe-return`, `${seller}/find-jobs`], false],
  [[undefined, undefined, `${seller}/membership`], false],
])('billing pages end on the seller site, other pages never: %j', (addresses, ends) => {
  expect(visit(addresses).ending !== undefined).toBe(ends);
});
