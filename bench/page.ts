import type { Browser, BrowserContext, CDPSession, Page } from '@playwright/test';

/** A phone is slower than the machine that this runs on. */
const SLOWED_DOWN = 4;
/** As fast as a finger that looks for something, in points a second. */
const GLIDE = 3000;
const GLIDE_LENGTH = 9000;
/** How long a list may stand still while more of it comes, in milliseconds. */
const PATIENCE = 10_000;

export const newPhone = async (browser: Browser) => {
  const phone = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  // The compiler marks functions with this name, which a page doesn't know.
  await phone.addInitScript('globalThis.__name = (value) => value');
  return phone;
};

const ascending = (times: number[]) => [...times].sort((a, b) => a - b);

const median = (times: number[]) => ascending(times)[Math.floor(times.length / 2)];

export const mean = (times: number[]) => times.reduce((sum, time) => sum + time, 0) / times.length;

export const meanOfSlowest = (times: number[]) =>
  mean(ascending(times).slice(Math.floor(times.length * 0.95)));

/** Steadier than the median, and as deaf to a turn in which the machine was busy with something else. */
export function meanOfMiddle(times: number[]) {
  const quarter = Math.floor(times.length / 4);
  return mean(ascending(times).slice(quarter, times.length - quarter));
}

/** From the request for the page until something first stands on the screen. The page stays open. */
export async function start(phone: BrowserContext, url: string, selector: string) {
  const page = await phone.newPage();
  const session = await phone.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED_DOWN });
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
  let furthest = 0;
  let movedAt = Date.now();
  while (furthest < GLIDE_LENGTH * 1.5) {
    await page.mouse.wheel(0, direction * 1000);
    await page.waitForTimeout(50);
    const reached = await position();
    if (reached > furthest) movedAt = Date.now();
    else if (Date.now() - movedAt > PATIENCE) throw new Error(`${page.url()} ends after ${reached} points`);
    furthest = Math.max(furthest, reached);
  }
  await page.mouse.wheel(0, -direction * GLIDE_LENGTH * 2);
  await page.waitForTimeout(1000);
}

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** In microseconds: when it was, how long it took, and how long its thread worked meanwhile. */
  ts: number;
  dur: number;
  tdur?: number;
}

const TIMELINE = 'disabled-by-default-devtools.timeline';
/** Without the first the browser notes everything it knows of, and that is more work than some frames. */
const NOTED = ['-*', TIMELINE, `${TIMELINE}.frame`];

/**
 * How long a page has worked for each frame, as if it were slowed down. The time between frames would also tell
 * what else the machine does, and jumps as soon as a page has no time left.
 */
function workOfFrames(trace: Buffer) {
  const events: TraceEvent[] = JSON.parse(trace.toString()).traceEvents;
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid} ${tid}`;
  const frames = events.filter(({ name }) => name === 'BeginMainThreadFrame');
  const drawnBy = (thread: string) => frames.filter((frame) => threadOf(frame) === thread);
  // The pages that wait for their turn hardly draw.
  const [drawn] = [...new Set(frames.map(threadOf))].map(drawnBy).sort((a, b) => b.length - a.length);
  const work = drawn.map(() => 0);
  for (const event of events) {
    // The task in which the recording ends has no length.
    if (event.name !== 'RunTask' || !event.tdur || threadOf(event) !== threadOf(drawn[0])) continue;
    const frame = drawn.findLastIndex(({ ts }) => ts <= event.ts + event.dur);
    if (frame >= 0) work[frame] += (event.tdur / 1000) * SLOWED_DOWN;
  }
  return work;
}

/** A list that stays open, and glides there and back whenever it is asked to. */
export async function glider(page: Page, direction: 1 | -1 = 1) {
  await readAhead(page, direction);
  const browser = page.context().browser()!;
  const session = await page.context().newCDPSession(page);
  const glide = (distance: number) =>
    session.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 420,
      yDistance: -distance,
      speed: GLIDE,
      gestureSourceType: 'mouse',
    });
  return async () => {
    await page.bringToFront();
    await browser.startTracing(page, { categories: NOTED });
    await glide(direction * GLIDE_LENGTH);
    await glide(-direction * GLIDE_LENGTH);
    return workOfFrames(await browser.stopTracing());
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
