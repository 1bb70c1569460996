import { enter, expect, test } from './app';

for (const site of ['url', 'stagingUrl'] as const) {
  test.describe(`on the ${site === 'url' ? 'production' : 'staging'} site`, () => {
    test.use({ baseURL: ({ market }, give) => give(market[site]) });

    test('a payout page hands its result over once, and the way back leads past it to one set of tabs', async ({
      page,
      market,
    }) => {
      await market.patchSeller('muralist@quellary.test', {
        stripe_status: 'pending',
        stripe_details_submitted: 0,
        payout: { payouts_enabled: false },
      });
      await page.clock.install();
      await enter(page);
      await market.openOrder(5001);
      await page.getByRole('button', { name: 'Connect to Quellary Pay (Stripe)' }).click();
      await page.frameLocator('iframe').getByRole('button', { name: 'Everything is given' }).click();

      await expect(page.getByRole('alert')).toContainText('Stripe Connected Successfully');
      await expect(page.getByRole('heading', { name: 'Accounts' })).toBeVisible();
      // What the page loads by itself takes no news away, however slow the machine: its four seconds don't pass.
      await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
      await page.waitForTimeout(1500);
      await expect(page.getByRole('alert')).toContainText('Stripe Connected Successfully');
      await page.clock.resume();
      const back = page.getByRole('button', { name: 'Back', exact: true });
      await back.click();
      await expect(page.getByRole('button', { name: '#5001' })).toBeVisible();
      await back.click();
      await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
      await expect.poll(market.screens).toEqual([
        'Welcome', 'LogIn', 'Dashboard', 'OrderConversation', 'WebViewScreen',
        'AccountDetails', 'OrderConversation', 'Dashboard',
      ]); // prettier-ignore

      // Tabs that are opened from above the stack are the same tabs.
      await market.link('https://seller.quellary.test/badges');
      await expect(page.getByRole('heading', { name: 'Badges', exact: true })).toBeVisible();
      await market.link('quellary://profile');
      await expect(page.getByRole('tab', { name: 'You', selected: true })).toBeVisible();
      await expect(page.locator('[role=tablist]')).toHaveCount(1);
      await expect(page.locator('iframe')).toHaveCount(0);
    });
  });
}
