import type { Page } from '@playwright/test';

import { expect } from './app';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
export const dialog = (page: Page) => page.getByRole('dialog');

export async function addItem(page: Page, item: string, amount: string) {
  await button(page, 'Add item').last().click();
  await dialog(page).getByLabel('Description').fill(item);
  await dialog(page).getByLabel('Total').fill(amount);
  await button(page, 'Continue').click();
  await expect(dialog(page)).toBeHidden();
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
export async function ask(page: Page, open: string, part: string, send: string) {
  await button(page, open).click();
  await page.getByRole('checkbox', { name: part }).click();
  await dialog(page).getByRole('button', { name: send }).dblclick();
  await expect(dialog(page)).toContainText(/request has (been )?sent/);
  await button(page, 'Close').click();
}
