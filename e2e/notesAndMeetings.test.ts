import type { Page } from '@playwright/test';

import { comeBack, delayArrival, enter, expect, leaveByBack, test } from './app';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function choose(page: Page, field: string, option: string) {
  await page.getByRole('button', { name: field }).click();
  await page.getByRole('radio', { name: option, exact: true }).click();
}

test('a note that could not be saved stays as typed, and one that was is there again without a reload', async ({
  page,
  market,
}) => {
  await enter(page);
  await market.openOrder(5004);
  await press(page, 'Private note');
  const note = page.getByLabel('Note', { exact: true });
  await note.fill('Ring after six. ');
  await leaveByBack(page);
  await press(page, 'Private note');
  await market.fault({
    operation: 'updateSellerOrderNotes',
    delayMs: 4000,
    body: { success: false, message: 'Not now' },
  });
  await press(page, 'Add Note');
  // What may still fail can't be given up, only left.
  for (const name of ['Discard', 'Cancel']) {
    await expect(page.getByRole('button', { name, exact: true })).toBeDisabled();
  }
  await press(page, 'Close');
  await expect(page.getByText('What you sent is still on its way.')).toBeVisible();
  await expect(page.getByText('Not now')).toBeVisible();
  await press(page, 'Private note');
  await expect(note).toHaveValue('Ring after six. ');

  await market.fault({ operation: 'getOrderDetails', times: 9, drop: true });
  await press(page, 'Add Note');
  await expect(page.getByText('Note has been added successfully.')).toBeVisible();
  await press(page, 'Okay');
  await press(page, 'Private note');
  await expect(page.getByRole('heading', { name: 'Update Note' })).toBeVisible();
  await expect(note).toHaveValue('Ring after six. ');
});

test('a note is told of, and there again, though a message led to another order while it was saved', async ({
  page,
  market,
}) => {
  await enter(page);
  await market.openOrder(5004);
  await press(page, 'Private note');
  const note = page.getByLabel('Note', { exact: true });
  await note.fill('Ring after six.');
  await market.fault({ operation: 'updateSellerOrderNotes', delayMs: 3000 });
  await press(page, 'Add Note');
  await market.push({ order_id: 5003 });
  await expect(page.getByRole('button', { name: '#5003' })).toBeVisible();
  await market.push({ order_id: 5004 });
  await expect(page.getByRole('button', { name: '#5004' })).toBeVisible();
  await expect(page.getByRole('alert')).toContainText('Note has been added successfully.');
  await press(page, 'Private note');
  await expect(page.getByRole('heading', { name: 'Update Note' })).toBeVisible();
  await expect(note).toHaveValue('Ring after six.');
});

test('a note is the last one that was written, however late the one before arrives', async ({
  page,
  market,
}) => {
  await market.patchRow('orders', 5004, { seller_notes: 'Ring him' });
  await enter(page);
  const note = page.getByLabel('Note', { exact: true });
  const openNote = async () => {
    await market.push({ order_id: 5004 });
    await expect(page.getByRole('button', { name: '#5004' })).toBeVisible();
    await press(page, 'Private note');
  };

  // Opened anew while it is saved, the form ends with what was saved.
  await openNote();
  await note.fill('Ring after six');
  await market.fault({ operation: 'updateSellerOrderNotes', delayMs: 3000 });
  await press(page, 'Update');
  await market.push({ order_id: 5003 });
  await expect(page.getByRole('button', { name: '#5003' })).toBeVisible();
  await openNote();
  await expect(note).toHaveValue('Ring after six');

  const refusal = { status: 422, json: { success: false, message: 'Not now' } };
  await page.route('**/update_seller_notes/*', (route) => route.fulfill(refusal), { times: 1 });
  await note.fill('Ring on Monday');
  await delayArrival(page, 'update_seller_notes/*', 3000);
  await press(page, 'Update');
  await expect(page.getByRole('alert')).toContainText('Some error has occurred');
  await note.fill('Ring on Friday');
  await press(page, 'Update');
  await expect(page.getByRole('alert')).toContainText('Not now');
  // The one that has arrived was written here, so nothing holds this back.
  await press(page, 'Update');
  await expect(page.getByRole('heading', { name: 'Note Updated!' })).toBeVisible({ timeout: 20_000 });
  const stored = (await market.rows('orders')).find(({ order_id }) => order_id === 5004)!;
  expect(stored.seller_notes).toBe('Ring on Friday');
});

test('a note that was written elsewhere is shown before it is replaced', async ({ page, market }) => {
  const stored = async () =>
    (await market.rows('orders')).find(({ order_id }) => order_id === 5004)!.seller_notes;
  await enter(page);
  await market.openOrder(5004);
  await press(page, 'Private note');
  await page.getByLabel('Note', { exact: true }).fill('Ring at noon');
  await market.patchRow('orders', 5004, { seller_notes: 'Gate code 4321' });
  await press(page, 'Add Note');
  await expect(page.getByText('saving replaces it: Gate code 4321')).toBeVisible();
  expect(await stored()).toBe('Gate code 4321');

  // Also when it has arrived below what is being written.
  await market.patchRow('orders', 5004, { seller_notes: 'Gate code 8765' });
  const arrival = page.waitForResponse(/get_order_details/);
  await comeBack(page);
  await arrival;
  await press(page, 'Add Note');
  await expect(page.getByText('saving replaces it: Gate code 8765')).toBeVisible();
  await press(page, 'Add Note');
  await expect(page.getByText('Note has been added successfully.')).toBeVisible();
  expect(await stored()).toBe('Ring at noon');

  // And when what is being written was begun before.
  await press(page, 'Okay');
  await press(page, 'Private note');
  await page.getByLabel('Note', { exact: true }).fill('Ring at one');
  await leaveByBack(page);
  await market.patchRow('orders', 5004, { seller_notes: 'Gate code 1234' });
  await comeBack(page);
  await press(page, 'Private note');
  await expect(page.getByText('saving replaces it: Gate code 1234')).toBeVisible();
});

test('a meeting is listed although the line was down before, and a new one stays until its own form gives it up', async ({
  page,
  market,
}) => {
  await enter(page);
  await market.fault({ operation: 'getOrderEvents', drop: true });
  const failed = page.waitForEvent('requestfailed', (request) => request.url().includes('get_order_events'));
  await market.openOrder(5003);
  await failed;
  await press(page, 'Meetings');
  await expect(page.getByText('Look at the wall together.')).toBeVisible();
  await press(page, 'Schedule New Meeting');
  const about = page.getByLabel('Add Description');
  await about.fill('Bring the colour samples.');
  await press(page, 'Start Date: DD/MM/YYYY');
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('dialog', { name: 'Start Date' }).getByText('14', { exact: true }).click();
  await press(page, 'Confirm');
  await choose(page, 'Start Time', '9:15 am');
  await choose(page, 'Start Duration', '10:15 am (1 hr)');

  await market.fault({ operation: 'scheduleMeetingEvents', delayMs: 9000, drop: true });
  await press(page, 'Save');
  for (const order of [5004, 5003]) {
    await market.push({ order_id: order });
    await expect(page.getByRole('button', { name: `#${order}` })).toBeVisible();
  }
  await press(page, 'Meetings');
  await page.getByRole('button', { name: 'Read More' }).click();
  await expect(page.getByRole('alert')).toContainText('Some error has occurred');
  await press(page, 'Close');
  await press(page, 'Meetings');
  await expect(about).toHaveValue('Bring the colour samples.');
  await expect(page.getByRole('button', { name: 'Start Duration: 10:15 am (1 hr)' })).toBeVisible();

  // The app is opened again after that day.
  await comeBack(page);
  await page.clock.install({ time: Date.now() + 70 * 24 * 3600 * 1000 });
  await page.reload();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await market.openOrder(5003);
  await press(page, 'Meetings');
  await expect(about).toHaveValue('Bring the colour samples.');
  await expect(page.getByRole('button', { name: 'Start Date: DD/MM/YYYY' })).toBeVisible();
  await press(page, 'Cancel');
  await press(page, 'Schedule New Meeting');
  await expect(about).toHaveValue('');
});

test('a meeting without an answer isn’t made twice while the server refuses to list those that are there', async ({
  page,
  market,
}) => {
  await enter(page);
  await market.openOrder(5003);
  await press(page, 'Meetings');
  await press(page, 'Schedule New Meeting');
  await press(page, 'Start Date: DD/MM/YYYY');
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('dialog', { name: 'Start Date' }).getByText('14', { exact: true }).click();
  await press(page, 'Confirm');
  await choose(page, 'Start Time', '9:15 am');
  await choose(page, 'Start Duration', '10:15 am (1 hr)');
  await market.fault({ operation: 'scheduleMeetingEvents', drop: 'answer' });
  await market.fault({ operation: 'getOrderEvents', body: { success: false }, times: 100 });
  const failures = async () => (await market.notices()).filter((text) => text.startsWith('Some error'));
  for (const count of [1, 2]) {
    await press(page, 'Save');
    await expect.poll(failures).toHaveLength(count);
  }
  expect(await market.requests('scheduleMeetingEvents')).toHaveLength(1);
});

test.describe('in the night in which the clocks are put back', () => {
  test.use({ timezoneId: 'Australia/Melbourne' });

  test('a meeting whose answer was lost is made once, and stands in the calendar at its time', async ({
    page,
    market,
  }) => {
    const now = '2027-04-02T23:00:00.000Z';
    await market.reset({ now });
    await page.clock.install({ time: now });
    await enter(page);
    await market.openOrder(5004);
    await press(page, 'Meetings');
    await press(page, 'Save');
    await expect(page.getByText('Please Enter Title, Start Date, Time & Duration of Meeting')).toBeVisible();

    await press(page, 'Start Date: DD/MM/YYYY');
    await page.getByRole('dialog', { name: 'Start Date' }).getByText('4', { exact: true }).click();
    await press(page, 'Confirm');
    await choose(page, 'Start Time', '2:15 am');
    await choose(page, 'Start Duration', '02:45 am (1.5 hrs)');
    await page.getByLabel('Add Location').fill('Wall & Co, #3');
    await press(page, 'Add Google Meet Video Conferencing');
    await expect(page.getByText('meet.google.com/abc-defg-hij')).toBeVisible();
    await market.fault({ operation: 'scheduleMeetingEvents', drop: 'answer' });
    await press(page, 'Save');

    await expect(page.getByText('Meeting with George P scheduled successfully')).toBeVisible();
    const opened = page.context().waitForEvent('page');
    await press(page, 'Add to Google Calendar');
    const calendar = await opened;
    await expect(calendar.getByText('20270403T151500Z/20270403T164500Z')).toBeVisible();
    await expect(calendar.getByText('Wall & Co, #3')).toBeVisible();

    await page.getByRole('button', { name: 'See All Scheduled Meetings' }).click();
    await expect(page.getByText('Sunday, 04-Apr-2027 - 02:15 AM')).toHaveCount(1);
    await press(page, 'Schedule New Meeting');
    await expect(page.getByLabel('Add Location')).toHaveValue('');
    expect(await market.requests('scheduleMeetingEvents')).toHaveLength(1);
  });
});
