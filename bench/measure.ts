import { statSync } from 'node:fs';
import { readdir } from 'node:fs/promises';
import { join } from 'node:path';

import { chromium, type Browser, type Page } from '@playwright/test';

import { onFreePort } from '../sandbox/onFreePort';

import { keyToLetter, memory, scrollFrames, startToFirst } from './page';

/** A phone is slower than the machine that this runs on. */
const SLOWED_DOWN = 4;
const CONVERSATIONS = 50;

const phone = { viewport: { width: 390, height: 844 }, hasTouch: true };

async function newPage(browser: Browser) {
  const page = await browser.newPage(phone);
  // The compiler marks functions with this name, which a page doesn't know.
  await page.addInitScript('globalThis.__name = (value) => value');
  return page;
}

async function slow(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED_DOWN });
  return session;
}

async function floor(browser: Browser, url: string) {
  const page = await newPage(browser);
  await slow(page);
  const start = await startToFirst(page, url, '[data-testid=row]');
  const frames = await scrollFrames(page);
  const letter = await keyToLetter(page, 'Text');
  await page.close();
  return { start, frames, letter };
}

/** Signs in at full speed: what is measured comes after. */
async function signedIn(browser: Browser, url: string) {
  const page = await newPage(browser);
  await page.goto(url);
  await page.getByText('Already have an account?').click();
  await page.getByLabel('Enter your email').fill('busy@quellary.test');
  await page.getByRole('textbox', { name: 'Enter your password' }).fill('quellary');
  await page.getByRole('button', { name: 'Log In', exact: true }).click();
  await page.getByRole('tab', { name: 'Orders' }).click();
  await page.getByTestId('order').first().waitFor();
  return page;
}

async function openAndClose(page: Page, times: number) {
  for (let index = 0; index < times; index++) {
    await page
      .getByTestId('order')
      .nth(index % 5)
      .click();
    await page.getByTestId('message').first().waitFor();
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByTestId('message').first().waitFor({ state: 'detached' });
  }
}

/** From the tap until the messages have been drawn. */
async function tapToConversation(page: Page) {
  await page.evaluate(() => {
    addEventListener('pointerdown', ({ timeStamp }) => ((window as any).tapped = timeStamp), { once: true });
    const look = () => {
      if (!document.querySelector('[data-testid=message]')) return requestAnimationFrame(look);
      requestAnimationFrame(() => setTimeout(() => ((window as any).drawn = performance.now())));
    };
    requestAnimationFrame(look);
  });
  await page.getByTestId('order').first().click();
  await page.waitForFunction(() => (window as any).drawn);
  return page.evaluate(() => (window as any).drawn - (window as any).tapped);
}

async function app(browser: Browser, url: string) {
  const page = await signedIn(browser, url);
  const session = await slow(page);
  const start = await startToFirst(page, `${url}/order`, '[data-testid=order]');
  const orders = await scrollFrames(page);
  await page.goto(`${url}/open-job`);
  await page.getByTestId('job').first().waitFor();
  await page.waitForTimeout(1500);
  const jobs = await scrollFrames(page);
  await page.goto(`${url}/order`);
  await page.getByTestId('order').first().waitFor();
  await page.waitForTimeout(1500);
  const tap = await tapToConversation(page);
  await page.waitForTimeout(1500);
  const messages = await scrollFrames(page, -1);
  const letter = await keyToLetter(page, 'Message');
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.getByRole('button', { name: 'Back' }).click();
  await openAndClose(page, 5);
  const before = await memory(session);
  await openAndClose(page, CONVERSATIONS);
  const grown = (await memory(session)) - before;
  await page.close();
  return { start, orders, jobs, tap, messages, letter, grown, before };
}

async function sizeOf(folder: string) {
  const files = await readdir(folder, { recursive: true });
  const bundles = files.filter((file) => /\.(js|hbc)$/.test(file));
  return bundles.reduce((sum, file) => sum + statSync(join(folder, file)).size, 0) / 1e6;
}

async function main() {
  const [quellary, bare] = [await onFreePort(4700, 'dist/web'), await onFreePort(4710, 'dist/floor')];
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const [least, ours] = [await floor(browser, bare.url), await app(browser, quellary.url)];
  await browser.close();
  await Promise.all([quellary.close(), bare.close()]);

  const row = (what: string, figure: number, unit: string, bareFigure?: number) => ({
    what,
    figure: `${figure.toFixed(figure < 10 ? 1 : 0)} ${unit}`,
    'times the bare page': bareFigure ? (figure / bareFigure).toFixed(2) : '',
  });
  console.table([
    row('start to the first orders', ours.start, 'ms', least.start),
    row('frame while scrolling 5,000 orders', ours.orders, 'ms', least.frames),
    row('frame while scrolling 2,000 jobs', ours.jobs, 'ms', least.frames),
    row('frame while scrolling 3,000 messages', ours.messages, 'ms', least.frames),
    row('order tapped to conversation drawn', ours.tap, 'ms'),
    row('key pressed to letter shown', ours.letter, 'ms', least.letter),
    row(
      `memory kept after ${CONVERSATIONS} conversations (of ${ours.before.toFixed(0)} MB)`,
      ours.grown,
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
