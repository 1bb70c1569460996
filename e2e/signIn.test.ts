import { enter, expect, signIn, test } from './app';

test('an artist signs in, finds the tabs, and is still signed in after a restart', async ({ page }) => {
  await enter(page);
  for (const tab of ['Dashboard', 'Orders', 'Open Jobs', 'You', 'More']) {
    await expect(page.getByRole('tab', { name: tab })).toBeVisible();
  }
  await page.reload();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
});

test('a wrong password is refused with the reason, and the typed address stays', async ({ page }) => {
  await signIn(page, 'muralist@quellary.test', 'wrong');
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByLabel('Enter your email')).toHaveValue('muralist@quellary.test');
});
