import { statSync } from 'node:fs';
import { readdir } from 'node:fs/promises';
import { join } from 'node:path';

import { chromium, type Browser, type BrowserContext, type Page } from '@playwright/test';

import { onFreePort } from '../sandbox/onFreePort';

import {
  glider,
  keyToLetter,
  mean,
  meanOfMiddle,
  meanOfSlowest,
  memory,
  newPhone,
  start,
  tapToShown,
} from './page';

/** Texts without sub-pixels, as on phones: otherwise the browser gives each row of a list layers of its own. */
const LIKE_A_PHONE = '--enable-prefer-compositing-to-lcd-text';
const STARTS = 21;
const GLIDES = 11;
const CONVERSATIONS = 50;
/** The one with 3,000 messages. Its place in the list changes once they are read. */
const LONG_ORDER = 10000;

const BARE_ROW = '[data-testid=row]';
const ORDER = '[data-testid=order]';
const JOB = '[data-testid=job]';
const MESSAGE = '[data-testid=message]';

interface Addresses {
  app: string;
  bare: string;
}

/** Nobody scrolls or taps in the instant in which a screen appears. */
async function atRest(page: Page, selector: string) {
  await page.locator(selector).first().waitFor();
  await page.waitForTimeout(3000);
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

async function startBare(phone: BrowserContext, url: string) {
  const { page, time } = await start(phone, url, BARE_ROW);
  await page.close();
  return time;
}

async function startApp(phone: BrowserContext, url: string) {
  const { page, time } = await start(phone, `${url}/order`, ORDER);
  await atRest(page, ORDER);
  const tap = await tapToShown(page, ORDER, MESSAGE);
  await atRest(page, MESSAGE);
  const letter = await keyToLetter(page, 'Message');
  await page.close();
  return { start: time, tap, letter };
}

/** A browser keeps the compiled code of a page that it has opened a few times. */
async function warmUp(phone: BrowserContext, url: string, selector: string) {
  for (let time = 0; time < 3; time++) await (await start(phone, url, selector)).page.close();
}

async function starts(phone: BrowserContext, { app, bare }: Addresses) {
  await warmUp(phone, bare, BARE_ROW);
  await warmUp(phone, `${app}/order`, ORDER);
  const turns = [];
  for (let turn = 0; turn < STARTS; turn++) {
    turns.push({ bare: await startBare(phone, bare), ours: await startApp(phone, app) });
  }
  return turns;
}

async function opened(phone: BrowserContext, url: string, selector: string) {
  const page = await phone.newPage();
  await page.goto(url);
  await atRest(page, selector);
  return page;
}

type Glide = () => Promise<number[]>;

/** The machine's own speed changes within a minute: what is compared glides right after each other. */
const besideBare = async (bare: Glide, ours: Glide) => ({ bare: await bare(), ours: await ours() });

async function glides(phone: BrowserContext, { app, bare }: Addresses) {
  const conversation = await opened(phone, `${app}/order`, ORDER);
  await conversation.getByRole('button', { name: 'Search' }).click();
  await conversation.getByLabel('Search Name or Enquiry ID').fill(String(LONG_ORDER));
  await conversation.getByRole('button', { name: `order ${LONG_ORDER},` }).click();
  await atRest(conversation, MESSAGE);
  const lists = {
    bare: await glider(await opened(phone, bare, BARE_ROW)),
    orders: await glider(await opened(phone, `${app}/order`, ORDER)),
    jobs: await glider(await opened(phone, `${app}/open-job`, JOB)),
    messages: await glider(conversation, -1),
  };
  const turns = [];
  for (let turn = 0; turn < GLIDES; turn++) {
    turns.push({
      orders: await besideBare(lists.bare, lists.orders),
      jobs: await besideBare(lists.bare, lists.jobs),
      messages: await besideBare(lists.bare, lists.messages),
    });
  }
  return turns;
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

async function measure(browser: Browser, addresses: Addresses) {
  const phone = await newPhone(browser);
  await signIn(phone, addresses.app);
  return {
    kept: await memoryKept(phone, addresses.app),
    started: await starts(phone, addresses),
    glided: await glides(phone, addresses),
  };
}

async function sizeOf(folder: string) {
  const files = await readdir(folder, { recursive: true });
  const bundles = files.filter((file) => /\.(js|hbc)$/.test(file));
  return bundles.reduce((sum, file) => sum + statSync(join(folder, file)).size, 0) / 1e6;
}

/**
 * A figure, and how it compares with the bare page's of the same turn: whatever else the machine does in a turn
 * meets both.
 */
function row<Turn>(
  what: string,
  unit: string,
  turns: Turn[],
  of: (turn: Turn) => number,
  bareOf?: (turn: Turn) => number,
) {
  const figure = meanOfMiddle(turns.map(of));
  return {
    what,
    figure: `${figure.toFixed(figure < 100 ? 1 : 0)} ${unit}`,
    'times the bare page': bareOf
      ? meanOfMiddle(turns.map((turn) => of(turn) / bareOf(turn))).toFixed(2)
      : '',
  };
}

async function main() {
  const [quellary, floor] = [await onFreePort(4700, 'dist/web'), await onFreePort(4710, 'dist/floor')];
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM, args: [LIKE_A_PHONE] });
  const { kept, started, glided } = await measure(browser, { app: quellary.url, bare: floor.url });
  await browser.close();
  await Promise.all([quellary.close(), floor.close()]);

  const frames = (list: 'orders' | 'jobs' | 'messages', what: string) => [
    row(
      `work for a frame while gliding through ${what}`,
      'ms',
      glided,
      (turn) => mean(turn[list].ours),
      (turn) => mean(turn[list].bare),
    ),
    row(
      'the slowest twentieth of them',
      'ms',
      glided,
      (turn) => meanOfSlowest(turn[list].ours),
      (turn) => meanOfSlowest(turn[list].bare),
    ),
  ];
  const [web, phones, bare] = [
    await sizeOf('dist/web'),
    await sizeOf('dist/phones'),
    await sizeOf('dist/floor'),
  ];
  console.table([
    row(
      'start to the first orders',
      'ms',
      started,
      ({ ours }) => ours.start,
      ({ bare }) => bare,
    ),
    ...frames('orders', '5,000 orders'),
    ...frames('jobs', '2,000 jobs'),
    ...frames('messages', '3,000 messages'),
    row(
      'first order tapped to messages drawn, beside the start of the bare page',
      'ms',
      started,
      ({ ours }) => ours.tap,
      ({ bare }) => bare,
    ),
    row('key pressed to letter shown', 'ms', started, ({ ours }) => ours.letter),
    row(
      `memory kept after ${CONVERSATIONS} conversations (of ${kept.before.toFixed(0)} MB)`,
      'MB',
      [kept],
      ({ grown }) => grown,
    ),
    row(
      'browser bundle',
      'MB',
      [web],
      (size) => size,
      () => bare,
    ),
    row('both phone bundles', 'MB', [phones], (size) => size),
  ]);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
