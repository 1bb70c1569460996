import type { Page } from '@playwright/test';

import { enter, expect, test, type Market } from './app';

const row = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const openMore = async (page: Page, email?: string) => {
  await enter(page, email);
  await page.getByRole('tab', { name: 'More' }).click();
};
const shown = async (market: Market) =>
  (await market.journal('service')).map(({ call, ids }) => [call, ...(ids ?? [])].join(' '));

test('every entry of the menu opens what it names, and one group at a time', async ({ page, market }) => {
  await openMore(page);
  for (const [name, screen] of [
    ['Reviews', 'Reviews'],
    ['Transactions', 'Transactions'],
    ['Follow Us On', 'FollowUs'],
    ['Settings', 'Settings'],
    ['Manage Membership', 'Membership'],
    ['Tools'],
    ['Stallwick', 'Stallwick'],
    ['Mural Pricing Calculator (BETA)', 'PricingCalculator'],
    ['Resource Center'],
    ['How it works', 'HowItWorks'],
    ['FAQs', 'FAQ'],
  ]) {
    await row(page, name).click();
    if (!screen) continue;
    await expect.poll(async () => (await market.screens()).at(-1)).toBe(screen);
    await page.goBack();
    await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  }
  await expect(row(page, 'Stallwick')).toBeHidden();
  for (const [name, address] of [
    ['Feedback', '/services/survey/7f3b2c60-d9a8-4e15-b2c4-5a9e1d07f8b6'],
    ['Terms & Conditions', '/public/terms'],
    ['Privacy Policy', '/public/privacy'],
  ]) {
    await row(page, name).click();
    await expect(page.getByRole('heading', { name })).toBeVisible();
    await expect(page.locator('iframe')).toHaveAttribute('src', market.url + address);
    await page.goBack();
  }
  await row(page, 'Resource Center').click();
  await expect(row(page, 'FAQs')).toBeHidden();
});

test('help and support open in the messenger, or the seller hears that they can’t', async ({
  page,
  market,
}) => {
  await openMore(page, 'rejected@quellary.test');
  await row(page, 'Resource Center').click();
  // Rejected artists have nothing to sell yet.
  await expect(row(page, 'FAQs')).toBeHidden();
  await row(page, "What's New").click();
  await expect.poll(() => shown(market)).toContain('openCollections 3481390');
  await row(page, 'Get Started').click();
  await expect.poll(() => shown(market)).toContain('openCollections 2988831');
  expect(await market.events('Get Started')).toHaveLength(1);
  await row(page, 'Support').click();
  await expect.poll(() => shown(market)).toContain('open');
  await page.evaluate(() => localStorage.setItem('messenger', 'down'));
  await row(page, 'Support').click();
  await expect(page.getByRole('alert')).toBeVisible();
});
