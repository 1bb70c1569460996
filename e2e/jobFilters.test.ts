import type { Page } from '@playwright/test';

import { comeBack, enter, expect, pullDown, test } from './app';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const done = (page: Page, text: string) => page.getByRole('alert').filter({ hasText: text });

async function openJobs(page: Page, email?: string) {
  await enter(page, email);
  await tab(page, 'Open Jobs');
}

test('the list follows the sheet when that is applied, and the bar says what the list has used', async ({
  page,
  market,
}) => {
  await openJobs(page);
  await button(page, 'Category: All').click();
  await page.getByRole('checkbox', { name: 'Mural / Graffiti' }).click();
  await button(page, 'Close').click();
  await button(page, 'Category: All').click();
  await expect(page.getByRole('checkbox', { name: 'Mural / Graffiti' })).toBeChecked();

  await tab(page, 'Price');
  await page.getByRole('slider', { name: 'Highest' }).press('PageDown');
  await tab(page, 'Radius');
  await page.getByRole('switch', { name: 'Kilometers' }).click();
  await page.getByRole('slider').press('End');
  await tab(page, 'Status');
  await page.getByRole('radio', { name: 'All' }).click();
  await tab(page, 'No Offer Job');
  await page.getByRole('switch').click();
  await tab(page, 'Other Filters');
  await page.getByRole('radio', { name: 'Closest to me' }).click();

  await market.fault({ operation: 'getJobsListV3', times: 1, status: 502 });
  await button(page, 'Apply').click();
  await expect(page.getByText('The jobs could not be loaded.')).toBeVisible();
  await expect(done(page, 'Filters Applied')).toHaveCount(0);
  await button(page, 'Try again').click();
  await expect(page.getByTestId('job').first()).toBeVisible();
  for (const text of [
    'Price: $ 0 - $ 19990',
    'Radius: 310 MI',
    'Status: all',
    'Job With No Offers: On',
    'Other Filters: Closest to me',
  ]) {
    await expect(button(page, text)).toHaveCount(1);
  }
  const asked = (await market.requests('getJobsListV3')).at(-1)?.body;
  expect(asked).toMatchObject({
    jobFilterData: {
      price: [0, 19_990],
      radius: [310],
      distance_in: 'miles',
      status: 'all',
      job_applicant: 0,
    },
    sort: { value: 'location', order: 'closest' },
  });

  // The phone remembers it.
  await page.reload();
  await tab(page, 'Open Jobs');
  await button(page, 'Radius: 310 MI').click();
  await button(page, 'Clear All').click();
  await expect(done(page, 'All Filters Cleared')).toHaveCount(1);
  await expect(page.getByText('150MI')).toBeVisible();
  await tab(page, 'Status');
  await page.getByRole('radio', { name: 'Hired' }).click();
  await button(page, 'Clear All').click();
  await expect(page.getByRole('radio', { name: 'Open' })).toBeChecked();
  await page.getByRole('radio', { name: 'Hired' }).click();
  await button(page, 'Apply').click();
  await expect(done(page, 'Filters Applied')).toHaveCount(1);
  await expect(page.getByTestId('job').first()).toContainText('Hired');
});

test('pulling the list forgets its order, too', async ({ page, market }) => {
  await openJobs(page, 'photographer@quellary.test');
  await button(page, 'Radius: 310 MI').click();
  await tab(page, 'Other Filters');
  await page.getByRole('radio', { name: 'Oldest Jobs' }).click();
  await button(page, 'Apply').click();
  await expect(button(page, 'Other Filters: Oldest Jobs')).toBeVisible();
  await pullDown(page);
  await expect(button(page, /^Other Filters$/)).toBeVisible();
  await expect
    .poll(async () => (await market.requests('getJobsListV3')).at(-1)?.body.sort)
    .toEqual({ value: '', order: '' });
});

test('a filter can be applied again though its list went away with the page', async ({ page, market }) => {
  const artist = 'photographer@quellary.test';
  const see = async (is_visible: 0 | 1) => {
    await market.patchSeller(artist, { is_visible });
    await comeBack(page);
    await expect(button(page, /^Filters$/)).toHaveCount(is_visible);
  };
  await openJobs(page, artist);
  await button(page, /^Filters$/).click();
  await market.fault({ operation: 'getJobsListV3', delayMs: 20_000 });
  await tab(page, 'Status');
  await page.getByRole('radio', { name: 'Hired' }).click();
  await button(page, 'Apply').click();
  await button(page, 'Close').click();
  await see(0);
  await see(1);
  await button(page, /^Filters$/).click();
  await button(page, 'Apply').click();
  await expect(done(page, 'Filters Applied')).toHaveCount(1);
});
