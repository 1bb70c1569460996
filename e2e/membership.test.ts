import type { Page } from '@playwright/test';

import { comeBack, enter, expect, test } from './app';

const ARTIST = 'muralist@quellary.test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const card = (page: Page, name: string) => page.getByRole('listitem', { name, exact: true });
const current = (page: Page, tier: string) => page.getByText(`You are currently in ${tier}`);

test('Green is claimed once, also when its answer gets lost, and orders follow it at once', async ({
  page,
  market,
}) => {
  await enter(page, 'photographer@quellary.test');
  await market.openOrder(6002);
  await expect(page.getByText('Please review your membership to access this customer.')).toBeVisible();
  await market.link('quellary://membership');
  await expect(card(page, 'Gold (PAYG)')).toBeVisible();

  await market.fault({ operation: 'purchaseSubscriptionV2', status: 200, body: { success: false } });
  await button(page, 'Activate').click();
  await expect(page.getByRole('alert')).toContainText('Please try again later');

  await market.fault({ operation: 'purchaseSubscriptionV2', delayMs: 500, drop: 'answer' });
  await button(page, 'Activate').dblclick();
  await expect(current(page, 'Green membership')).toBeVisible();
  await expect(button(page, 'Activate')).toBeHidden();
  await expect(card(page, 'Gold (PAYG)')).toBeHidden();
  const [, { body }, ...more] = await market.requests('purchaseSubscriptionV2');
  expect(body).toMatchObject({ subscription_role_id: 4, claim: 'Green', redirect_url: '/membership' });
  expect(more).toEqual([]);
  const [, { properties }] = await market.events('Select Membership');
  expect(properties).toMatchObject({ subscriptionRole: '3', newSubscriptionRole: '4' });

  await market.openOrder(6002);
  await expect(page.getByPlaceholder('Type something here...')).toBeVisible();
});

test('a tier chosen on the seller site shows on the way back, and jobs are measured by it', async ({
  page,
  market,
}) => {
  await market.patchSeller(ARTIST, { subscription_role: 1, subscription_role_name: 'Silver membership' });
  await enter(page, ARTIST);
  await page.getByRole('tab', { name: 'Open Jobs' }).click();
  const job = page.getByTestId('job').filter({ hasText: 'Climbing Hall' });
  await expect(job).toBeVisible();

  const packages = () => market.requests('getSubscriptionPackagesV3');
  expect(await packages()).toEqual([]);
  await market.patchSeller(ARTIST, { subscription_role: 4, subscription_role_name: 'Green membership' });
  await comeBack(page);
  await expect.poll(packages).not.toEqual([]);
  await expect(job).toBeVisible();

  await market.link('quellary://membership');
  await expect(current(page, 'Green membership')).toBeVisible();
  await market.patchSeller(ARTIST, { subscription_role: 1, subscription_role_name: 'Silver membership' });
  await comeBack(page);
  await expect(current(page, 'Silver membership')).toBeVisible();
});

test('progress that could not be loaded is asked for again, never called failed', async ({
  page,
  market,
}) => {
  await enter(page);
  // The dashboard has asked for the same.
  await expect(button(page, 'Projected Membership - Green')).toBeVisible();
  await market.fault({ operation: 'getTrackLevelsData', drop: true, times: 2 });
  await market.link('quellary://membership');
  await button(page, 'Track Gold Progress').click();
  const dialog = page.getByRole('dialog', { name: 'Gold Progress' });
  await expect(dialog.getByText('Your progress could not be loaded.')).toBeVisible();
  await expect(dialog.getByText('Not Passed')).toHaveCount(0);
  // The first press may still have met the second fault.
  await expect(async () => {
    await dialog.getByRole('button', { name: 'Try again' }).click({ timeout: 1000 });
    await expect(dialog.getByRole('listitem')).toHaveCount(9, { timeout: 3000 });
  }).toPass();

  await dialog.getByRole('listitem').filter({ hasText: 'Be an Active Artist' }).getByRole('link').click();
  await page.getByRole('dialog').getByRole('button', { name: /#\d+/ }).first().click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect.poll(async () => (await market.screens()).at(-1)).toBe('OrderConversation');
});

test('the pages where memberships are paid open in the app, and lead back to it', async ({
  page,
  market,
}) => {
  await enter(page);
  await market.link('quellary://manage-membership');
  await market.fault({ operation: 'customerPortalLink', drop: true });
  await button(page, 'Manage').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await button(page, 'Manage').click();
  await expect(page.getByRole('heading', { name: 'Customer Panel' })).toBeVisible();
  await page.frameLocator('iframe').getByRole('button', { name: 'Back to Quellary' }).click();
  await expect(button(page, 'Manage')).toBeVisible();
  expect(await market.events('Customer Portal')).toHaveLength(2);
});

test('badges are earned, on the way or expired', async ({ page, market }) => {
  await enter(page, 'sculptor@quellary.test');
  await market.link('quellary://badges');
  const badge = (name: string) => page.getByRole('listitem').filter({ hasText: name });
  await expect(badge('Featured Artist')).toContainText('Earned');
  await expect(badge('Rising Talent')).toContainText('Expired');
  await expect(badge('Top Rated')).toContainText('Yet to Earn');
  await market.link('quellary://membership');
  await expect(current(page, 'Gold Membership')).toBeVisible();
});
