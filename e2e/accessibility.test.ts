import { enter, expect, test } from './app';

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
