import type { Locator, Page } from '@playwright/test';

import { comeBack, enter, expect, holdBack, test } from './app';

const ARTIST = 'quiet@quellary.test';
const MARKED = 7202;
const UNREAD = 7205;
const FLAGGED = 7206;

const button = (place: Page | Locator, name: string | RegExp) =>
  place.getByRole('button', { name, exact: typeof name === 'string' });
const list = (page: Page) => page.getByRole('dialog', { name: 'Quiet Off-Platform Orders' });
const row = (page: Page, id: number) =>
  list(page)
    .getByTestId('quiet order')
    .filter({ hasText: `#${id}` });
const form = (page: Page) => page.getByRole('dialog', { name: 'Submit Details' });

async function answer(page: Page, option: string, comment: string) {
  await form(page).getByRole('radio', { name: option }).click();
  await form(page).getByRole('textbox').fill(comment);
}

test('the list opens once for an unread message, and one that can’t be marked as read asks for nothing more', async ({
  page,
  market,
}) => {
  await market.fault({ operation: 'markCSMessageAsRead', body: { success: false } });
  await enter(page, ARTIST);
  await expect(row(page, UNREAD)).toContainText('(Unread Message)');
  await expect.poll(() => market.requests('markCSMessageAsRead')).toHaveLength(1);
  await button(list(page), 'Close').click();
  await page.getByRole('tab', { name: 'Orders' }).click();
  await expect(button(page, 'Quiet Off-Platform Limit : 0')).toBeVisible();
  await expect(list(page)).toBeHidden();
  expect(await market.requests('getQuiteOTPOrdersList')).toHaveLength(1);
  expect(await market.requests('markCSMessageAsRead')).toHaveLength(1);

  // Opened by hand it is still unread, and read from then on.
  await button(page, 'Quiet Off-Platform Limit : 0').click();
  await expect(row(page, UNREAD)).toContainText('(Unread Message)');
  await expect
    .poll(async () => (await market.rows('orders')).find((order) => order.order_id === UNREAD)!)
    .toMatchObject({ is_cs_message_read: 1 });
  await button(list(page), 'What this means').click();
  await button(page.getByRole('dialog', { name: 'Quiet Off-Platform Activity' }), 'Okay').click();
  await expect(row(page, UNREAD)).toBeVisible();
  await expect(row(page, UNREAD)).not.toContainText('(Unread Message)');
  await button(row(page, UNREAD), /#7205/).click();
  await expect(page.getByText('Six levels, six colours?')).toBeVisible();
  await expect(list(page)).toBeHidden();
});

test('an answer with a screenshot arrives once over a bad line, and shows in the list', async ({
  page,
  market,
}) => {
  await enter(page, ARTIST);
  await expect(button(row(page, 7201), 'Submit Details')).toBeDisabled();
  await expect(row(page, 7201)).toContainText('6 days remaining');
  await expect(row(page, 7203)).toContainText('Quiet Off Platform Pending');
  await expect(button(row(page, 7203), 'Resubmit Details')).toBeEnabled();

  await button(row(page, MARKED), 'Submit Details').click();
  await button(form(page), 'Submit Details').click();
  await expect(page.getByRole('alert')).toContainText('Please Fill in the mandatory fields');
  await answer(page, 'Deferred', 'The roof comes first.');
  await button(form(page), /^Click to add file/).click();
  const choosing = page.waitForEvent('filechooser');
  await button(page, 'Attach Photos/Document').click();
  await (await choosing).setFiles({ name: 'mail.txt', mimeType: 'text/plain', buffer: Buffer.from('Hello') });
  await expect(button(form(page), /^Remove /)).toBeVisible();
  // The phone ends the app, and the form is there again as it was.
  await comeBack(page);
  await page.reload();
  await button(page, 'Quiet Off-Platform Limit : 0').click();
  await button(row(page, MARKED), 'Submit Details').click();
  await expect(form(page).getByRole('textbox')).toHaveValue('The roof comes first.');
  await expect(button(form(page), /^Remove /)).toBeVisible();

  await market.fault({ operation: 'counterOTP', drop: true });
  await button(form(page), 'Submit Details').click();
  await expect(page.getByRole('alert')).toContainText('Some error has occurred, please try again');
  await expect(form(page).getByRole('textbox')).toHaveValue('The roof comes first.');
  await market.fault({ operation: 'counterOTP', drop: 'answer' });
  await button(form(page), 'Submit Details').dblclick();
  await expect(form(page)).toContainText('Details Submitted', { timeout: 30_000 });
  await button(form(page), 'Okay').click();

  await button(row(page, MARKED), 'Your Response 1: Deferred').click();
  const said = page.getByRole('dialog', { name: 'Response 1' });
  await expect(said).toContainText('The roof comes first.');
  await expect(button(said, /mail/)).toBeVisible();
  await button(said, 'Close').click();
  await expect(button(row(page, MARKED), 'Resubmit Details')).toBeEnabled();
  const order = (await market.rows('orders')).find(({ order_id }) => order_id === MARKED)!;
  expect(order.counter_otp_data).toHaveLength(1);
  expect(order.counter_otp_data[0].deferred_date).toMatch(/^\d{4}-\d\d-\d\d$/);
});

test('in the conversation the first answer can be given at once, and stays open when its notice goes', async ({
  page,
  market,
}) => {
  await market.patchSeller(ARTIST, { cs_message_read_count: 0 });
  await enter(page, ARTIST);
  await market.openOrder(FLAGGED);
  await button(page, 'Submit Details').click();
  await answer(page, 'Still Going', 'We only sent sketches by e-mail.');
  // The client has written meanwhile, so nothing is asked of the seller any more.
  await market.patchRow('orders', FLAGGED, { cs_status_date: null });
  await market.push({ order_id: FLAGGED }, false);
  await expect(form(page).getByRole('textbox')).toHaveValue('We only sent sketches by e-mail.');
  await button(form(page), 'Submit Details').click();
  await expect(form(page)).toContainText('please cc: operations@quellary.test');
  await button(form(page), 'Okay').click();
  const events = await market.events('Counter OTP');
  expect(events.map(({ properties }) => [properties.action, properties.pathname])).toEqual(
    ['Form View', 'Form Submit', 'Form Submit Success'].map((action) => [action, '/order-inquiries']),
  );

  await market.openOrder(MARKED);
  await button(page, 'Submit Details').click();
  await answer(page, 'Cancelled', 'They have sold the gym.');
  await button(form(page), 'Submit Details').click();
  await button(form(page), 'Okay').click();
  await expect(page.getByText('Details Submitted')).toBeVisible();
  await expect(button(page, 'Resubmit Details')).toBeEnabled();
});

test('nobody who has just written is asked to come back while the messages load', async ({
  page,
  market,
}) => {
  await market.patchSeller(ARTIST, { cs_message_read_count: 0 });
  await market.addRow('messages', { order_id: FLAGGED, message: 'Basil and thyme?', message_from: 'S' });
  await enter(page, ARTIST);
  const { isSent, arrive } = await holdBack(page, 'v2/get_conversation_by_order/**');
  await market.openOrder(FLAGGED);
  await isSent;
  const notice = page.getByText('This order was marked as off-platform');
  await expect(button(page, 'Project Details')).toBeVisible();
  await expect(notice).toBeHidden();
  await arrive();
  await expect(page.getByText('Basil and thyme?')).toBeVisible();
  await expect(notice).toBeHidden();
});

test('an artist without murals sees the orders, and is asked for no answers', async ({ page }) => {
  await enter(page, 'illustrator@quellary.test');
  await button(page, 'Quiet Off-Platform Orders : 1').click();
  await expect(row(page, 7002)).toBeVisible();
  await expect(button(list(page), /Submit|means/)).toHaveCount(0);
});

test('notifications that failed can be asked for again, and each leads where it says', async ({
  page,
  market,
}) => {
  await market.fault({ operation: 'getNotificationLogs', drop: true, times: 2 });
  await enter(page);
  await button(page, /^Notifications/).click();
  await expect(page.getByText('Your notifications could not be loaded.')).toBeVisible();
  await button(page, 'Try again').click();
  const first = button(page, 'Hannah sent you a message.').first();
  await expect(first).toBeVisible();
  await expect.poll(() => market.requests('updateNotificationLogs')).toHaveLength(1);
  const [{ body }] = await market.requests('updateNotificationLogs');
  expect(body).toEqual([501, 502, 503].map((id) => ({ id, is_read: 1 })));

  await expect(button(page, 'Submit Details').nth(1)).toBeDisabled();
  await button(page, 'Submit Details').first().click();
  await expect(form(page)).toBeVisible();
  await button(form(page), 'Close').click();
  await button(page, /Top Rated badge/)
    .first()
    .click();
  await expect(page.getByRole('heading', { name: 'Badges', exact: true })).toBeVisible();
  await page.goBack();
  await button(page, /How to write an offer/)
    .first()
    .click();
  await expect(page.locator('iframe')).toBeVisible();
  await page.goBack();
  await first.click();
  await expect(button(page, /#5001/)).toBeVisible();
  await page.goBack();

  await page.mouse.move(195, 420);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    expect((await market.requests('getNotificationLogs')).map((call) => call.body.page)).toContain(3);
  }).toPass();
  const clicks = (await market.events('Notifications')).map(({ properties }) => properties.action);
  expect(clicks).toEqual(['page visit', 'click', 'click', 'click']);
});
