import type { Page, Route } from '@playwright/test';

import { enter, expect, PASSWORD, signIn, test, type Market } from './app';

const FAILURE = 'Some error has occurred, please try again';

/** What the browser's storage tells the app about the phone, from the first start on. */
const onPhone = (page: Page, values: Record<string, string>) =>
  page.addInitScript((all) => {
    for (const [key, value] of Object.entries(all)) localStorage.setItem(key, value);
  }, values);

const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const calls = async (market: Market, service: string) =>
  (await market.journal('service')).filter((entry) => entry.service === service).map(({ call }) => call);

async function openLogIn(page: Page) {
  await page.goto('/');
  await page.getByText('Already have an account?').click();
}

async function signInWith(page: Page, company: 'Google' | 'Apple', choice: string | RegExp = /^Continue as/) {
  await button(page, `Log in With ${company}`).click();
  await page.getByRole('button', { name: choice }).click();
}

const signOut = async (page: Page) => {
  await page.getByRole('tab', { name: 'More' }).click();
  await button(page, 'Log Out').click();
  await button(page, 'Yes').click();
};

test('an artist signs in, finds the tabs, and is still signed in after a restart', async ({ page }) => {
  await enter(page);
  for (const tab of ['Dashboard', 'Orders', 'Open Jobs', 'You', 'More']) {
    await expect(page.getByRole('tab', { name: tab })).toBeVisible();
  }
  await page.reload();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
});

test('a wrong password is refused with the reason, and the typed address stays', async ({ page }) => {
  await signIn(page, 'muralist@quellary.test', 'wrong');
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByLabel('Enter your email')).toHaveValue('muralist@quellary.test');
});

test('the address is sent clean and the password as typed, once, and the password stays nowhere', async ({
  page,
  market,
}) => {
  const secret = ' Mixed Case ';
  const sent: unknown[] = [];
  const said: string[] = [];
  page.on(
    'request',
    (request) => request.url().includes('seller_login') && sent.push(request.postDataJSON()),
  );
  page.on('console', (message) => said.push(message.text()));
  await onPhone(page, { 'push:id': '' });
  await market.fault({ operation: 'saveDeviceId', drop: true });
  const account = await market.patchSeller('muralist@quellary.test', {});
  await market.fault({
    operation: 'logIn',
    delayMs: 300,
    body: { success: true, token: 'sandbox-101', result: account },
  });
  await openLogIn(page);
  await page.getByLabel('Enter your email').fill('  Muralist@Quellary.TEST ');
  await page.getByLabel('Enter your password').fill(secret);
  await button(page, 'Log In').dblclick();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();

  expect(sent).toEqual([{ email: 'muralist@quellary.test', password: secret }]);
  expect((await market.requests('saveDeviceId'))[0].body).toMatchObject({ device_id: null });
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  const told = JSON.stringify([await market.journal('event'), await market.journal('action')]);
  expect([kept, told, ...said].join()).not.toContain(secret);
});

test('every refusal by e-mail says why and keeps what was typed', async ({ page, market }) => {
  const refusal = (status: number, body: unknown) => ({ operation: 'logIn', status, body });
  const email = 'muralist@quellary.test';
  const cases: [string, string, string, Parameters<Market['fault']>[0]?][] = [
    ['', '', 'Please Enter Email Id & Password'],
    ['', PASSWORD, 'Please Enter a valid Email Id'],
    ['muralist@quellary', PASSWORD, 'Please Enter a valid Email Id'],
    [email, '', 'Incorrect email or password'],
    [email, PASSWORD, 'Not now', refusal(401, { success: false, message: 'Not now' })],
    [email, PASSWORD, 'Not here', refusal(500, { success: false, message: 'Not here' })],
    [email, PASSWORD, FAILURE, refusal(502, '<html>Bad gateway</html>')],
    [email, PASSWORD, FAILURE, refusal(200, { success: true, result: { seller_id: 101 } })],
    [email, PASSWORD, FAILURE, { operation: 'logIn', drop: true }],
  ];
  await openLogIn(page);
  for (const [typed, password, reason, fault] of cases) {
    if (fault) await market.fault(fault);
    await page.getByLabel('Enter your email').fill(typed);
    await page.getByLabel('Enter your password').fill(password);
    const before = (await market.notices()).length;
    await button(page, 'Log In').click();
    await expect.poll(async () => (await market.notices()).slice(before)).toEqual([reason]);
    await expect(button(page, 'Log In')).toBeEnabled();
    await expect(page.getByLabel('Enter your email')).toHaveValue(typed);
    await expect(page.getByLabel('Enter your password')).toHaveValue(password);
  }
  expect(await market.requests('logIn')).toHaveLength(6);
  expect(await stored(page, 'secure:token')).toBeNull();
});

test('Google: cancelled, refused, without an answer, and at last accepted', async ({ page, market }) => {
  await openLogIn(page);
  await signInWith(page, 'Google', 'Cancel');
  await expect(button(page, 'Log in With Google')).toBeEnabled();
  expect(await market.notices()).toEqual([]);

  await page.evaluate(() => localStorage.setItem('google:account', 'stranger@quellary.test'));
  await signInWith(page, 'Google');
  await expect(page.getByRole('alert')).toContainText('No artist account uses this Google account');
  // Otherwise Google would offer the same account for ever.
  await expect.poll(() => stored(page, 'google:signedIn')).toBeNull();

  // Nor after whoever has chosen it turns back.
  await market.fault({ operation: 'getAccountFromCode', delayMs: 1000 });
  await signInWith(page, 'Google');
  await button(page, 'Back').click();
  await expect.poll(() => stored(page, 'google:signedIn')).toBeNull();
  await page.getByText('Already have an account?').click();

  await market.fault({ operation: 'getAccountFromCode', drop: true });
  await signInWith(page, 'Google');
  await expect(page.getByRole('alert')).toContainText(FAILURE);

  await page.evaluate(() => localStorage.setItem('google:account', 'photographer@quellary.test'));
  await signInWith(page, 'Google');
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  expect((await market.events('Auth Login'))[0].properties).toMatchObject({
    email: 'photographer@quellary.test',
    type: 'Google',
  });
  await signOut(page);
  await expect(page.getByText('Get Started')).toBeVisible();
  expect(await stored(page, 'google:signedIn')).toBeNull();
});

test('Apple, on its own phones only: cancelled, without an answer, and at last accepted', async ({
  page,
  market,
}) => {
  await openLogIn(page);
  await expect(button(page, 'Log in With Google')).toBeVisible();
  await expect(button(page, 'Log in With Apple')).toBeHidden();

  await onPhone(page, { platform: 'ios' });
  await openLogIn(page);
  await signInWith(page, 'Apple', 'Cancel');
  await expect(button(page, 'Log in With Apple')).toBeEnabled();
  expect(await market.notices()).toEqual([]);
  await market.fault({ operation: 'appleSignIn', drop: true });
  await signInWith(page, 'Apple');
  await expect(page.getByRole('alert')).toContainText('Some error has occured, please try again.');
  await signInWith(page, 'Apple');
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  expect((await market.events('Auth Login'))[0].properties).toMatchObject({ type: 'Apple' });
});

test('a paused account leads to support and nowhere else, until its seller logs out', async ({
  page,
  market,
}) => {
  await signIn(page, 'paused@quellary.test');
  const paused = page.getByRole('heading', { name: 'Account Paused' });
  await expect(paused).toBeVisible();
  await expect(page.getByRole('heading')).toHaveCount(1);
  expect(await market.notices()).toEqual([]);
  expect(await stored(page, 'secure:token')).toBeNull();
  await page.evaluate(() => localStorage.setItem('messenger', 'down'));
  await market.reset();
  await page.reload();
  await expect(paused).toBeVisible();
  await expect.poll(() => market.events('Suspended Artist')).toHaveLength(1);
  await button(page, 'Contact Support').click();
  await expect(page.getByRole('alert')).toContainText(FAILURE);
  await button(page, 'OKAY').click();
  await page.evaluate(() => localStorage.removeItem('messenger'));
  await button(page, 'Contact Support').click();
  // Support has to see who writes.
  await expect.poll(() => calls(market, 'messenger')).toEqual(['logOut', 'logIn', 'open']);

  await page.evaluate(() => localStorage.setItem('messenger', 'down'));
  await button(page, 'Contact Support').click();
  await expect(page.getByRole('alert')).toContainText(FAILURE);
  await button(page, 'Logout').click();
  await expect(page.getByText('Get Started')).toBeVisible();
  expect(await stored(page, 'isIntercomLoggedIn')).toBe('false');
  expect((await market.events('Logout'))[0].properties).toMatchObject({ pathname: '/suspended-artist' });
  await page.reload();
  await expect(page.getByText('Get Started')).toBeVisible();
});

test('a paused Google account says so over the sign-in, and the next one that is accepted ends it', async ({
  page,
  market,
}) => {
  await onPhone(page, { 'google:account': 'paused@quellary.test' });
  await openLogIn(page);
  await signInWith(page, 'Google');
  await expect(page.getByRole('heading', { name: 'Account Paused' })).toBeVisible();
  await expect(page.getByRole('alert')).toContainText('Your account has been paused');
  await expect.poll(() => calls(market, 'google')).toEqual(['signOut', 'signIn', 'signOut']);

  await page.goBack();
  await page.getByLabel('Enter your email').fill('muralist@quellary.test');
  await page.getByLabel('Enter your password').fill(PASSWORD);
  await button(page, 'Log In').click();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  for (const key of ['isSuspendedArtist', 'suspendedDetails']) expect(await stored(page, key)).toBeNull();
  await signOut(page);
  await expect(page.getByText('Get Started')).toBeVisible();
});

for (const late of ['photographer@quellary.test', 'paused@quellary.test']) {
  test(`a late answer for ${late} changes nothing for the seller who got in meanwhile`, async ({ page }) => {
    let answer = () => {};
    const held = new Promise<void>((resolve) => (answer = resolve));
    await page.route(/seller_login/, async (route) => {
      await held;
      await route.continue();
    });
    await signIn(page, late);
    await signInWith(page, 'Google');
    await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
    const answered = page.waitForResponse(/seller_login/);
    answer();
    await answered;
    await page.waitForTimeout(500);
    expect(JSON.parse((await stored(page, 'user')) ?? '{}').email).toBe('muralist@quellary.test');
    expect(await stored(page, 'isSuspendedArtist')).toBeNull();
    await signOut(page);
    await expect(page.getByText('Get Started')).toBeVisible();
  });
}

test('a form that was left holds back no other sign-in, and its late answer signs nobody in', async ({
  page,
}) => {
  let answer = () => {};
  const held = new Promise<void>((resolve) => (answer = resolve));
  const hold = async (route: Route) => {
    await held;
    await route.continue();
  };
  await page.route(/seller_login/, hold);
  await signIn(page, 'photographer@quellary.test');
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await page.getByText('Already have an account?').click();
  await page.getByLabel('Enter your email').fill('muralist@quellary.test');
  await page.getByLabel('Enter your password').fill(PASSWORD);
  const answered = page.waitForResponse(/seller_login/);
  answer();
  await answered;
  await page.waitForTimeout(500);
  await expect(page.getByLabel('Enter your email')).toHaveValue('muralist@quellary.test');

  await page.unroute(/seller_login/, hold);
  await page.route(/seller_login/, () => {}, { times: 1 });
  await button(page, 'Log In').click();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await page.getByText('Already have an account?').click();
  await page.getByLabel('Enter your email').fill('muralist@quellary.test');
  await page.getByLabel('Enter your password').fill(PASSWORD);
  await button(page, 'Log In').click();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
});

test('an accepted sign-in shows at once when its form is left', async ({ page, market }) => {
  await market.fault({ operation: 'saveDeviceId', delayMs: 4000 });
  await signIn(page);
  await expect.poll(() => stored(page, 'user')).toContain('muralist');
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible({ timeout: 2000 });
});

test('a reset link is asked for as typed; gone back early, the seller stays where they are', async ({
  page,
  market,
}) => {
  await openLogIn(page);
  for (const [typed, reason] of [
    ['muralist@quellary.test', 'Incorrect email or password'],
    ['half typed', 'Please Enter a valid Email Id'],
  ]) {
    await page.getByLabel('Enter your email').fill(typed);
    await button(page, 'Log In').click();
    const complaint = page.getByText(reason);
    await expect(complaint).toBeVisible();
    await page.getByRole('link', { name: 'Forgot Password ?' }).press('Enter');
    // Sooner than by itself.
    await expect(complaint).toBeHidden({ timeout: 3000 });
    if (typed !== 'half typed') await button(page, 'Back').click();
  }
  // Nor does a late answer say so there.
  await button(page, 'Back').click();
  await page.getByLabel('Enter your email').fill('muralist@quellary.test');
  const refused = page.waitForResponse(/seller_login/);
  await market.fault({ operation: 'logIn', delayMs: 1000 });
  await button(page, 'Log In').click();
  await page.getByRole('link', { name: 'Forgot Password ?' }).click();
  await refused;
  await page.waitForTimeout(300);
  await expect(page.getByText('Incorrect email or password')).toBeHidden();
  const email = page.getByLabel('Email Address');
  for (const [typed, reason] of [
    ['', 'Email Address cannot be blank'],
    ['  ', 'Please Enter a valid Email Address'],
    ['stranger@quellary.test', 'There is no account with this email address'],
  ]) {
    await email.fill(typed);
    await button(page, 'Reset Password').click();
    await expect(page.getByRole('alert')).toContainText(reason);
    await expect(email).toHaveValue(typed);
  }
  await market.fault({ operation: 'forgotPasswordLink', delayMs: 1000 });
  await email.fill(' Muralist@quellary.test');
  await button(page, 'Reset Password').click();
  await button(page, 'Back').click();
  await expect(page.getByRole('alert')).toContainText('Password reset link send successfully');
  await page.waitForTimeout(500);
  await expect(page.getByLabel('Enter your email')).toHaveValue('muralist@quellary.test');
  expect((await market.requests('forgotPasswordLink')).map(({ body }) => body.email)).toEqual([
    'stranger@quellary.test',
    ' Muralist@quellary.test',
  ]);
});
