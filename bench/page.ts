import type { Browser, BrowserContext, CDPSession, Page } from '@playwright/test';

/** A phone is slower than the machine that this runs on. */
const SLOWED_DOWN = 4;
/** As fast as a finger that looks for something, in points a second. */
const GLIDE = 3000;
const GLIDE_LENGTH = 9000;

export const newPhone = async (browser: Browser) => {
  const phone = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  // The compiler marks functions with this name, which a page doesn't know.
  await phone.addInitScript('globalThis.__name = (value) => value');
  return phone;
};

const slow = (session: CDPSession, rate = SLOWED_DOWN) =>
  session.send('Emulation.setCPUThrottlingRate', { rate });

const ascending = (times: number[]) => [...times].sort((a, b) => a - b);

export const median = (times: number[]) => ascending(times)[Math.floor(times.length / 2)];

export const mean = (times: number[]) => times.reduce((sum, time) => sum + time, 0) / times.length;

export const slowestTwentieth = (times: number[]) => ascending(times).slice(Math.floor(times.length * 0.95));

/** From the request for the page until something first stands on the screen. The page stays open. */
export async function start(phone: BrowserContext, url: string, selector: string) {
  const page = await phone.newPage();
  await slow(await phone.newCDPSession(page));
  await page.addInitScript((sought) => {
    const look = () => {
      if (!document.querySelector(sought)) return requestAnimationFrame(look);
      requestAnimationFrame(() => setTimeout(() => ((window as any).firstShown = performance.now())));
    };
    requestAnimationFrame(look);
  }, selector);
  await page.goto(url);
  await page.waitForFunction(() => (window as any).firstShown !== undefined);
  return { page, time: await page.evaluate(() => (window as any).firstShown as number) };
}

/** A list that grows while it is read gets long enough first: waiting for the server isn't drawing. */
async function readAhead(page: Page, direction: 1 | -1) {
  const position = () =>
    page.evaluate(() =>
      Math.max(...[...document.querySelectorAll('div')].map((box) => Math.abs(box.scrollTop))),
    );
  await page.mouse.move(195, 420);
  while ((await position()) < GLIDE_LENGTH * 1.5) {
    await page.mouse.wheel(0, direction * 1000);
    await page.waitForTimeout(50);
  }
  await page.mouse.wheel(0, -direction * GLIDE_LENGTH * 2);
  await page.waitForTimeout(1000);
}

/** The time between frames while a list glides by. */
async function glide(page: Page, session: CDPSession, distance: number) {
  await page.evaluate(() => {
    const times: number[] = ((window as any).frames = []);
    let last = performance.now();
    const frame = (now: number) => {
      times.push(now - last);
      last = now;
      if ((window as any).frames === times) requestAnimationFrame(frame);
    };
    requestAnimationFrame(frame);
  });
  await session.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 420,
    yDistance: -distance,
    speed: GLIDE,
    gestureSourceType: 'mouse',
  });
  return page.evaluate(() => {
    const times: number[] = (window as any).frames;
    (window as any).frames = undefined;
    return times;
  });
}

/** A list that stays open, and glides there and back whenever it is asked to. */
export async function glider(page: Page, direction: 1 | -1 = 1) {
  await readAhead(page, direction);
  const session = await page.context().newCDPSession(page);
  return async () => {
    await page.bringToFront();
    // Only now: a page that is slowed down keeps a core busy, also while it waits for its turn.
    await slow(session);
    const there = await glide(page, session, direction * GLIDE_LENGTH);
    const back = await glide(page, session, -direction * GLIDE_LENGTH);
    await slow(session, 1);
    return [...there, ...back];
  };
}

/** From the tap until what it opens has been drawn. */
export async function tapToShown(page: Page, tapped: string, opened: string) {
  await page.evaluate((sought) => {
    addEventListener('pointerdown', ({ timeStamp }) => ((window as any).tapped = timeStamp), { once: true });
    const look = () => {
      if (!document.querySelector(sought)) return requestAnimationFrame(look);
      requestAnimationFrame(() => setTimeout(() => ((window as any).drawn = performance.now())));
    };
    requestAnimationFrame(look);
  }, opened);
  await page.locator(tapped).first().click();
  await page.waitForFunction(() => (window as any).drawn);
  return page.evaluate(() => (window as any).drawn - (window as any).tapped);
}

/** From a key's press until its letter has been drawn: the median of several. */
export async function keyToLetter(page: Page, label: string) {
  await page.getByRole('textbox', { name: label }).click();
  await page.evaluate(() => {
    const times: number[] = ((window as any).letters = []);
    // Before the input itself, which keeps the event to itself.
    addEventListener(
      'keydown',
      ({ timeStamp }) =>
        requestAnimationFrame(() => setTimeout(() => times.push(performance.now() - timeStamp))),
      true,
    );
  });
  for (const letter of 'a calm answer') {
    await page.keyboard.press(letter === ' ' ? 'Space' : letter);
    await page.waitForTimeout(60);
  }
  return median(await page.evaluate(() => (window as any).letters as number[]));
}

export async function memory(session: CDPSession) {
  await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize / 1e6;
}
