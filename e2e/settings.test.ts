import type { Page } from '@playwright/test';

import { comeBack, delayArrival, enter, expect, PASSWORD, signIn, test } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });
const alerts = (page: Page) => page.getByRole('switch', { name: 'Important Alerts' });
const mails = (page: Page, name: string) => page.getByRole('checkbox', { name: `Subscribe: ${name}` });

async function openSetting(page: Page, name: string, email?: string) {
  await enter(page, email);
  await page.getByRole('tab', { name: 'More' }).click();
  await button(page, 'Settings').click();
  await button(page, name).click();
}

/** Leaves the screen and opens it anew, which asks the server. */
async function reopen(page: Page, name: string) {
  await button(page, 'Back').click();
  await button(page, name).click();
}

test('every switch shows what the server holds, whatever became of a load or a change', async ({
  page,
  market,
}) => {
  await market.fault({ operation: 'getPushNotificationSetting', status: 503 });
  await market.fault({ operation: 'getNotificationSetting', status: 503 });
  await openSetting(page, 'Notification', 'newcomer@quellary.test');
  await expect(button(page, 'Try again')).toHaveCount(2);
  await expect(alerts(page)).toBeHidden();
  await button(page, 'Try again').first().click();
  await expect(alerts(page)).toBeChecked();
  await button(page, 'Try again').click();

  // The first change is refused, the second arrives though its answer is lost.
  await market.fault({ operation: 'updatePushNotificationSetting', status: 503 });
  await alerts(page).click();
  await expect(page.getByText('Push Failed to update Notification setting!')).toBeVisible();
  await expect(alerts(page)).toBeChecked();
  await market.fault({ operation: 'updatePushNotificationSetting', drop: 'answer' });
  await alerts(page).click();
  await expect(alerts(page)).not.toBeChecked();
  // The third arrives after the artist has changed their mind.
  await delayArrival(page, 'notification_setting/', 4000);
  await alerts(page).click();
  await expect(page.getByText('Push Failed to update Notification setting!')).toBeVisible();
  await alerts(page).click();
  await expect(alerts(page)).toBeChecked();
  await alerts(page).click();
  await expect(alerts(page)).not.toBeChecked({ timeout: 15_000 });
  const { body } = (await market.requests('updatePushNotificationSetting')).at(-1)!;
  expect(body).toMatchObject([
    { notification: 'job', push: 0, seller_id: 103 },
    { notification: 'transactional', push: 1 },
    { notification: 'project', push: 1 },
  ]);

  const reminders = mails(page, 'Project Reminder & Open Jobs');
  await expect(reminders).toBeChecked();
  await market.fault({ operation: 'setNotificationSetting', status: 503 });
  await reminders.click();
  await expect(page.getByText('Some error has occurred, please try again')).toBeVisible();
  await expect(reminders).toBeChecked();
  // Told as failed, it arrives all the same.
  await delayArrival(page, 'change_subscription_setting/', 4000);
  await reminders.click();
  await expect(page.getByText('Some error has occurred, please try again')).toBeVisible();
  await expect(reminders).toBeChecked();
  await expect(reminders).not.toBeChecked({ timeout: 15_000 });
  await reminders.click();
  await expect(page.getByText('Notification setting updated successfully')).toBeVisible();
  await reminders.click();
  await expect(reminders).not.toBeChecked();

  await mails(page, 'Transactional').click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Subscribe' }).click();
  await expect(page.frameLocator('iframe').getByText('You are subscribed')).toBeVisible();
  await button(page, 'Back').click();
  await reopen(page, 'Notification');
  await expect(mails(page, 'Transactional')).toBeChecked();
  await expect(mails(page, 'Transactional')).toBeDisabled();
  await expect(reminders).not.toBeChecked();
  await expect(alerts(page)).not.toBeChecked();
});

test('a vacation is planned, announced without contact details, and ended', async ({ page, market }) => {
  await market.reset({ now: '2026-03-10T10:00:00' });
  await page.clock.install({ time: new Date('2026-03-10T10:00:00') });
  await openSetting(page, 'Vacation Mode');
  await page.getByRole('radio', { name: 'Vacation Mode On' }).click();
  await button(page, 'Save Changes').click();
  await expect(page.getByRole('alert')).toContainText('Please select until which your profile');

  await page.getByRole('button', { name: /dd\/mm\/yyyy/ }).click();
  await button(page, '20').click();
  await button(page, 'Confirm').click();
  await field(page, 'Announcement').fill('I am away. Ring 0498 765 432');
  // A newer record comes at every return to the app.
  await market.patchSeller('muralist@quellary.test', { announcement: 'Older', first_name: 'Maren' });
  await comeBack(page);
  await expect.poll(async () => (await market.requests('getSellerDetails')).length).toBeGreaterThan(1);
  await expect(field(page, 'Announcement')).toHaveValue('I am away. Ring 0498 765 432');

  await button(page, 'Save Changes').click();
  await expect(page.getByRole('dialog')).toContainText("'0498 765 432'");
  await button(page, 'Okay').click();
  expect(await market.requests('updateSellerDetails')).toHaveLength(0);
  await field(page, 'Announcement').fill('Back on the 20th');
  await market.fault({ operation: 'updateSellerDetails', status: 503 });
  await button(page, 'Save Changes').click();
  await expect(page.getByText('Some Error has occured. Please try agian later.')).toBeVisible();
  await expect(field(page, 'Announcement')).toHaveValue('Back on the 20th');
  await button(page, 'Save Changes').click();
  await expect(page.getByText('You are currently on vacation untill 20 Mar 2026')).toBeVisible();
  await expect(page.getByText('Profile Hidden')).toHaveCount(2);

  // The end of the vacation arrives after the seller has left the screen and opened it again.
  await market.fault({ operation: 'updateSellerDetails', delayMs: 1000 });
  await page.getByRole('radio', { name: 'Vacation Mode Off' }).click();
  await button(page, 'Save Changes').click();
  await reopen(page, 'Vacation Mode');
  // It waits until the one that the server has broken down over can't arrive any more.
  await expect(page.getByText('You are currently on vacation')).toBeHidden({ timeout: 20_000 });
  await expect(page.getByText('Profile Visible')).toHaveCount(2);
  expect((await market.requests('updateSellerDetails')).slice(1).map(({ body }) => body)).toEqual([
    { is_profile_active: 0, profile_reactive_date: '2026-03-20', announcement: 'Back on the 20th' },
    { is_profile_active: 1, profile_reactive_date: null },
  ]);
});

test('a vacation that was given up doesn’t begin later, and one that was saved isn’t offered again', async ({
  page,
  market,
}) => {
  const artist = 'muralist@quellary.test';
  const on = page.getByRole('radio', { name: 'Vacation Mode On' });
  await market.patchSeller(artist, { profile_reactive_date: '2099-03-20 00:00:00' });
  await openSetting(page, 'Vacation Mode');
  await on.click();
  await delayArrival(page, 'update_seller_details_common_service/*', 4000);
  await button(page, 'Save Changes').click();
  await expect(page.getByText('Some Error has occured. Please try agian later.')).toBeVisible();
  await page.getByRole('radio', { name: 'Vacation Mode Off' }).click();
  await button(page, 'Save Changes').click();
  await expect(page.getByText('Vacation Mode Updated')).toBeVisible({ timeout: 15_000 });
  expect(await market.requests('updateSellerDetails')).toHaveLength(2);
  expect(await market.patchSeller(artist, {})).toMatchObject({ is_profile_active: 1 });

  // A link takes the form away while it is being saved.
  await on.click();
  await page.getByRole('button', { name: /dd\/mm\/yyyy/ }).click();
  await button(page, 'Next').click();
  await button(page, '20').click();
  await button(page, 'Confirm').click();
  await market.fault({ operation: 'updateSellerDetails', delayMs: 1500 });
  await button(page, 'Save Changes').click();
  await market.link('quellary://settings');
  const isUpdate = (text: string) => text === 'Vacation Mode Updated';
  await expect.poll(async () => (await market.notices()).filter(isUpdate)).toHaveLength(2);
  await market.patchSeller(artist, { is_profile_active: 1, profile_reactive_date: null });
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await button(page, 'Settings').click();
  await button(page, 'Vacation Mode').click();
  await expect(page.getByText('Profile Hidden')).not.toHaveCount(0);
  await expect(on).not.toBeChecked();
});

test('a vacation that was planned and not saved waits, but not past its last day', async ({
  page,
  market,
}) => {
  const on = page.getByRole('radio', { name: 'Vacation Mode On' });
  await page.clock.install({ time: new Date('2026-03-10T10:00:00') });
  await openSetting(page, 'Vacation Mode');
  await on.click();
  await page.getByRole('button', { name: /dd\/mm\/yyyy/ }).click();
  await button(page, '20').click();
  await button(page, 'Confirm').click();
  await reopen(page, 'Vacation Mode');
  await expect(page.getByText('Not saved yet')).toBeVisible();
  await expect(page.getByRole('button', { name: /20 Mar 2026/ })).toBeVisible();

  await page.clock.setSystemTime(new Date('2026-03-21T10:00:00'));
  await reopen(page, 'Vacation Mode');
  await button(page, 'Save Changes').click();
  await expect(page.getByRole('alert')).toContainText('Please select until which your profile');
  expect(await market.requests('updateSellerDetails')).toHaveLength(0);
  await button(page, 'Discard').click();
  await expect(on).not.toBeChecked();
});

test('the jobs go with a vacation and come back after it', async ({ page, market }) => {
  await enter(page);
  const jobs = page.getByRole('tab', { name: 'Open Jobs' });
  await jobs.click();
  await expect(page.getByText('Climbing hall', { exact: true })).toBeVisible();
  await page.getByRole('tab', { name: 'More' }).click();
  await button(page, 'Settings').click();
  await button(page, 'Vacation Mode').click();
  await page.getByRole('radio', { name: 'Vacation Mode On' }).click();
  await page.getByRole('button', { name: /dd\/mm\/yyyy/ }).click();
  await button(page, 'Next').click();
  await button(page, '20').click();
  await button(page, 'Confirm').click();
  await button(page, 'Save Changes').click();
  await expect(page.getByText('You are currently on vacation')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await jobs.click();
  await expect(page.getByRole('link', { name: 'here.' })).toBeVisible();
  // It ends by itself on the day that was chosen.
  await market.patchSeller('muralist@quellary.test', { is_profile_active: 1, find_jobs_visible: 1 });
  await comeBack(page);
  await expect(page.getByText('Climbing hall', { exact: true })).toBeVisible();
});

test('the last new password counts, and a deleted account can’t sign in any more', async ({
  page,
  market,
}) => {
  await openSetting(page, 'Change Password');
  await field(page, 'New Password').fill('New words');
  await field(page, 'Confirm New password').fill('new words');
  await button(page, 'Change Password').last().click();
  await expect(page.getByText('Both passwords should match')).toBeVisible();
  await field(page, 'Confirm New password').fill('New words');
  await delayArrival(page, 'change_password', 4000);
  await button(page, 'Change Password').last().click();
  await expect(page.getByText('Your password may have been changed all the same')).toBeVisible();
  await field(page, 'New Password').fill('Better words');
  await field(page, 'Confirm New password').fill('Better words');
  await button(page, 'Change Password').last().click();
  await expect(field(page, 'New Password')).not.toBeEditable();
  await expect(page.getByText('Checking whether what you sent before has arrived…')).toBeVisible();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/(New|Better) words/);
  await expect(page.getByText('Password Changed Successfully')).toBeVisible({ timeout: 15_000 });
  expect(await market.requests('changePassword')).toHaveLength(2);
  await expect(field(page, 'New Password')).toHaveValue('');

  await button(page, 'Back').click();
  await button(page, 'Delete Account').click();
  await button(page, 'Delete Account').last().click();
  await button(page, 'Yes').click();
  await button(page, 'Continue').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('Please enter delete account reason')).toBeVisible();
  await field(page, 'Please leave your feedback').fill('I paint for myself now');
  await button(page, 'Continue').click();
  const dialog = page.getByRole('dialog');
  await field(page, 'Password').fill('quellary');
  await dialog.getByRole('button', { name: 'Delete Account' }).click();
  await expect(page.getByText('Incorrect password')).toBeVisible();
  await field(page, 'Password').fill('Better words');
  // Whoever isn't told loses an account that they go on working with.
  await market.fault({ operation: 'deleteAccount', drop: 'answer' });
  await dialog.getByRole('button', { name: 'Delete Account' }).click();
  await expect(page.getByRole('alert')).toContainText(/may be deleted .* write to operations@quellary.test/);
  await dialog.getByRole('button', { name: 'Delete Account' }).click();
  await expect(page.getByRole('heading', { name: 'Account Delete Request Submitted' })).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(dialog.getByRole('button', { name: 'Close' })).toBeHidden();
  await page.evaluate(() => localStorage.setItem('messenger', 'down'));
  await button(page, 'Okay').click();
  await expect(page.getByText('Already have an account?')).toBeVisible();
  const events = await market.events('Delete Account');
  expect(events.map(({ properties }) => [properties.action, properties.reasonNotes])).toEqual([
    ['Start', ''],
    ['Finish', 'I paint for myself now'],
  ]);

  await signIn(page, undefined, 'New words');
  await expect(page.getByText('Incorrect email or password')).toBeVisible();
});

for (const [isSlow, link] of [
  [false, 'https://seller.quellary.test/orders-inquiries/5003'],
  [true, 'https://seller.quellary.test/orders-inquiries/5003'],
  [true, 'quellary://settings'],
] as const) {
  const when = isSlow ? 'before its answer comes' : 'at its last step';
  test(`whoever is led from a deletion to ${link} ${when} is signed out as well`, async ({
    page,
    market,
  }) => {
    await openSetting(page, 'Delete Account');
    await button(page, 'Delete Account').last().click();
    await button(page, 'Yes').click();
    await button(page, 'Continue').click();
    await field(page, 'Please leave your feedback').fill('I paint for myself now');
    await button(page, 'Continue').click();
    await field(page, 'Password').fill(PASSWORD);
    if (isSlow) await market.fault({ operation: 'deleteAccount', delayMs: 2000 });
    await page.getByRole('dialog').getByRole('button', { name: 'Delete Account' }).click();
    const submitted = page.getByText('Account Delete Request Submitted');
    if (!isSlow) await expect(submitted).toBeVisible();
    await market.link(link);
    if (isSlow) await expect(submitted).toBeVisible();
    await expect(page.getByText('Already have an account?')).toBeVisible();
  });
}

test('answers lead to help in the messenger, and only who agrees leaves the app', async ({
  page,
  market,
}) => {
  const opened = async () => (await market.journal('service')).map(({ call, id, url }) => id ?? url ?? call);
  await enter(page);
  await page.getByRole('tab', { name: 'More' }).click();
  await button(page, 'Resource Center').click();
  await button(page, 'FAQs').click();
  await button(page, 'How do I make an offer?').click();
  await button(page, 'Do I work for Quellary?').click();
  await expect(page.getByText('independent contractors')).toBeVisible();
  await page.getByRole('link', { name: 'Learn more about making an offer to a customer.' }).click();
  await expect.poll(opened).toContain('6478374');

  await button(page, 'Back').click();
  await button(page, 'Follow Us On').click();
  await button(page, 'Follow Us On facebook').click();
  await button(page, 'Cancel').click();
  await button(page, 'Follow Us On Instagram').click();
  await button(page, 'Continue').click();
  await expect.poll(opened).toContain(`${market.url}/services/social/instagram`);
  expect(await opened()).not.toContain(`${market.url}/services/social/facebook`);
});
