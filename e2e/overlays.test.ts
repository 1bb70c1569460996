import type { Locator } from '@playwright/test';

import { comeBack, enter, expect, test } from './app';

test('with notifications off the app asks for them: never over what is open, and not again for a week', async ({
  page,
  market,
}) => {
  const question = page.getByText('Turn on notifications');
  const told = async () => (await market.events('Notification Off Alert')).map((e) => e.properties.action);
  await enter(page);
  await page.evaluate(() => localStorage.setItem('permission:notifications', 'denied'));

  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Log Out').click();
  await comeBack(page);
  await expect.poll(told).toEqual(['View Alert']);
  await expect(question).toBeHidden();
  await page.getByRole('button', { name: 'No', exact: true }).click();
  await expect(question).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(question).toBeHidden();

  // Only dragged away or put aside, it comes with the next start, however long the first screen takes.
  await page.route(/\.ttf/, async (route) => {
    await new Promise((ready) => setTimeout(ready, 1000));
    await route.continue();
  });
  await page.reload();
  await page.getByRole('button', { name: 'Not Now' }).click();
  await expect(question).toBeHidden();
  await expect.poll(told).toEqual(['View Alert', 'View Alert', 'Close Alert']);

  const checks = (await market.requests('getSellerDetails')).length;
  await comeBack(page);
  await expect.poll(async () => (await market.requests('getSellerDetails')).length).toBeGreaterThan(checks);
  await page.waitForTimeout(300);
  await expect(question).toBeHidden();
});

test('what an order’s header has opened closes with the order', async ({ page, market }) => {
  await enter(page);
  await market.push({ order_id: 5003 });
  await page.getByRole('button', { name: 'Order menu' }).click();
  const entry = page.getByText('Refresh Messages');
  await expect(entry).toBeVisible();
  await market.push({ order_id: 5002 });
  await expect(page.getByRole('button', { name: '#5002' })).toBeVisible();
  await expect(entry).toBeHidden();

  // The dialogs open by these flags, and the next order reads the same ones.
  const flags = {
    SHOW_ORDER_CONVERSATION_ACTION_SHEET: false,
    SHOW_ORDER_EVENTS_MODAL: false,
    SHOW_CALLING_MODAL: { displayCallingModal: false },
    ADD_NOTES_MODAL_VISIBILITY: { showNotesModal: false, reloadOrderDetails: false },
  };
  const left = (await market.journal('action')).reverse();
  for (const [type, payload] of Object.entries(flags))
    expect(left.find((action) => action.type === type)?.payload).toEqual(payload);
});

test('a notice leaves free what is needed next, and goes when the next attempt has worked', async ({
  page,
  market,
}) => {
  const notice = page.getByRole('alert');
  const expectAbove = async (lower: Locator) => {
    const [over, under] = [await notice.boundingBox(), await lower.boundingBox()];
    expect(over!.y + over!.height).toBeLessThanOrEqual(under!.y);
  };
  const box = page.getByLabel('Message', { exact: true });
  const trySend = async () => {
    await box.fill('Is Monday fine?');
    await market.fault({ operation: 'sendMessageV2', body: { success: false, message: 'Not now' } });
    await page.getByRole('button', { name: 'Send', exact: true }).click();
    await expect(notice).toContainText('Not now');
  };
  await enter(page);
  await market.openOrder(5004);
  await trySend();
  await expectAbove(box);
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  await expect(notice).toBeHidden({ timeout: 2000 });

  await trySend();
  await page.getByRole('button', { name: 'Back' }).click();
  await expectAbove(page.getByRole('tab', { name: 'Orders' }));
});
