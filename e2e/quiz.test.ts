import type { Page } from '@playwright/test';

import { enter, expect, signIn, test, type Market } from './app';

const NEWCOMER = 'newcomer@quellary.test';
const right = ['A platform', '20%', 'I send them to my Quellary page', '$800', 'Bring', 'I use the'];

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const known = async (market: Market) =>
  (await market.journal('action')).findLast(({ type }) => type === 'SELLER_DETAILS')?.payload[0].quiz;
const sent = async (market: Market) => (await market.requests('updateQuiz')).map(({ body }) => body.quiz);

async function answer(page: Page, answers: string[]) {
  for (const text of answers) {
    await page.getByRole('radio').filter({ hasText: text }).click();
    await press(page, 'Submit');
    await press(page, 'Next');
  }
}

/** The quiz comes when the app is next opened, not on the heels of a sign-in. */
async function openQuiz(page: Page) {
  await enter(page, NEWCOMER);
  await page.reload();
  await press(page, 'Start');
  await press(page, 'Start Quiz');
}

test('only a pass that the server has taken opens the app, for good', async ({ page, market }) => {
  await openQuiz(page);
  await press(page, 'Submit');
  await expect(page.getByText('Please select an option')).toBeVisible();
  await answer(page, ['A creative agency', ...right.slice(1)]);
  await expect(page.getByText('83.33%')).toBeVisible();
  await expect(page.getByText('Correct Answer:')).toHaveCount(1);
  await page.keyboard.press('Escape');
  await expect.poll(() => known(market)).toBe('failed');

  await press(page, 'Retake Quiz');
  await answer(page, [...right.slice(0, 5), 'I send the client']);
  await expect(page.getByText('83.33%')).toBeVisible();
  expect(await sent(market)).toEqual(['failed']);

  await press(page, 'Rewatch Video');
  await press(page, 'Start Quiz');
  await market.fault({ operation: 'updateQuiz', drop: true });
  await answer(page, right);
  await expect(page.getByText('Some error has occurred, please try again')).toBeVisible();
  await expect(page.getByText('QUESTION 6 OF 6')).toBeVisible();
  await market.fault({ operation: 'updateQuiz', drop: 'answer' });
  await press(page, 'Next');
  await expect(page.getByText('Congratulations!')).toBeVisible();
  expect(await sent(market)).toEqual(['failed', 'passed', 'passed']);
  const events = async () =>
    (await market.events('Quiz')).map(({ properties: { status, action } }) => `${status}: ${action}`);
  await expect
    .poll(events)
    .toEqual([
      'start: view modal',
      'failed: submit',
      'failed: retake quiz',
      'failed: rewatch video',
      'passed: submit',
    ]);

  await press(page, 'Done');
  await expect
    .poll(async () => (await market.journal('action')).map(({ type }) => type))
    .toEqual(expect.arrayContaining(['RELOAD_JOB_LIST', 'RELOAD_PROFILE', 'RELOAD_DASHBOARD']));
  await expect.poll(() => known(market)).toBe('passed');
  // Whoever is live is asked for the payout account next.
  const next = page.getByRole('dialog', { name: 'Connect Stripe' });
  await expect(next).toBeVisible();
  await page.reload();
  await expect(next).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(1);
});

test('the next seller sees nothing of it', async ({ page, market }) => {
  await openQuiz(page);
  await market.fault({ operation: 'updateQuiz', status: 401, body: { success: false } });
  await answer(page, right);
  await expect(page.getByText('Get Started')).toBeVisible();
  await signIn(page);
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});
