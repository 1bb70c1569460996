import type { Page } from '@playwright/test';

import { enter, expect, test } from './app';

const NEWCOMER = 'newcomer@quellary.test';

const card = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}: `) });
const shows = (page: Page, name: string, figure: string) =>
  expect(card(page, name)).toHaveAccessibleName(`${name}: ${figure}`);

const comeBackLater = async (page: Page) => {
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByRole('tab', { name: 'Dashboard' }).click();
};

test('each figure comes by itself, and one that fails costs only its own card until the next visit', async ({
  page,
  market,
}) => {
  const refused = { status: 200, body: { success: false } };
  await market.fault({ operation: 'getTransactions', status: 503 });
  await market.fault({ operation: 'getEventCount', ...refused });
  await market.fault({ operation: 'getDashboardKpiCount', delayMs: 5000 });
  await enter(page);
  await shows(page, 'Rating', '4.7 Reviews 3');
  await shows(page, 'Portfolio', '10');
  await shows(page, 'Total Earnings', '–');
  await shows(page, 'Profile Views', '0');
  await expect(card(page, 'Active Leads')).toBeHidden();
  await shows(page, 'Active Leads', '20');

  await market.fault({ operation: 'getAverageReviews', ...refused });
  await comeBackLater(page);
  await shows(page, 'Total Earnings', '$ 33,630.00');
  await shows(page, 'Profile Views', '128');
  await shows(page, 'Sales', '3');
  await shows(page, 'Rating', '4.7 Reviews 3');

  await card(page, 'Quoted').click();
  await expect(page.getByRole('button', { name: 'Quoted' })).toBeVisible();
});

test('after a sign-in nothing waits for the slowest answer but the banners, which come together', async ({
  page,
  market,
}) => {
  await market.patchSeller('muralist@quellary.test', { email_verified: 0 });
  await market.fault({ operation: 'getAccounts', delayMs: 8000 });
  await enter(page);
  await expect(page.getByText('Hi Mara,')).toBeVisible();
  await shows(page, 'Active Leads', '20');
  await expect(page.getByText('Please Verify Your Email Address')).toBeHidden();
  await expect(page.getByText('Upload Here')).toBeVisible();
  await expect(page.getByText('Please Verify Your Email Address')).toBeVisible();
});

test('trying again after a start without a connection brings everything, not only the seller', async ({
  page,
  market,
}) => {
  for (const operation of ['getSellerDetails', 'getDashboardKpiCount', 'getAllServiceCategories']) {
    await market.fault({ operation, drop: true });
  }
  await enter(page);
  await page.getByRole('button', { name: 'Try again' }).click();
  await shows(page, 'Active Leads', '20');
  await expect(page.getByRole('button', { name: 'Upload Here' })).toBeVisible();
});

test('the score follows the profile, is told to the server until it is taken, and its checklist leads to what is missing', async ({
  page,
  market,
}) => {
  await market.patchSeller(NEWCOMER, { quiz: 'passed', description: 'Draws foxes', progress_meter: 12 });
  await market.fault({ operation: 'updateProgressMeter', status: 200, body: { success: false } });
  await enter(page, NEWCOMER);
  const written = async () => (await market.requests('updateProgressMeter')).map(({ body }) => body);
  const score = { progress_meter: '49', seller_id: 103 };
  await expect.poll(written).toEqual([score]);
  await shows(page, 'Profile Completed', '12%');
  await comeBackLater(page);
  await shows(page, 'Profile Completed', '49%');
  expect(await written()).toEqual([score, score]);

  // Whatever the server makes of it, it isn't told the same again.
  await market.patchSeller(NEWCOMER, { progress_meter: 12 });
  await comeBackLater(page);
  await shows(page, 'Profile Completed', '12%');
  expect(await written()).toHaveLength(2);

  await card(page, 'Profile Completed').click();
  const checklist = page.getByRole('dialog', { name: 'Incomplete Fields' });
  await expect(checklist.getByRole('button')).toHaveText([
    '',
    'Profile Photo',
    'Cover Photo',
    'ID Proof',
    'What is the minimum amount you would accept a project for Illustrator?',
    'Upload 3 examples of your artwork',
    'Accept terms',
  ]);
  await checklist.getByRole('button', { name: 'Cover Photo' }).click();
  await expect(checklist).toBeHidden();
  await expect.poll(async () => (await market.screens()).at(-1)).toBe('BasicInfo');
  await expect(page.getByRole('button', { name: 'Cover Photo' })).toBeInViewport();

  // On that screen the header opens the same list.
  await page.getByRole('button', { name: 'Profile completion, 12%' }).click();
  await checklist.getByRole('button', { name: 'ID Proof' }).click();
  await expect(checklist).toBeHidden();
  await expect(page.getByText('This is still missing in your profile')).toBeInViewport();
  await expect(page.getByRole('button', { name: 'ID Proof' })).toBeInViewport();
  expect((await market.screens()).at(-1)).toBe('BasicInfo');
});

test('the projected membership shows what is missing, and the orders behind it', async ({ page, market }) => {
  await enter(page);
  await page.getByRole('button', { name: 'Projected Membership - Green' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('tab', { name: 'Gold Membership Progress' }).click();

  const link = dialog.getByRole('listitem').filter({ hasText: 'No Red Flags' }).getByRole('link');
  await market.fault({ operation: 'getCTAList', status: 200, body: { success: false } });
  await link.click();
  await expect(page.getByText('Some error has occurred, please try again')).toBeVisible();
  await link.click();
  await expect(dialog.getByText('Red Flagged Orders List')).toBeVisible();
  await dialog.getByRole('button', { name: '#5011' }).click();
  await expect(dialog).toBeHidden();
  await expect.poll(async () => (await market.screens()).at(-1)).toBe('OrderConversation');
  const actions = (await market.events('Projected Membership Track Progress')).map(
    ({ properties }) => properties.action,
  );
  expect(actions).toEqual(['view popup', 'View red_flag_orders for Gold Membership', 'close popup']);
});

test('a list of orders that is still on its way when the window closes holds up no other', async ({
  page,
  market,
}) => {
  await enter(page);
  const pill = page.getByRole('button', { name: 'Projected Membership - Green' });
  const link = (criterion: string) =>
    page.getByRole('dialog').getByRole('listitem').filter({ hasText: criterion }).getByRole('link');
  await pill.click();
  await market.fault({ operation: 'getCTAList', delayMs: 8000 });
  await link('No Incomplete Orders').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await pill.click();
  await link('No Red Flags').click();
  await expect(page.getByText('Red Flagged Orders List')).toBeVisible();
});
