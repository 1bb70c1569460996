import type { Page } from '@playwright/test';

import { paths } from '../src/shell/links/appPaths';

import { enter, expect, test } from './app';
import { findFaults } from './findFaults';

/** Once all that the screen loads is there. */
async function expectNoFaults(page: Page, screen: string) {
  await expect(page.getByRole('progressbar'), screen).toHaveCount(0);
  expect.soft(await page.evaluate(findFaults), screen).toEqual([]);
}

test('every screen that a link opens can be heard and used without looking', async ({ page, market }) => {
  test.slow();
  await enter(page);
  for (const [path, route] of Object.entries(paths)) {
    await market.link(`quellary://${path}/1`);
    await expect.poll(async () => (await market.screens()).at(-1)).toBe(route);
    await expectNoFaults(page, route);
  }
  await market.link('quellary://portfolio');
  await page.getByRole('button', { name: /^Mural/ }).click();
  await expect(page.getByRole('button', { name: 'Add to portfolio' }).first()).toBeVisible();
  await expectNoFaults(page, 'PortfolioDetails');
  for (const id of [5001, 5004, 5005]) {
    await market.openOrder(id);
    await expect(page.getByRole('button', { name: `#${id}` })).toBeVisible();
    await expect(page.getByRole('article').first()).toBeVisible();
    await expectNoFaults(page, `order ${id}`);
    await page.getByRole('tab', { name: 'Offer' }).click();
    await expectNoFaults(page, `offers of order ${id}`);
  }
});

test('so can every form of a profile', async ({ page, market }) => {
  test.slow();
  await enter(page, 'allrounder@quellary.test');
  await market.link('quellary://edit-profile');
  const forms = page.getByRole('button').filter({ hasNotText: '%' });
  await expect(page.getByRole('button', { name: 'Additional Info' })).toBeVisible();
  const names = (await forms.allInnerTexts()).filter(Boolean);
  expect(names.length).toBeGreaterThan(20);
  for (const name of names) {
    const entry = page.getByRole('button', { name, exact: true });
    await entry.click();
    await expect(entry).toBeHidden();
    await expectNoFaults(page, name);
    await page.goBack();
  }
});

test('so can all that leads into the app', async ({ page }) => {
  await page.goto('/');
  await expectNoFaults(page, 'Welcome');
  await page.getByText('Already have an account?').click();
  await expect(page.getByLabel('Enter your email')).toBeVisible();
  await expectNoFaults(page, 'LogIn');
  await page.getByText('Forgot').click();
  await expect(page.getByRole('heading')).toBeVisible();
  await expectNoFaults(page, 'ForgotPassword');
});

test('what covers the screen takes the focus, and gives it back', async ({ page, market }) => {
  await enter(page);
  await market.openOrder(5001);
  const menu = page.getByRole('button', { name: 'Order menu' });
  await menu.click();
  await expect(page.getByRole('dialog', { name: 'Menu' })).toBeFocused();
  await expect(menu).toBeHidden();
  await page.getByRole('button', { name: 'Report this Order' }).click();
  await expect(page.getByRole('dialog', { name: 'What would you like to report?' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(menu).toBeFocused();
});

test('orders and messages are heard in sentences, and a new message at once', async ({ page, market }) => {
  // What the browser would hand to a screen reader.
  await page.addInitScript(() => {
    const said: string[] = [];
    Object.assign(window, { said });
    Object.assign(document, { ariaNotify: (text: string) => said.push(text) });
  });
  await enter(page);
  await page.getByRole('tab', { name: /^Orders/ }).click();
  await page.getByRole('button', { name: /^Omar F, order 5002, New, 2 unread, / }).click();
  await expect(page.getByRole('article', { name: /^Omar F, .+: / }).first()).toBeVisible();

  await market.addRow('messages', { order_id: 5002, message_from: 'B', message: 'Are you there?' });
  await market.push({ order_id: 5002 });
  await expect
    .poll(() => page.evaluate(() => (window as unknown as { said: string[] }).said))
    .toEqual(['New message from Omar F: Are you there?']);
});
