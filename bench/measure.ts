import { statSync } from 'node:fs';
import { readdir } from 'node:fs/promises';
import { join } from 'node:path';

import { chromium, type Browser, type BrowserContext, type Page } from '@playwright/test';

import { onFreePort } from '../sandbox/onFreePort';

import {
  glide,
  keyToLetter,
  mean,
  median,
  memory,
  newPhone,
  openSlowly,
  readAhead,
  slowestTwentieth,
  startToFirst,
  tapToShown,
} from './page';

/** Texts without sub-pixels, as on phones: otherwise the browser gives each row of a list layers of its own. */
const LIKE_A_PHONE = '--enable-prefer-compositing-to-lcd-text';
const ROUNDS = 5;
const CONVERSATIONS = 50;

const BARE_ROW = '[data-testid=row]';
const ORDER = '[data-testid=order]';
const JOB = '[data-testid=job]';
const MESSAGE = '[data-testid=message]';

/** Nobody scrolls or taps in the instant in which a screen appears. */
async function atRest(page: Page, selector: string) {
  await page.locator(selector).first().waitFor();
  await page.waitForTimeout(3000);
}

async function bareRound(phone: BrowserContext, url: string) {
  const start = await startToFirst(phone, url, BARE_ROW);
  const bare = await openSlowly(phone, url);
  await atRest(bare.page, BARE_ROW);
  const rows = await glide(bare);
  const letter = await keyToLetter(bare.page, 'Text');
  await bare.page.close();
  return { start, rows, letter };
}

async function appRound(phone: BrowserContext, url: string) {
  const start = await startToFirst(phone, `${url}/order`, ORDER);
  const app = await openSlowly(phone, `${url}/order`);
  await atRest(app.page, ORDER);
  const tap = await tapToShown(app.page, ORDER, MESSAGE);
  await atRest(app.page, MESSAGE);
  await readAhead(app, -1);
  const messages = await glide(app, -1);
  const letter = await keyToLetter(app.page, 'Message');
  await app.page.goto(`${url}/order`);
  await atRest(app.page, ORDER);
  const orders = await glide(app);
  await app.page.goto(`${url}/open-job`);
  await atRest(app.page, JOB);
  await readAhead(app);
  const jobs = await glide(app);
  await app.page.close();
  return { start, tap, messages, letter, orders, jobs };
}

async function signIn(phone: BrowserContext, url: string) {
  const page = await phone.newPage();
  await page.goto(url);
  await page.getByText('Already have an account?').click();
  await page.getByLabel('Enter your email').fill('busy@quellary.test');
  await page.getByRole('textbox', { name: 'Enter your password' }).fill('quellary');
  await page.getByRole('button', { name: 'Log In', exact: true }).click();
  await page.getByRole('tab', { name: 'Orders' }).click();
  await page.locator(ORDER).first().waitFor();
  await page.close();
}

/** A browser keeps the compiled code of a page that it has opened a few times. */
async function warmUp(phone: BrowserContext, url: string, selector: string) {
  for (let time = 0; time < 3; time++) await startToFirst(phone, url, selector);
}

async function openAndClose(page: Page, times: number) {
  for (let index = 0; index < times; index++) {
    await page
      .locator(ORDER)
      .nth(index % 5)
      .click();
    await page.locator(MESSAGE).first().waitFor();
    await page.getByRole('button', { name: 'Back' }).click();
    await page.locator(MESSAGE).first().waitFor({ state: 'detached' });
  }
}

async function memoryKept(phone: BrowserContext, url: string) {
  const page = await phone.newPage();
  const session = await phone.newCDPSession(page);
  await page.goto(`${url}/order`);
  await openAndClose(page, 5);
  const before = await memory(session);
  await openAndClose(page, CONVERSATIONS);
  const grown = (await memory(session)) - before;
  await page.close();
  return { before, grown };
}

/** Both pages take turns, so that whatever else the machine does meets them alike. */
async function measure(browser: Browser, url: string, bareUrl: string) {
  const [phone, barePhone] = [await newPhone(browser), await newPhone(browser)];
  await signIn(phone, url);
  await warmUp(phone, `${url}/order`, ORDER);
  await warmUp(barePhone, bareUrl, BARE_ROW);
  const [bare, ours] = [[], []] as [
    Awaited<ReturnType<typeof bareRound>>[],
    Awaited<ReturnType<typeof appRound>>[],
  ];
  for (let round = 0; round < ROUNDS; round++) {
    bare.push(await bareRound(barePhone, bareUrl));
    ours.push(await appRound(phone, url));
  }
  return { bare, ours, kept: await memoryKept(phone, url) };
}

async function sizeOf(folder: string) {
  const files = await readdir(folder, { recursive: true });
  const bundles = files.filter((file) => /\.(js|hbc)$/.test(file));
  return bundles.reduce((sum, file) => sum + statSync(join(folder, file)).size, 0) / 1e6;
}

async function main() {
  const [quellary, floor] = [await onFreePort(4700, 'dist/web'), await onFreePort(4710, 'dist/floor')];
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM, args: [LIKE_A_PHONE] });
  const { bare, ours, kept } = await measure(browser, quellary.url, floor.url);
  await browser.close();
  await Promise.all([quellary.close(), floor.close()]);

  const row = (what: string, figure: number, unit: string, bareFigure?: number) => ({
    what,
    figure: `${figure.toFixed(figure < 10 ? 1 : 0)} ${unit}`,
    'times the bare page': bareFigure ? (figure / bareFigure).toFixed(2) : '',
  });
  const time = <T, B>(
    what: string,
    of: (round: T) => number,
    from: T[],
    bareOf?: (round: B) => number,
    bareFrom: B[] = [],
  ) => row(what, median(from.map(of)), 'ms', bareOf && median(bareFrom.map(bareOf)));
  // Means: a browser draws on the beat of its screen, and a median jumps from beat to beat.
  const frames = (what: string, list: 'orders' | 'jobs' | 'messages') => {
    const [times, bareTimes] = [ours.flatMap((round) => round[list]), bare.flatMap((round) => round.rows)];
    return [
      row(`frame while gliding through ${what}`, mean(times), 'ms', mean(bareTimes)),
      row(
        'the slowest twentieth of them',
        mean(slowestTwentieth(times)),
        'ms',
        mean(slowestTwentieth(bareTimes)),
      ),
    ];
  };
  console.table([
    time(
      'start to the first orders',
      ({ start }) => start,
      ours,
      ({ start }) => start,
      bare,
    ),
    ...frames('5,000 orders', 'orders'),
    ...frames('2,000 jobs', 'jobs'),
    ...frames('3,000 messages', 'messages'),
    time('first order tapped to messages drawn', ({ tap }) => tap, ours),
    time(
      'key pressed to letter shown',
      ({ letter }) => letter,
      ours,
      ({ letter }) => letter,
      bare,
    ),
    row(
      `memory kept after ${CONVERSATIONS} conversations (of ${kept.before.toFixed(0)} MB)`,
      kept.grown,
      'MB',
    ),
    row('browser bundle', await sizeOf('dist/web'), 'MB', await sizeOf('dist/floor')),
    row('both phone bundles', await sizeOf('dist/phones'), 'MB'),
  ]);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
