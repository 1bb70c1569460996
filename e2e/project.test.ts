import type { Page } from '@playwright/test';

import { enter, expect, test, type Market } from './app';

async function openProject(page: Page, market: Market, order: number) {
  await enter(page);
  await market.link(`https://seller.quellary.test/orders-inquiries/${order}`);
  await page.getByRole('button', { name: 'Click here to learn more' }).click();
}

const mapped = async (market: Market) =>
  (await market.journal('service')).filter(({ call }) => call === 'openUrl').map(({ url }) => url);

test('the place of a project opens on a map once the seller agrees to leave the app', async ({
  page,
  market,
}) => {
  await openProject(page, market, 5001);
  const place = page.getByRole('button', { name: 'Melbourne, Victoria, Australia' });
  await place.click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(place).toBeHidden();
  await page.getByRole('button', { name: 'Click here to learn more' }).click();
  await place.click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect
    .poll(() => mapped(market))
    .toEqual([expect.stringMatching(/\?q=Melbourne%2C%20Victoria%2C%20Australia$/)]);
});

test('a description of more than three lines is cut until it is opened', async ({ page, market }) => {
  const about = 'Colour for the skate park, with the people who skate there. ';
  await market.patchRow('jobs', 703, { job_description: about.repeat(6) });
  await market.patchRow('orders', 5015, { type_of_order: 'send_message' });
  await openProject(page, market, 5015);
  const text = page.getByText(about.trim()).last();
  const lines = async () => Math.round(((await text.boundingBox())?.height ?? 0) / 20);
  await page.getByRole('button', { name: 'Read More' }).click();
  expect(await lines()).toBeGreaterThan(3);
  await page.getByRole('button', { name: 'Read Less' }).click();
  expect(await lines()).toBe(3);
});
