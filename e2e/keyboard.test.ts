import type { Page } from '@playwright/test';

import { picture } from '../sandbox/files/pictures';

import { enter, expect, test } from './app';

type Role = 'button' | 'checkbox' | 'link' | 'radio' | 'slider' | 'tab' | 'textbox';

const focused = (page: Page, role: Role, name: string | RegExp) =>
  page.getByRole(role, { name }).and(page.locator(':focus'));

/** Goes on to a control that a screen reader names so, from wherever the focus is. */
async function reach(page: Page, role: Role, name: string | RegExp) {
  await expect(page.getByRole(role, { name }).first()).toBeAttached();
  for (let tabs = 0; tabs < 100; tabs++) {
    if (await focused(page, role, name).count()) return;
    await page.keyboard.press('Tab');
  }
  throw new Error(`The keyboard never comes to the ${role} “${name}”`);
}

async function press(page: Page, name: string | RegExp, role: Role = 'button') {
  await reach(page, role, name);
  await page.keyboard.press(['checkbox', 'radio'].includes(role) ? 'Space' : 'Enter');
}

async function write(page: Page, field: string, text: string) {
  await reach(page, 'textbox', field);
  await page.keyboard.press('ControlOrMeta+a');
  await page.keyboard.type(text);
}

test('a lead is answered and gets its offer by the keyboard alone', async ({ page, market }) => {
  test.slow();
  await enter(page);
  await press(page, /^Orders/, 'tab');
  await press(page, /^Hannah W, order 5001/);
  await write(page, 'Message', 'Gladly. When could I see the wall?');
  await press(page, 'Send');
  const sent = async () => (await market.rows('messages')).map(({ message }) => message);
  await expect.poll(sent).toContain('Gladly. When could I see the wall?');
  // Whoever has more to say is still there.
  await expect(focused(page, 'button', 'Send')).toHaveCount(1);

  await press(page, 'Offer', 'tab');
  await press(page, 'Make An Offer');
  await press(page, 'Add item');
  await write(page, 'Description', 'Wall');
  await write(page, 'Total', '100');
  await press(page, 'Continue');
  // The button that led to the dialog is gone: its row has others now.
  await expect(focused(page, 'button', 'Edit Wall')).toHaveCount(1);
  await press(page, /^Percentage of Deposit Required/);
  await press(page, '50%', 'radio');
  await press(page, 'Save & Submit');
  await press(page, 'Yes');
  await press(page, 'Okay');
  const offers = (await market.rows('offers')).filter(({ order_id }) => order_id === 5001);
  expect(offers).toMatchObject([{ draft: 0, offer_deposits: [{ amount: '51.00' }, { amount: '51.00' }] }]);
});

test('so is an artwork added, and takes its place among the others', async ({ page, market }) => {
  test.slow();
  await enter(page);
  await press(page, 'You', 'tab');
  await press(page, 'Portfolio');
  await press(page, /^Mural/);
  await press(page, 'Add to portfolio');
  const choosing = page.waitForEvent('filechooser');
  await press(page, 'Main image');
  await press(page, 'Pick From Gallery');
  await (await choosing).setFiles({ name: 'wall.png', mimeType: 'image/png', buffer: picture('wall') });
  await write(page, 'Title', 'Long Wall');
  await write(page, 'Description', 'Seen from the street');
  await press(page, /^Tags/);
  await press(page, 'Botanical', 'checkbox');
  await press(page, 'Done');
  await press(page, 'Save');
  await expect(page.getByText('Your artwork was added successfully')).toBeVisible();

  await press(page, 'Sort artworks');
  await reach(page, 'slider', '2: Laneway Birds');
  await page.keyboard.press('ArrowLeft');
  await expect(focused(page, 'slider', '1: Laneway Birds')).toHaveCount(1);
  await expect(page.getByText('Successfully updated image sequence')).toBeVisible();
});
