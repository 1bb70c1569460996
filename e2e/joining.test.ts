import type { Page } from '@playwright/test';

import { png } from '../sandbox/files/png';

import { comeBack, enter, expect, holdBack, test } from './app';

const FAILURE = 'Some error has occurred, please try again';
const EMAIL = 'mara@example.com';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function fillIn(page: Page, email = EMAIL) {
  await press(page, 'Get Started');
  await press(page, 'Sign Up');
  await page.getByLabel('First Name').fill('mara');
  await page.getByLabel('Last name').fill('lindqvist');
  await press(page, 'Country: United States +1');
  await page.getByLabel('Search').fill('austral');
  await press(page, '🇦🇺 Australia (+61)');
  await page.getByLabel('Phone Number').fill('0491 570 156');
  await page.getByLabel('Email Address').fill(` ${email} `);
  await page.getByLabel('Password').fill('my secret');
  await press(page, 'Show More');
  await page.getByRole('checkbox', { name: 'Live Painting' }).click();
  await press(page, 'Show less');
  await page.getByLabel('Location').fill('byron');
  await press(page, 'Byron Bay NSW, Australia');
  await page.getByLabel('Live Painting').fill('12,50');
  await page.getByRole('radio', { name: '20%' }).click();
  await pickPhoto(page);
  await page.getByRole('checkbox', { name: /^By signing up/ }).click();
}

async function pickPhoto(page: Page) {
  const choosing = page.waitForEvent('filechooser');
  await press(page, 'Upload Profile Picture');
  await press(page, 'Pick From Gallery');
  const picture = png(60, 40, (x, y) => [x * 255, y * 255, 90]);
  await (await choosing).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: picture });
  await expect(page.getByText('Pick From Gallery')).toBeHidden();
}

const isOnProfile = (page: Page) => expect(page.getByRole('heading', { name: 'Edit Profile' })).toBeVisible();

test('a new artist joins with ten quick presses, once, and is signed in', async ({ page, market }) => {
  await page.goto('/');
  await fillIn(page);
  const { isSent, arrive } = await holdBack(page, 'create_seller');
  await page.getByRole('button', { name: 'Create Account' }).evaluate((button: HTMLElement) => {
    for (let times = 0; times < 10; times++) button.click();
  });
  await isSent;
  // What is corrected now would be lost.
  await expect(page.getByLabel('Email Address')).not.toBeEditable();
  await arrive();
  await isOnProfile(page);
  await press(page, 'Back');
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  expect(await market.requests('createSeller')).toHaveLength(1);
  expect(await market.patchSeller(EMAIL, {})).toMatchObject({
    first_name: 'Mara',
    mobile: '+61491570156',
    city: 'Byron Bay',
    service_id: '56',
    deposit_in_percentage: 20,
  });
  expect((await market.events('Artist Signup Form'))[0].properties).toMatchObject({
    Skills: 'Live Painting',
  });
});

test('every refusal says why, and nothing that was entered is lost', async ({ page, market }) => {
  await page.goto('/');
  await fillIn(page);
  const says = async (reason: string) => {
    await press(page, 'Create Account');
    await expect(page.getByRole('alert')).toContainText(reason);
    await expect(page.getByLabel('Live Painting')).toHaveValue('12.50');
  };
  const place = page.getByLabel('Location');
  await place.fill('Byron Bay');
  for (const attempt of ['first', 'second']) {
    await page.getByRole('checkbox', { name: /^By signing up/ }).scrollIntoViewIfNeeded();
    await says('Please Fill In All the fields');
    await expect(place, attempt).toBeInViewport();
  }
  await place.click();
  await press(page, 'Byron Bay NSW, Australia');

  await page.getByLabel('Live Painting').fill('-5');
  await expect(page.getByRole('alert')).toContainText('Amount cannot be negative');
  await page.getByLabel('Email Address').fill('mara@example');
  await says('Please Enter a Valid Email Address');
  await page.getByLabel('Email Address').fill('muralist@quellary.test');
  await says('There is already an account with this email address');
  await page.getByLabel('Email Address').fill(EMAIL);
  await market.fault({ operation: 'createSeller', status: 502, body: '<html>Bad gateway</html>' });
  await says(FAILURE);
  await press(page, 'Create Account');
  await isOnProfile(page);
});

test('a registration waits on the phone without its password, until the account exists', async ({ page }) => {
  const onPhone = () => page.evaluate(() => JSON.stringify(localStorage));
  await page.goto('/');
  await fillIn(page);
  await comeBack(page);
  expect(await onPhone()).toContain(EMAIL);
  expect(await onPhone()).not.toContain('my secret');
  await page.goto('/');
  await press(page, 'Get Started');
  await press(page, 'Sign Up');
  await expect(page.getByText('Not saved yet. Please pick again: profile photo')).toBeVisible();
  await expect(page.getByLabel('Live Painting')).toHaveValue('12.50');
  await page.getByLabel('Password').fill('my secret');
  await pickPhoto(page);
  await press(page, 'Create Account');
  await isOnProfile(page);
  await comeBack(page);
  expect(await onPhone()).not.toContain('kept/');
});

test('a registration whose answer got lost is not sent again', async ({ page, market }) => {
  await page.goto('/');
  await fillIn(page);
  await market.fault({ operation: 'createSeller', drop: 'answer' });
  await market.fault({ operation: 'logIn', drop: true });
  await press(page, 'Create Account');
  await expect(page.getByRole('alert')).toContainText(FAILURE);
  await page.getByLabel('First Name').fill('Maria');
  await press(page, 'Create Account');
  await isOnProfile(page);
  expect(await market.requests('createSeller')).toHaveLength(1);
});

test('a registration whose answer got lost is none of the next artist’s on the same phone', async ({
  page,
  market,
}) => {
  await page.goto('/');
  await fillIn(page);
  await market.fault({ operation: 'createSeller', drop: 'answer' });
  await market.fault({ operation: 'logIn', drop: true });
  await press(page, 'Create Account');
  await expect(page.getByRole('alert')).toContainText(FAILURE);
  await page.getByRole('link', { name: /^Already have an account/ }).click();
  await page.getByLabel('Enter your email').fill(EMAIL);
  await page.getByLabel('Enter your password').fill('my secret');
  await press(page, 'Log In');
  await page.getByRole('tab', { name: 'More' }).click();
  await press(page, 'Log Out');
  await press(page, 'Yes');
  await fillIn(page, 'ben@example.com');
  await press(page, 'Create Account');
  await isOnProfile(page);
  expect(await market.requests('createSeller')).toHaveLength(2);
});

test('an artist whom the first sign-in doesn’t let in comes to the log-in, and not back to the form', async ({
  page,
  market,
}) => {
  await page.goto('/');
  await fillIn(page);
  await market.fault({ operation: 'logIn', drop: true });
  await press(page, 'Create Account');
  await expect(page.getByRole('alert')).toContainText('Your account has been created. Please log in.');
  await page.getByLabel('Enter your email').fill(EMAIL);
  await page.getByLabel('Enter your password').fill('my secret');
  await press(page, 'Log In');
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  expect(await market.requests('createSeller')).toHaveLength(1);
});

test('the form waits for the skills, and asks for them again', async ({ page, market }) => {
  await market.fault({ operation: 'getAllServiceCategoriesFromBuyer', drop: true });
  await page.goto('/');
  await press(page, 'Get Started');
  await press(page, 'Sign Up');
  await press(page, 'Try again');
  await expect(page.getByRole('checkbox', { name: 'Mural / Graffiti' })).toBeVisible();
});

test('the terms are signed, and the drawing outlives a refusal', async ({ page, market }) => {
  await enter(page, 'newcomer@quellary.test');
  await market.link('quellary://accept-terms');
  const says = async (reason: string) => {
    await press(page, 'I Understand');
    await expect(page.getByRole('alert')).toContainText(reason);
  };
  await expect(page.getByRole('checkbox')).toHaveCount(3);
  for (const row of await page.getByRole('checkbox').all()) await row.click();
  await says('Please tick all the terms & input your signature!');

  const pad = page.getByLabel('Signature', { exact: true });
  await pad.scrollIntoViewIfNeeded();
  const { x, y } = (await pad.boundingBox())!;
  await page.mouse.move(x + 50, y + 50);
  await page.mouse.down();
  await page.mouse.move(x + 150, y + 120, { steps: 5 });
  await page.mouse.up();
  await market.fault({ operation: 'updateAccountTerms', body: { success: false, message: 'Not now' } });
  await says('Not now');
  await market.fault({ operation: 'updateAccountTerms', drop: 'answer' });
  await page.getByRole('button', { name: 'I Understand' }).evaluate(async (button: HTMLElement) => {
    for (; button.isConnected; await new Promise((passed) => setTimeout(passed, 20))) button.click();
  });
  await expect(page.getByRole('alert')).toContainText('Thank you for accepting');
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  const [refused, ...signed] = await market.requests('updateAccountTerms');
  expect(signed.map(({ body }) => body)).toEqual([refused.body]);
  expect(await market.patchSeller('newcomer@quellary.test', {})).toMatchObject({ is_accepted_terms: 1 });
  // Nobody signs twice.
  await market.link('quellary://accept-terms');
  await expect(page.getByText('Terms Accepted Successfully')).toBeVisible();
  await press(page, 'Okay');
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
});
