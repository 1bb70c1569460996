import type { Page } from '@playwright/test';

import { comeBack, enter, expect, test } from './app';

async function showJobs(page: Page) {
  await page.getByRole('tab', { name: 'Open Jobs' }).click();
  await page.getByRole('button', { name: 'Local Jobs' }).click();
  await page.getByRole('button', { name: 'Refer & Earn' }).click();
}

async function fill(page: Page) {
  await page.getByLabel('Full Name').fill('Aroha');
  await page.getByLabel('Email').fill('aroha@mail.test');
}

test('a referral that fails says so and can be sent again, and one that was left is told in passing', async ({
  page,
  market,
}) => {
  await enter(page);
  await showJobs(page);

  const open = page.getByTestId('job').first().getByRole('button', { name: 'Refer & Earn' });
  const send = page.getByRole('button', { name: 'Refer Job' });
  const success = page.getByText('Success! Referral Sent');

  await open.click();
  await send.click();
  await expect(page.getByRole('alert')).toContainText('Name & Email Fields are mandatory');
  await fill(page);
  await page.getByLabel('Location', { exact: true }).fill('Fitz');
  await page.route('**/details/json*', async (route) => {
    await new Promise((done) => setTimeout(done, 1000));
    await route.continue();
  });
  await page.getByRole('button', { name: /^Fitzroy VIC/ }).click();
  await market.fault({ operation: 'referJobSubmit', times: 1, status: 422 });
  await send.click();
  await expect(page.getByRole('alert')).toContainText('Some error has occurred, please try again');
  await send.click();
  await expect(success).toBeVisible();
  const [, { body }] = await market.requests('referJobSubmit');
  expect(body).toEqual({
    full_name: 'Aroha',
    email: 'aroha@mail.test',
    location: 'Fitzroy VIC, Australia',
    city: 'Fitzroy',
    country: 'Australia',
    referrer_id: 101,
    job_id: 720,
    mobile: '',
  });
  await page.getByRole('button', { name: 'Okay', exact: true }).click();

  // Only the answer gets lost: sent again, it would mail the colleague twice.
  await open.click();
  await fill(page);
  await market.fault({ operation: 'referJobSubmit', drop: 'answer' });
  await send.click();
  await expect(success).toBeVisible();
  expect(await market.requests('referJobSubmit')).toHaveLength(3);
  await page.getByRole('button', { name: 'Okay', exact: true }).click();

  await open.click();
  await fill(page);
  await market.fault({ operation: 'referJobSubmit', times: 1, delayMs: 2000 });
  await send.click();
  await market.push({ order_id: 5003 });
  await expect(page.getByRole('alert').filter({ has: success })).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Okay', exact: true }).click();
  await open.click();
  await expect(page.getByLabel('Full Name')).toHaveValue('');

  // Where the earlier ones can't be looked up, the first goes out, and nobody can tell what became of it.
  await fill(page);
  await market.fault({ operation: 'getArtistReferralList', drop: true, times: 2 });
  await market.fault({ operation: 'referJobSubmit', drop: 'answer' });
  await send.click();
  await expect(page.getByRole('alert')).toContainText('Your referral may have arrived all the same.');
  expect(await market.requests('referJobSubmit')).toHaveLength(5);
  await page.reload();
  await showJobs(page);
  await open.click();
  await send.click();
  await expect(success).toBeVisible({ timeout: 20_000 });
  await page.getByRole('button', { name: 'Okay', exact: true }).click();
  await open.click();

  // The app is ended before it hears of one, and its form is there again.
  await fill(page);
  await market.fault({ operation: 'referJobSubmit', delayMs: 3000 });
  await send.click();
  await expect.poll(() => market.requests('referJobSubmit')).toHaveLength(7);
  await comeBack(page);
  await page.reload();
  await showJobs(page);
  await open.click();
  await expect(page.getByLabel('Full Name')).toHaveValue('Aroha');
  await send.click();
  await expect(success).toBeVisible();
  expect(await market.requests('referJobSubmit')).toHaveLength(7);
});

test('a colleague who was referred for another job meanwhile is still referred for this one', async ({
  page,
  market,
}) => {
  await enter(page);
  await showJobs(page);
  const refer = async (place: number) => {
    await page.getByTestId('job').nth(place).getByRole('button', { name: 'Refer & Earn' }).click();
    await fill(page);
    await page.getByRole('button', { name: 'Refer Job' }).click();
  };
  const done = async () => {
    await expect(page.getByText('Success! Referral Sent')).toBeVisible();
    await page.getByRole('button', { name: 'Okay', exact: true }).click();
  };
  const broken = { success: false, message: 'Something went wrong' };
  await market.fault({ operation: 'referJobSubmit', body: broken });
  await refer(0);
  await expect(page.getByText(broken.message)).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  for (const place of [1, 0]) {
    await refer(place);
    await done();
  }
  const sent = await market.requests('referJobSubmit');
  expect(sent.map(({ body }) => body.job_id)).toEqual([720, 721, 720]);
});
