import type { Page } from '@playwright/test';

import { enter, expect, signIn, test } from './app';

const ARTIST = 'muralist@quellary.test';
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const dialog = (page: Page, title?: string) => page.getByRole('dialog', title ? { name: title } : undefined);
const notice = (page: Page, text: string) => page.getByRole('note').filter({ hasText: text });

/** Leaves the dashboard and comes back to it. */
async function revisit(page: Page) {
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByRole('tab', { name: 'Dashboard' }).click();
}

test('whoever is to be paid through an account begins one before anything else', async ({ page, market }) => {
  await market.patchSeller(ARTIST, { stripe_account_id: null, stripe_details_submitted: null });
  await market.fault({ operation: 'connectStripeAccount', body: { success: false, message: 'Not now' } });
  await signIn(page);
  const asked = dialog(page, 'Connect Stripe');
  await press(page, 'Connect to Quellary Pay (Stripe)');
  await expect(page.getByRole('alert')).toContainText('Not now');
  await expect(asked.getByText('Contact Support')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(asked).toBeVisible();

  await press(page, 'Connect to Quellary Pay (Stripe)');
  await page.frameLocator('iframe').getByRole('button', { name: 'Everything is given' }).click();
  await expect(page.getByText('Stripe Connected Successfully')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Hi Mara,')).toBeVisible();
  await expect(dialog(page)).toBeHidden();
});

test('dialogs come one at a time, and count as shown only when they are seen', async ({ page, market }) => {
  await market.patchSeller(ARTIST, {
    payout: { payouts_enabled: false },
    country_name: 'United Kingdom',
    stripe_connect_date: '2022-12-01 00:00:00',
    created_date: '2022-01-01 00:00:00',
    service_id: '1,32,37,40,43',
  });
  const told = async () => [
    (await market.events('Restricted Stripe')).filter(({ properties }) => properties.source === 'topbar')
      .length,
    (await market.events('Reset Connect Stripe Modal')).length,
    (await market.events('Force Price Update')).length,
  ];
  const record = page.waitForResponse('**/common-service-for-seller-details');
  await signIn(page);
  const old = await (await record).json();
  await expect(dialog(page, 'Details Missing')).toBeVisible();
  await expect(dialog(page)).toHaveCount(1);
  await expect.poll(told).toEqual([1, 0, 0]);
  await press(page, 'Close');
  await expect(dialog(page, 'Opt For Faster Payout')).toBeVisible();
  await expect.poll(told).toEqual([1, 1, 0]);
  await press(page, 'Close');

  const save = page.getByRole('button', { name: 'Update & Save' });
  await page.getByLabel('Signwriting').fill('12,50');
  await expect(save).toBeDisabled();
  await page.getByLabel('Chalk').fill('a lot');
  await save.click();
  await expect(page.getByRole('alert')).toContainText('Amount cannot be empty or negative');
  await page.getByLabel('Chalk').fill('0');
  const operation = 'getCommonServiceSeller';
  const asked = (await market.requests(operation)).length;
  // The app finds the amounts in the first record that it asks for. The next one lags behind.
  await market.fault([
    { operation: 'insertMultipleSellerPricing', delayMs: 300, drop: 'answer' },
    { operation },
    { operation, body: old },
  ]);
  await save.dblclick();
  await expect(page.getByRole('alert')).toContainText('Updated Successfully');
  await expect.poll(() => market.requests(operation)).toHaveLength(asked + 2);
  await revisit(page);
  await expect(dialog(page)).toBeHidden();
  const [{ body }, ...more] = await market.requests('insertMultipleSellerPricing');
  expect(more).toHaveLength(0);
  expect(body.data).toEqual([
    { category_id: 37, price: '12.50' },
    { category_id: 43, price: '0' },
  ]);

  const checked = page.waitForResponse(/check_stripe_status/);
  await page.reload();
  await checked;
  const restricted = notice(page, 'Your Stripe account needs some additional details.');
  await restricted.getByRole('button', { name: 'Stripe Dashboard' }).click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Give the missing document' }).click();
  await expect(page.frameLocator('iframe').getByText('Payouts are on.')).toBeVisible();
  await page.goBack();
  await expect(restricted).toBeHidden();
  await expect.poll(told).toEqual([1, 1, 2]);
});

test('a code proves the address, also when its answer was lost or came late', async ({ page, market }) => {
  const unverified = () => market.patchSeller(ARTIST, { email_verified: 0 });
  const asked = notice(page, 'Please Verify Your Email Address');
  const window = dialog(page, 'Email Verification');
  const verify = window.getByRole('button', { name: 'Verify Email' });
  const code = page.getByLabel('Authentication Code');
  await unverified();
  await enter(page);

  await press(page, 'Verify Email');
  await verify.click();
  await expect(page.getByRole('alert')).toContainText('Please Enter Authentication Code');
  await code.fill('1');
  await verify.click();
  await expect(page.getByRole('alert')).toContainText('This code is not valid');
  await code.fill('123456');
  await market.fault({ operation: 'verifyEmail', drop: 'answer' });
  await verify.click();
  await expect(window.getByText('Email Verification Successful!')).toBeVisible();
  // It counts even if the seller's new record can't be fetched.
  await market.fault({ operation: 'getSellerDetails', drop: true });
  await press(page, 'Okay');
  await expect(asked).toBeHidden();

  await unverified();
  await revisit(page);
  await press(page, 'Verify Email');
  await expect(code).toHaveValue('');
  await code.fill('123456');
  await market.fault({ operation: 'verifyEmail', delayMs: 2000 });
  const answer = page.waitForResponse(/verify_email/);
  await verify.click();
  await market.push({ order_id: 5003 });
  await answer;
  await press(page, 'Back');
  await expect(window).toBeHidden();
  await expect(asked).toBeHidden();
});

test('a banner leads to where its reason is mended, and goes with it', async ({ page, market }) => {
  const [canvas] = (await market.rows('artworks')).filter(({ category_id }) => category_id === 40);
  const seller = (fields: object) => () => market.patchSeller(ARTIST, fields);
  const row = (table: string, id: number, fields: object) => () => market.patchRow(table, id, fields);
  const cases: [string, string, string, () => Promise<unknown>, () => Promise<unknown>][] = [
    [
      'you are in Vacation Mode',
      'Turn Off Vacation Mode',
      'ProfileVisibility',
      seller({ is_profile_active: 0 }),
      seller({ is_profile_active: 1 }),
    ],
    [
      'Your bank details are missing.',
      'Add Details',
      'AccountDetails',
      row('banks', 651, { bank_code: '' }),
      row('banks', 651, { bank_code: '063000' }),
    ],
    [
      '1 artwork have been listed',
      'Add Dimensions',
      'PortfolioDetails',
      row('artworks', canvas.id, { width: null }),
      row('artworks', canvas.id, { availability: 'sold' }),
    ],
    ['a minimum of 4 art images', 'Upload Here', 'PortfolioDetails', seller({}), seller({ service_id: '1' })],
  ];
  await enter(page);
  for (const [text, button, screen, raise, mend] of cases) {
    await raise();
    await revisit(page);
    await notice(page, text).getByRole('button', { name: button }).click();
    await expect.poll(async () => (await market.screens()).at(-1)).toBe(screen);
    await mend();
    await market.link('quellary://dashboard');
    await expect(notice(page, text)).toBeHidden();
  }
  await expect(page.getByRole('note')).toHaveCount(0);
});

test('what was closed or asked for stays away', async ({ page, market }) => {
  const EMAIL = 'rejected@quellary.test';
  await market.patchSeller(EMAIL, { response_rate: '48:00:00' });
  await enter(page, EMAIL);
  const request = notice(page, 'Send a request for profile review');
  const slow = notice(page, 'is 48 hours.');
  await slow.getByRole('button', { name: 'Close' }).click();
  await expect(slow).toBeHidden();

  await market.fault({ operation: 'sellerProfileReviewRequest', drop: true });
  await press(page, 'Send Request');
  await expect(page.getByRole('alert')).toContainText('Some error has occurred');
  await press(page, 'Send Request');
  await expect(page.getByRole('alert')).toContainText('Request sent successfully');
  await expect(request).toBeHidden();

  await page.reload();
  await expect(page.getByText('Hi Piet,')).toBeVisible();
  await expect(page.getByRole('note')).toHaveCount(0);
  await page.clock.install({ time: Date.now() + 16 * 24 * 3600 * 1000 });
  await page.reload();
  await expect(request).toBeVisible();
  await expect(slow).toBeHidden();
});
