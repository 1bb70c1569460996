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
