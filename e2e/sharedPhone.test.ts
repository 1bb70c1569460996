import type { Page } from '@playwright/test';

import { comeBack, enter, expect, holdBack, PASSWORD, test, type Market } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });

/** By its end whatever a reply has set off is on its way. */
async function lookAround(page: Page) {
  await page.getByRole('tab', { name: 'You' }).click();
  await expect(button(page, 'Account Details')).toBeVisible();
  await page.getByRole('tab', { name: 'More' }).click();
  await expect(page.getByText('Log Out')).toBeVisible();
}

async function signOut(page: Page) {
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Log Out').click();
  await button(page, 'Yes').click();
  await expect(page.getByText('Already have an account?')).toBeVisible();
}

async function logIn(page: Page, email: string) {
  await page.getByText('Already have an account?').click();
  await field(page, 'Enter your email').fill(email);
  await field(page, 'Enter your password').fill(PASSWORD);
  await button(page, 'Log In').click();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
}

/** The server ends the session, and the app finds out. */
async function endSession(page: Page, market: Market) {
  await market.fault({ operation: 'getSellerDetails', status: 401 });
  await comeBack(page);
  await expect(page.getByText('Already have an account?')).toBeVisible();
}

type Way = 'password' | 'Google' | 'Apple';

async function enterBy(way: Way, page: Page, email: string) {
  if (way === 'password') return logIn(page, email);
  const key = `${way.toLowerCase()}:account`;
  await page.evaluate(([name, account]) => localStorage.setItem(name, account), [key, email]);
  await page.getByText('Already have an account?').click();
  await button(page, `Log in With ${way}`).click();
  await button(page, `Continue as ${email}`).click();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
}

/** Hands the phone over while the app runs on. */
async function changeSeller(page: Page, email: string) {
  await button(page, 'Back').click();
  await signOut(page);
  await logIn(page, email);
}

test('a bank account that hangs on a slow line isn’t stored as the next artist’s', async ({
  page,
  market,
}) => {
  const newcomer = 'newcomer@quellary.test';
  await market.patchSeller(newcomer, {
    mobile: '+61491570156',
    country_abbra_name: 'AU',
    full_address: '12 Smith Street, Fitzroy VIC 3065, Australia',
  });
  await enter(page, newcomer);
  await page.getByRole('tab', { name: 'You' }).click();
  await button(page, 'Account Details').click();
  await field(page, 'Account Number').fill('111');
  const { isSent, arrive } = await holdBack(page, 'bank_account_details');
  await button(page, 'Save').click();
  await isSent;
  await changeSeller(page, 'rejected@quellary.test');
  const told = (await market.notices()).length;
  await arrive();
  await lookAround(page);
  expect(await market.requests('newAccountAddition')).toHaveLength(0);
  expect((await market.notices()).slice(told)).toEqual([]);
});

test('an answer to a job that waits for news of the last try goes out in nobody else’s name', async ({
  page,
  market,
}) => {
  await page.clock.install();
  await enter(page);
  await market.push({ type: 'job_live_notification', job_id: '712' });
  await page.getByPlaceholder('Reach out to the client here').fill('I would love to');
  await market.fault({ operation: 'jobListSendMessage', drop: true });
  await button(page, 'Send').click();
  await expect(page.getByRole('alert')).toContainText('An error occurred');
  const { isSent, arrive } = await holdBack(page, 'get_job_details/712');
  await button(page, 'Send').click();
  await isSent;
  await expect(page.getByRole('alert')).toContainText('Checking whether what you sent before has arrived');
  await changeSeller(page, 'photographer@quellary.test');
  await expect(page.getByRole('alert')).toBeHidden();
  await arrive();
  await lookAround(page);
  // The server has had its time by then.
  await page.clock.fastForward('00:30');
  await lookAround(page);
  expect(await market.requests('jobListSendMessage')).toHaveLength(1);
});

test('whoever gets the phone next finds neither a name nor a password of the last one', async ({
  page,
  market,
}) => {
  const onDevice = () => page.evaluate(() => JSON.stringify(localStorage));
  await page.goto('/');
  await button(page, 'Get Started').click();
  await button(page, 'Sign Up').click();
  await field(page, 'First Name').fill('Maralind');
  await field(page, 'Password').fill('my secret');
  await expect.poll(onDevice).toContain('Maralind');
  expect(await onDevice()).not.toContain('my secret');
  await page.reload();
  await logIn(page, 'photographer@quellary.test');
  await signOut(page);
  expect(await onDevice()).not.toMatch(/Maralind|photographer/);

  // Nor of whoever had to go in the middle of a conversation.
  await logIn(page, 'photographer@quellary.test');
  await market.openOrder(6001);
  await page.getByPlaceholder('Type something here...').fill('Friday it is');
  await market.fault({ operation: 'sendMessageV2', body: { success: false, suspend: true } });
  await button(page, 'Send').click();
  await expect(page.getByRole('dialog', { name: 'Account Paused' })).toBeVisible();
  await button(page, 'Okay').click();
  await expect(page.getByText('Already have an account?')).toBeVisible();
  expect(await onDevice()).not.toContain('photographer');
});

const everyOrder: [phone: string, ways: Way[]][] = [
  // Google remembers whoever signs in first.
  ['android', ['Google', 'Google', 'password', 'password', 'Google']],
  [
    'ios',
    ['password', 'password', 'Google', 'Google', 'Apple', 'Apple', 'password', 'Apple', 'Google', 'password'],
  ],
];
for (const [phone, ways] of everyOrder) {
  test(`on ${phone} two artists who take turns find only their own, in whatever way they sign in`, async ({
    page,
    market,
  }) => {
    test.slow();
    const artists = [
      { name: 'Mara Lindqvist', email: 'muralist@quellary.test' },
      { name: 'Theo Okafor', email: 'photographer@quellary.test' },
    ];
    await page.addInitScript((system) => localStorage.setItem('platform', system), phone);
    await page.goto('/');
    for (const [turn, way] of ways.entries()) {
      const { name, email } = artists[turn % 2];
      await enterBy(way, page, email);
      await page.getByRole('tab', { name: 'You' }).click();
      await expect(page.getByRole('heading', { name, exact: true })).toBeVisible();
      await endSession(page, market);
    }
  });
}

test('no web page outlives the session that it was opened in', async ({ page, market }) => {
  const webPage = page.locator('iframe');
  await enter(page);
  await page.getByRole('tab', { name: 'You' }).click();
  await button(page, 'View Profile').click();
  await expect(webPage).toBeVisible();
  await endSession(page, market);

  await button(page, 'Get Started').click();
  await button(page, 'Sign Up').click();
  await page.getByText('Terms').click();
  await expect(webPage).toBeVisible();
  await market.openOrder(5001);
  await field(page, 'Enter your email').fill('photographer@quellary.test');
  await field(page, 'Enter your password').fill(PASSWORD);
  await button(page, 'Log In').click();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await expect(webPage).toHaveCount(0);
});

test('notices and reports of one artist are for nobody else, even after the server has ended their session', async ({
  page,
  market,
}) => {
  const device = async () => (await market.requests('saveDeviceId')).at(-1)!.body.device_id;
  await enter(page);
  const first = await device();
  await endSession(page, market);
  await logIn(page, 'muralist@quellary.test');
  expect(await device()).toBe(first);

  await endSession(page, market);
  await enterBy('Google', page, 'photographer@quellary.test');
  const second = await device();
  expect(second).not.toBe(first);
  // Nobody has read it, and its client is nobody else's business.
  await market.push({ title: 'Mei has written to you' }, false);
  const unread = page.getByRole('dialog', { name: 'Mei has written to you' });
  await expect(unread).toBeVisible();
  await signOut(page);
  await expect(unread).toBeHidden();
  await logIn(page, 'illustrator@quellary.test');
  expect([first, second]).not.toContain(await device());

  // Services forget one artist before they hear of the next.
  const told = (await market.journal('')).map(({ call, name, properties }) =>
    name === 'Login' ? properties.email : call,
  );
  for (const name of ['photographer', 'illustrator']) {
    const before = told.slice(0, told.indexOf(`${name}@quellary.test`));
    expect(before.slice(-10)).toEqual(expect.arrayContaining(['logout', 'reset']));
  }
});

test('a deleted account takes all of its artist along at once, and nothing of anybody else', async ({
  page,
  market,
}) => {
  const onDevice = () => page.evaluate(() => JSON.stringify(localStorage));
  await page.addInitScript(() =>
    localStorage.setItem('kept/102/draft 5', '{"text":"Somebody else’s","files":[]}'),
  );
  await market.patchSeller('muralist@quellary.test', {
    full_address: '12 Smith Street',
    mobile: '+61491570156',
  });
  await enter(page);
  await market.openOrder(5003);
  await page.getByPlaceholder('Type something here...').fill('My door code is');
  await expect.poll(onDevice).toContain('My door code is');
  expect(await onDevice()).toMatch(/12 Smith Street.*61491570156|61491570156.*12 Smith Street/);

  await market.link('quellary://delete-account');
  await button(page, 'Delete Account').click();
  await button(page, 'Yes').click();
  await button(page, 'Continue').click();
  await field(page, 'Please leave your feedback').fill('I paint for myself now');
  await button(page, 'Continue').click();
  await field(page, 'Password').fill(PASSWORD);
  await page.getByRole('dialog').getByRole('button', { name: 'Delete Account' }).click();
  await expect(page.getByText('Account Delete Request Submitted')).toBeVisible();
  const gone = /door code|Smith Street|61491570156|muralist/;
  await expect.poll(onDevice).not.toMatch(gone);
  // Nobody presses "Okay": the seller leaves the app, comes back to it, and ends it.
  await comeBack(page);
  await expect(page.getByText('Already have an account?')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Already have an account?')).toBeVisible();
  await page.waitForTimeout(500);
  expect(await onDevice()).not.toMatch(gone);
  expect(await onDevice()).toContain('Somebody else’s');
});
