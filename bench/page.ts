import type { CDPSession, Page } from '@playwright/test';

/** Runs in the page before anything else: notes when something first stands on the screen. */
function watchForFirst(selector: string) {
  const look = () => {
    if (!document.querySelector(selector)) return requestAnimationFrame(look);
    // The frame after next: the one in which it has been drawn.
    requestAnimationFrame(() =>
      requestAnimationFrame(() => ((window as any).firstShown = performance.now())),
    );
  };
  requestAnimationFrame(look);
}

export async function startToFirst(page: Page, url: string, selector: string) {
  await page.addInitScript(watchForFirst, selector);
  await page.goto(url);
  await page.waitForFunction(() => (window as any).firstShown !== undefined);
  return page.evaluate(() => (window as any).firstShown as number);
}

/** The time between frames while a finger would be scrolling: of 20 frames, the slowest but one. */
export async function scrollFrames(page: Page, direction: 1 | -1 = 1) {
  await page.mouse.move(195, 420);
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
  for (let step = 0; step < 80; step++) {
    await page.mouse.wheel(0, direction * 250);
    await page.waitForTimeout(16);
  }
  const times = await page.evaluate(() => {
    const all: number[] = (window as any).frames;
    (window as any).frames = undefined;
    return all;
  });
  return times.sort((a, b) => a - b)[Math.floor(times.length * 0.95)];
}

/** From a key's press until its letter has been drawn: the median of several. */
export async function keyToLetter(page: Page, label: string) {
  await page.getByLabel(label).first().click();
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
  const times = await page.evaluate(() => (window as any).letters as number[]);
  return times.sort((a, b) => a - b)[Math.floor(times.length / 2)];
}

export async function memory(session: CDPSession) {
  await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize / 1e6;
}
