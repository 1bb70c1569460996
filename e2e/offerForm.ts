import type { Page } from '@playwright/test';

import { comeBack, expect, type Market } from './app';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
export const dialog = (page: Page) => page.getByRole('dialog');

export async function addItem(page: Page, item: string, amount: string) {
  await button(page, 'Add item').last().click();
  await dialog(page).getByLabel('Description').fill(item);
  await dialog(page).getByLabel('Total').fill(amount);
  await button(page, 'Continue').click();
  await expect(dialog(page)).toBeHidden();
}

/**
 * The answer to a change will be lost, and so will the first question for it. The list that tells of it is asked for
 * once before, too.
 */
export async function loseTrace(market: Market, change: string, list: string) {
  await market.fault({ operation: change, drop: 'answer' });
  await market.fault({ operation: list });
  await market.fault({ operation: list, drop: true });
}

interface Refusal {
  message: string;
  status?: number;
  /** It is stored only when the test says so. */
  isLate?: boolean;
}

/** The next such request is refused, and stored all the same. */
export async function refuseAndStore(page: Page, path: string, { message, status, isLate }: Refusal) {
  let stored: Promise<unknown> | undefined;
  let store: (() => Promise<unknown>) | undefined;
  // One that expires would hold up what the app asks for in that moment.
  await page.route(`**/${path}`, async (route) => {
    if (store) return route.fallback();
    store = () => (stored ??= route.fetch());
    if (!isLate) await store();
    await route.fulfill({ status, json: { success: false, message } });
  });
  return { store: () => store!() };
}

/** Gives a payment its part of the total. */
export async function share(page: Page, label: string, percent: string) {
  await button(page, new RegExp(`^Percentage of ${label}`)).click();
  await page.getByRole('radio', { name: percent, exact: true }).click();
}

/** On the card of a document, whose other sums end alike. */
export const expectSum = (page: Page, label: string, amount: string) =>
  expect(page.getByText(label, { exact: true }).locator('xpath=following-sibling::*[1]')).toHaveText(
    new RegExp(`^[A-Z]{3} ${amount}$`),
  );

/** Ticks the only part that can be asked for, and asks for it. */
async function ask(page: Page, open: string, part: string, send: string) {
  await button(page, open).click();
  await page.getByRole('checkbox', { name: part }).click();
  await dialog(page).getByRole('button', { name: send }).dblclick();
  await expect(dialog(page)).toContainText(/request has (been )?sent/);
  await button(page, 'Close').click();
}

/** What each of two parts comes to, for the client and for the seller. */
export interface Paid {
  parts: [string, string];
  payouts: [string, string];
}

/** The client pays and releases one part, and the other when they are asked for it. */
export async function payInParts(page: Page, market: Market, order: number, { parts, payouts }: Paid) {
  await market.client(order, 'card');
  await comeBack(page);
  await expect(button(page, new RegExp(`^Client Payment 1:.*Hold.* ${parts[0]}$`))).toBeVisible();
  await ask(page, 'Request to Release Payment', 'Deposit Required', 'Request Payment Release');
  await market.client(order, 'release');
  await comeBack(page);
  await expect(button(page, new RegExp(`^Client Payment 1:.*Paid.* ${parts[0]}$`))).toBeVisible();
  await expectSum(page, 'Client Balance', parts[1].replace(',', ''));
  await expectSum(page, 'Artist Balance', payouts[1]);

  await ask(page, 'Request Balance', 'Remaining Amount', 'Request Balance');
  await market.client(order, 'card');
  await market.client(order, 'release');
  await comeBack(page);
  await expect(button(page, new RegExp(`^Client Payment 2:.*Paid.* ${parts[1]}$`))).toBeVisible();
  await expect(page.getByText(/^Artist Payment \d:$/)).toHaveCount(2);
  await expectSum(page, 'Client Balance', '0.00');
  await expectSum(page, 'Artist Balance', '0.00');
}
