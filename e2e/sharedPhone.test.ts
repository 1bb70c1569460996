import type { Page } from '@playwright/test';

import { enter, expect, holdBack, PASSWORD, test } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });

/** By its end whatever a reply has set off is on its way. */
async function lookAround(page: Page) {
  await page.getByRole('tab', { name: 'You' }).click();
  await expect(button(page, 'Account Details')).toBeVisible();
  await page.getByRole('tab', { name: 'More' }).click();
  await expect(page.getByText('Log Out')).toBeVisible();
}

/** Hands the phone over while the app runs on. */
async function changeSeller(page: Page, email: string) {
  await button(page, 'Back').click();
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Log Out').click();
  await button(page, 'Yes').click();
  await page.getByText('Already have an account?').click();
  await field(page, 'Enter your email').fill(email);
  await field(page, 'Enter your password').fill(PASSWORD);
  await button(page, 'Log In').click();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
}

test('a bank account that hangs on a slow line isn’t stored as the next artist’s', async ({
  page,
  market,
}) => {
  const newcomer = 'newcomer@quellary.test';
  await market.patchSeller(newcomer, {
    mobile: '+61491570156',
    country_abbra_name: 'AU',
    full_address: '12 Smith Street, Fitzroy VIC 3065, Australia',
  });
  await enter(page, newcomer);
  await page.getByRole('tab', { name: 'You' }).click();
  await button(page, 'Account Details').click();
  await field(page, 'Account Number').fill('111');
  const { isSent, arrive } = await holdBack(page, 'bank_account_details');
  await button(page, 'Save').click();
  await isSent;
  await changeSeller(page, 'rejected@quellary.test');
  const told = (await market.notices()).length;
  await arrive();
  await lookAround(page);
  expect(await market.requests('newAccountAddition')).toHaveLength(0);
  expect((await market.notices()).slice(told)).toEqual([]);
});

test('an answer to a job that waits for news of the last try goes out in nobody else’s name', async ({
  page,
  market,
}) => {
  await page.clock.install();
  await enter(page);
  await market.push({ type: 'job_live_notification', job_id: '712' });
  await page.getByPlaceholder('Reach out to the client here').fill('I would love to');
  await market.fault({ operation: 'jobListSendMessage', drop: true });
  await button(page, 'Send').click();
  await expect(page.getByRole('alert')).toContainText('An error occurred');
  const { isSent, arrive } = await holdBack(page, 'get_job_details/712');
  await button(page, 'Send').click();
  await isSent;
  await expect(page.getByRole('alert')).toContainText('Checking whether what you sent before has arrived');
  await changeSeller(page, 'photographer@quellary.test');
  await expect(page.getByRole('alert')).toBeHidden();
  await arrive();
  await lookAround(page);
  // The server has had its time by then.
  await page.clock.fastForward('00:30');
  await lookAround(page);
  expect(await market.requests('jobListSendMessage')).toHaveLength(1);
});
