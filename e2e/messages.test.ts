import type { Page } from '@playwright/test';

import { enter, expect, test, type Market } from './app';

const ORDER = 5004;

const box = (page: Page) => page.getByLabel('Message', { exact: true });
const send = (page: Page) => page.getByRole('button', { name: 'Send', exact: true });

async function startAgain(page: Page, market: Market) {
  await page.reload();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await market.openOrder(ORDER);
  await expect(box(page)).toBeVisible();
}

async function attach(page: Page, name: string) {
  await page.getByRole('button', { name: 'Attach files' }).click();
  const choosing = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Attach Photos/Document' }).click();
  await (await choosing).setFiles({ name, mimeType: 'text/plain', buffer: Buffer.from(name) });
  await expect(page.getByRole('button', { name: /^Remove / })).toBeVisible();
}

/** What an artist does: press send until nothing waits any more. */
const untilSent = (page: Page) =>
  expect(async () => {
    if (await send(page).isEnabled()) {
      if ((await box(page).inputValue()) === '') return;
      await send(page).click({ timeout: 1000 });
    }
    throw new Error('It is still in the box');
  }).toPass({ intervals: [300] });

test('whatever happens on its way, a message is neither lost nor doubled', async ({ page, market }) => {
  const isSent = (text: string) =>
    expect
      .poll(async () => (await market.rows('messages')).filter(({ message }) => message === text).length)
      .toBe(1);
  const lose = (operation: string, drop: true | 'answer', times = 1) =>
    market.fault({ operation, drop, times });
  await enter(page);
  await market.openOrder(ORDER);

  // The line stays down while the app looks for it.
  await box(page).fill('One');
  await lose('sendMessageV2', 'answer');
  await lose('getConversationByOrderV2', true, 2);
  await send(page).dblclick();
  await expect(page.getByRole('alert')).toBeVisible();
  await untilSent(page);

  // The app is ended before the answer comes, but the message has arrived, and its file with it.
  await attach(page, 'sketch.txt');
  await box(page).fill('Two');
  await market.fault({ operation: 'sendMessageV2', delayMs: 1000 });
  await send(page).click();
  await page.waitForTimeout(200);
  await startAgain(page, market);
  await isSent('Two');
  await untilSent(page);
  await expect(page.getByRole('button', { name: /^Remove / })).toHaveCount(0);

  // The app is ended, and the message hasn't arrived: it waits with its file.
  await attach(page, 'colours.txt');
  await box(page).fill('Three');
  await lose('sendMessageV2', true);
  await send(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await startAgain(page, market);
  await expect(page.getByRole('button', { name: /^Remove / })).toBeVisible();
  await expect(box(page)).toHaveValue('Three');
  await untilSent(page);

  // A file that is taken out of it then stays out.
  await attach(page, 'wrong.txt');
  await box(page).fill('Four');
  await lose('sendMessageV2', true);
  await send(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.getByRole('button', { name: 'Remove wrong.txt' }).click();
  await page.waitForTimeout(500);
  await startAgain(page, market);
  await expect(box(page)).toHaveValue('Four');
  await untilSent(page);

  // It is changed while it goes out.
  await box(page).fill('Ok');
  await market.fault({ operation: 'sendMessageV2', delayMs: 500 });
  await send(page).click();
  await box(page).fill('Okay, see you');
  await isSent('Ok');
  await expect(send(page)).toBeEnabled();
  await expect(box(page)).toHaveValue('Okay, see you');
  await untilSent(page);

  const sent = (await market.rows('messages')).slice(-6);
  expect(sent.map(({ message }) => message)).toEqual(['One', 'Two', 'Three', 'Four', 'Ok', 'Okay, see you']);
  expect(sent[2].chat_img).toContain('colours');
  expect(sent[3].chat_img).toBe('');
  await expect(page.getByTestId('message').filter({ hasText: 'Okay, see you' })).toHaveCount(1);
});
