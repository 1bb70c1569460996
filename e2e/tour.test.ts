import type { Page } from '@playwright/test';

import { enter, expect, test, type Market } from './app';

const step = (page: Page, title: string) => page.getByRole('dialog', { name: title, exact: true });

const press = (page: Page, title: string, button = 'Next') =>
  step(page, title).getByRole('button', { name: button, exact: true }).click();

const untilOffer = [
  'Status Bar',
  'New Lead',
  'Project Details',
  'Send Message with Attachments',
  'Make An Offer',
];
const inEditor = [
  'Your Offer Details',
  'Description field',
  'Deposit percentage',
  'Split Payments',
  'Save Offer',
  'Attach Your Offer',
];

/** Goes on through all of them. */
async function pass(page: Page, titles: string[]) {
  for (const title of titles) await press(page, title);
}

/** The Orders tab offers the tour when it is opened for the second time. */
async function startTour(page: Page) {
  const orders = page.getByRole('tab', { name: 'Orders' });
  await orders.click();
  await expect(page.getByTestId('order').first()).toBeVisible();
  await page.getByRole('button', { name: 'Search' }).click();
  await page.getByRole('tab', { name: 'More' }).click();
  await orders.click();
  await press(page, 'Welcome to a quick Dashboard tour', 'Start Tour');
  // The search has given way to what the tour explains.
  await expect(page.getByText('All', { exact: true })).toBeVisible();
}

/** Only reads, what is told of the reading, and that the tour has been taken. */
async function written(market: Market, since: number) {
  const requests = (await market.journal('request')).slice(since);
  return requests.filter(({ verb }) => verb !== 'GET').map(({ operation, body }) => [operation, body]);
}

test('a new artist is led from the first lead to the end and back again, and writes nothing', async ({
  page,
  market,
}) => {
  // The sample is a real order, which asks for a signature once it is opened by itself.
  const member = { subscription_role: 4, activate_date: '2026-01-05 10:00:00' };
  await market.patchSeller('newcomer@quellary.test', { quiz: 'passed', ...member });
  await market.patchRow('orders', 6501, { job_budget: 5000, job_currency: 'AUD' });
  await enter(page, 'newcomer@quellary.test');
  await startTour(page);
  const before = (await market.journal('request')).length;

  await press(page, 'Status Bar');
  await press(page, 'New Lead', 'Back');
  await press(page, 'Status Bar');
  await press(page, 'New Lead');
  await press(page, 'Project Details', 'Back');
  await press(page, 'New Lead');
  await press(page, 'Project Details');
  await press(page, 'Send Message with Attachments', 'Back');
  await pass(page, untilOffer.slice(2));
  await press(page, 'Create Offer', 'Create Offer');
  await expect(step(page, inEditor[0])).toBeVisible();
  // The system's back neither ends the tour nor closes what it explains.
  await page.keyboard.press('Escape');
  await pass(page, inEditor.slice(0, -1));
  for (const title of inEditor.slice(1).reverse()) await press(page, title, 'Back');
  await pass(page, [...inEditor, 'Offer Details', 'Status Update']);
  await press(page, 'Thank You!', 'Finish');
  await expect(page.getByTestId('order')).toBeVisible();
  await expect.poll(() => written(market, before)).toEqual([['updateSellerDetails', { product_tour: 1 }]]);

  const steps = (await market.events('Product Tour')).map(({ properties }) => properties.action);
  const there = [1, 2, 1, 2, 3, 3, 3, 3, 4, 5, 6, 7, 8, 9, 10, 11];
  // The picture of the last one isn't counted on the way back.
  const back = [9, 8, 7, 6];
  const again = [7, 8, 9, 10, 11, 12, 13, 14];
  expect(steps).toEqual([...[...there, ...back, ...again].map((number) => `Step-${number}`), 'Finish']);
});

test('a message that is tapped opens its order without a trace of the tour, even that of the sample', async ({
  page,
  market,
}) => {
  await market.patchSeller('muralist@quellary.test', { product_tour: 0 });
  await enter(page);
  await startTour(page);
  for (const order of [5003, 5001]) {
    await pass(page, untilOffer);
    await press(page, 'Create Offer', 'Create Offer');
    await press(page, 'Your Offer Details');
    await expect(step(page, 'Description field')).toBeVisible();

    await market.push({ order_id: order });
    await expect(page.getByRole('tab', { name: 'Chat', selected: true })).toBeVisible();
    await page.getByRole('tab', { name: 'Offer' }).click();
    await page.getByRole('button', { name: 'Make An Offer' }).last().click();
    await expect(page.getByRole('button', { name: 'Save & Submit' })).toBeVisible();
    await expect(page.getByRole('dialog')).toBeHidden();

    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('button', { name: 'Back' }).click();
    if (order === 5003) await press(page, 'Welcome to a quick Dashboard tour', 'Start Tour');
  }

  await press(page, 'Welcome to a quick Dashboard tour', 'Close');
  await expect.poll(async () => (await market.requests('updateSellerDetails')).length).toBe(1);
});

test('a finished job has no status left to explain, and its offer is shown as saved', async ({
  page,
  market,
}) => {
  await enter(page);
  await page.getByRole('tab', { name: 'Orders' }).click();
  await page.getByRole('button', { name: 'All', exact: true }).click();
  await page.getByRole('button', { name: /^Completed +\(/ }).click();
  await page.getByRole('button', { name: 'Dashboard tour' }).click();
  await press(page, 'Welcome to a quick Dashboard tour', 'Start Tour');
  await press(page, 'Status Bar');
  // Right below the first order of this group.
  await expect
    .poll(async () => {
      const row = await page.getByTestId('order').filter({ hasText: '(5008)' }).boundingBox();
      const box = await step(page, 'New Lead').boundingBox();
      return row && box && Math.abs(box.y - row.y - row.height);
    })
    .toBeLessThan(30);
  await pass(page, untilOffer.slice(1));
  await press(page, 'Create Offer', 'Create Offer');
  await pass(page, inEditor.slice(0, -1));
  await expect(page.getByText('Total Commission Amount')).toBeVisible();
  await press(page, 'Attach Your Offer', 'Back');
  await press(page, 'Save Offer');
  await press(page, 'Attach Your Offer');
  await press(page, 'Offer Details', 'Finish');
  await press(page, 'Thank You!', 'Finish');
  await expect(page.getByRole('button', { name: 'Completed', exact: true })).toBeVisible();
  expect(await market.requests('updateSellerDetails')).toEqual([]);
});
