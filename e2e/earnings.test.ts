import type { Page } from '@playwright/test';

import { enter, expect, test } from './app';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

async function choose(page: Page, field: string, day: string) {
  await button(page, new RegExp(`^${field}`)).click();
  await page.getByRole('dialog').getByText(day, { exact: true }).click();
  await button(page, 'Confirm').click();
}

test('payments don’t wait for an exchange rate, and without one they have no total', async ({
  page,
  market,
}) => {
  const rates = /\/services\/rates\//;
  const [{ seller_id }] = await market.rows('payments');
  const foreign = { seller_id, order_id: 5005, amount: 110_000, currency: 'JPY', is_approved: 1 };
  await market.addRow('payments', { ...foreign, payment_date: '2030-01-05 09:00:00' });
  await page.route(rates, () => {});
  await enter(page);
  await market.link('https://seller.quellary.test/transactions');
  await expect(page.getByText('JPY 100,000.00')).toBeVisible();
  await expect(page.getByText('–', { exact: true })).toBeVisible();
  await page.unroute(rates);
  await page.reload();
  await expect(page.getByText(/^\$\d\d,/)).toBeVisible();
});

test('the total is that of the payments below it, whatever becomes of a search by date', async ({
  page,
  market,
}) => {
  await market.reset({ now: '2026-06-20T10:00:00' });
  await page.clock.setFixedTime('2026-06-20T10:00:00');
  const own = { seller_id: (await market.rows('payments'))[0].seller_id, is_approved: 1 };
  await market.addRow('payments', {
    ...own,
    order_id: 5005,
    amount: 110,
    currency: 'AUD',
    payment_date: '2026-06-05 09:00:00',
  });
  await market.addRow('payments', {
    ...own,
    order_id: 5016,
    amount: 20.5,
    currency: 'AUD',
    payment_date: '2026-06-06 09:00:00',
  });
  await enter(page);
  await market.link('https://seller.quellary.test/transactions');
  await expect(button(page, 'Filter by date')).toBeVisible();
  const before = await page.getByText(/^\$\d\d,/).innerText();

  await button(page, 'Filter by date').click();
  await choose(page, 'Start Date', '5');
  await button(page, 'Apply').click();
  await expect(page.getByText('Please select date for filter')).toBeVisible();
  await choose(page, 'End Date', '6');
  await market.fault({ operation: 'getTransactions', status: 503 });
  await button(page, 'Apply').click();
  await expect(page.getByText('Some error has occurred, please try again')).toBeVisible();
  await expect(button(page, 'End Date: 6 Jun 2026')).toBeVisible();
  await expect(page.getByText(before)).toBeVisible();

  await button(page, 'Apply').click();
  await expect(page.getByText('$120.50')).toBeVisible();
  await expect(page.getByText('5 Jun 2026 – 6 Jun 2026')).toBeVisible();
  await expect(button(page, 'Apply')).toHaveCount(0);

  // An order that takes its time doesn't open over what the seller has turned to meanwhile.
  await market.fault({ operation: 'getOrderDetails', delayMs: 3000 });
  const answered = page.waitForResponse(/get_order_details/);
  await page.getByText('$ 100.00').click();
  await market.link('https://seller.quellary.test/reviews');
  await answered;
  await expect.poll(() => market.screens()).toContain('Reviews');
  await page.goBack();
  await page.getByText('$ 100.00').click();
  await expect(page.getByText('#5005')).toBeVisible();
});
