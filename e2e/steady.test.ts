/*
 * Checks that screens hold still while they load, ask for their data together and once, and keep
 * the round button and notices off what must be seen. A recorder placed in the page collects
 * vertical shifts, and the tests empty it after each screen. Two helpers step in before the app's
 * requests, one delaying answers and one holding them until released; both then pass the request
 * on to handlers registered earlier. Each has to be in place before the navigation or tap it is
 * meant to affect.
 */
import type { Locator, Page } from '@playwright/test';

import { enter, expect, test } from './app';

interface Shift extends PerformanceEntry {
  sources: { node: Node | null; previousRect: DOMRect; currentRect: DOMRect }[];
}

/** Notes all that moves up or down on the pages that follow without being asked to. */
const watchShifts = (page: Page) =>
  page.addInitScript(() => {
    // Runs inside the page at the start of every document, so a reload begins with an empty list.
    // It can't use variables of the test; `window` is how the list is reached from outside.
    const shifts: string[] = [];
    Object.assign(window, { shifts });
    new PerformanceObserver((list) => {
      for (const { sources } of list.getEntries() as Shift[]) {
        for (const { node, previousRect: from, currentRect: to } of sources) {
          // A page of the browser's own stands there before the app's styles do.
          if (!node || node === document.body || from.y === to.y) continue;
          shifts.push(`“${node.textContent?.slice(0, 60)}” from ${from.y} to ${to.y}`);
        }
      }
    }).observe({ type: 'layout-shift' });
  });

/**
 * `splice(0)` empties the list as it reads it, so each screen answers only for its own shifts.
 */
const shifts = (page: Page) =>
  page.evaluate(() => (window as unknown as { shifts: string[] }).shifts.splice(0));

/** Every answer takes its own time, so that each part of a screen comes apart from the others. */
async function slowDown(page: Page) {
  // The count spreads the delays without chance: the first answers wait 470, 840, 110 and 480 ms.
  // None waits longer than 1190.
  let answers = 0;
  await page.route(/\/api\//, async (route) => {
    answers += 1;
    await new Promise((resolve) => setTimeout(resolve, 100 + ((answers * 370) % 1100)));
    // `fallback` hands over to handlers registered earlier, where `continue` would go straight to
    // the network.
    await route.fallback();
  });
}

test('nothing moves under the finger while a screen loads', async ({ page, market }) => {
  test.slow();
  // Has to come before `enter`, as only documents loaded afterwards carry the recorder.
  await watchShifts(page);
  await enter(page);
  await expect(page.getByText('Upload Here')).toBeVisible();
  await slowDown(page);

  // The wait of 1500 ms is longer than the longest delay, so an answer still out when the progress
  // bars are gone can do its shifting first. The soft check lets the remaining screens be tried
  // after one fails.
  const settled = async (screen: string) => {
    await expect(page.getByRole('progressbar'), screen).toHaveCount(0);
    await page.waitForTimeout(1500);
    expect.soft(await shifts(page), screen).toEqual([]);
  };
  // Loads the dashboard afresh, now with slow answers and an empty list of shifts.
  await page.reload();
  await expect(page.getByText('Upload Here')).toBeVisible();
  await settled('dashboard');
  await market.openOrder(5005);
  await expect(page.getByText('The fox is done.')).toBeVisible();
  await settled('conversation');
  await page.getByRole('tab', { name: 'Offer' }).click();
  await expect(page.getByText("You've received a tip!")).toBeVisible();
  await settled('offers');
  for (const path of ['open-job', 'portfolio', 'account-details']) {
    await market.link(`quellary://${path}`);
    await settled(path);
  }
});

/** Holds back all answers from now on, and tells what the app asks for meanwhile. */
async function holdAnswers(page: Page) {
  const asked: string[] = [];
  let release = () => {};
  // The promise runs its function at once, so `release` is already the real one when it is
  // returned below.
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  await page.route(/\/api\//, async (route) => {
    // Noted before the wait, so a request counts even while its answer is held. Counting goes on
    // after the release, which shows up anything asked for twice.
    asked.push(route.request().url());
    await isReleased;
    await route.fallback();
  });
  return {
    timesAsked: (paths: string[]) => paths.map((path) => asked.filter((url) => url.includes(path)).length),
    release,
  };
}

test('all that a screen waits for is asked for together, and once', async ({ page, market }) => {
  await enter(page);
  await expect(page.getByText('Upload Here')).toBeVisible();
  const jobs = ['get_jobs_list', 'subscription_packages'];
  let held = await holdAnswers(page);
  await page.getByRole('tab', { name: 'Open Jobs' }).click();
  // Both are out while neither has an answer, so neither waits for the other.
  await expect.poll(() => held.timesAsked(jobs)).toEqual([1, 1]);
  held.release();
  await expect(page.getByTestId('job').first()).toBeVisible();
  expect(held.timesAsked(jobs)).toEqual([1, 1]);

  // A tapped notice knows no more of an order than its number, and brings the app back from behind another one.
  const order = ['get_order_details/5005', 'get_offers_list/5005', 'get_conversation_by_order/5005'];
  const turn = (state: string) =>
    page.evaluate((detail) => window.dispatchEvent(new CustomEvent('appstate', { detail })), state);
  // The newest handler is tried first. The earlier one is released already and lets requests
  // straight through.
  held = await holdAnswers(page);
  await turn('background');
  await market.push({ order_id: 5005 });
  await expect.poll(() => held.timesAsked(order)).toEqual([1, 1, 1]);
  // Coming to the front while the answers are still held must not ask for the order again.
  await turn('active');
  held.release();
  await expect(page.getByText('The fox is done.')).toBeVisible();
  expect(held.timesAsked(order)).toEqual([1, 1, 1]);
});

test('the last row can be scrolled free of the round button, which takes no room from the others', async ({
  page,
  market,
}) => {
  await enter(page);
  const bottomOf = async (element: Locator) => {
    const { y, height } = (await element.boundingBox())!;
    return y + height;
  };
  // Hovering puts the pointer over the list, so that the wheel scrolls that list. The button's top
  // is measured once, before the polling starts, while the row is measured after each turn of the
  // wheel.
  async function endsAbove(last: Locator, button: Locator) {
    await last.hover();
    // There may be more to scroll to by then.
    const atTheEnd = async () => {
      await page.mouse.wheel(0, 20_000);
      return bottomOf(last);
    };
    await expect.poll(atTheEnd).toBeLessThan((await button.boundingBox())!.y);
  }

  await page.getByRole('tab', { name: 'Open Jobs' }).click();
  const jobs = page.getByTestId('job');
  const filters = page.getByRole('button', { name: 'Filters', exact: true });
  await expect(filters).toBeVisible();
  const tabs = (await page.getByRole('tablist').last().boundingBox())!;
  const { x, y, width } = (await filters.boundingBox())!;
  // Beside the button, the list reaches down to the tabs.
  const isJob = ([left, top]: number[]) =>
    Boolean(document.elementFromPoint(left, top)?.closest('[data-testid="job"]'));
  expect(y).toBeLessThan(tabs.y);
  // The point lies one button's width left of the button and 10 px above the tabs. A job must be
  // drawn there, which fails if the list ends above a strip kept for the button.
  await expect.poll(() => page.evaluate(isJob, [x - width, tabs.y - 10])).toBe(true);
  await endsAbove(jobs.last(), filters);

  await market.openOrder(5005);
  await page.getByRole('tab', { name: 'Offer' }).click();
  await endsAbove(
    page.getByRole('button', { name: 'More', exact: true }).last(),
    page.getByRole('button', { name: 'Make An Offer' }),
  );
});

test('a notice stands right above the buttons of the page that is shown', async ({ page, market }) => {
  await enter(page);
  await market.openOrder(5005);
  await expect(page.getByLabel('Message', { exact: true })).toBeVisible();
  await page.getByRole('tab', { name: 'Offer' }).click();
  await page.getByRole('button', { name: 'Make An Offer' }).click();
  const save = page.getByRole('button', { name: 'Save As Draft' });
  await save.click();
  const notice = (await page.getByRole('alert').boundingBox())!;
  // From the notice's lower edge to the button's upper one: a notice at 540 that is 48 high, over
  // a button at 600, leaves 12. Zero or less would mean touching or covering.
  const gap = (await save.boundingBox())!.y - notice.y - notice.height;
  expect(gap).toBeGreaterThan(0);
  expect(gap).toBeLessThan(20);
});

test('a notice doesn’t cover what completing a job will do', async ({ page, market }) => {
  // Set before entering, so that everything is laid out for a small screen from the start.
  await page.setViewportSize({ width: 375, height: 667 });
  await enter(page);
  await market.openOrder(5005);
  await page.getByRole('tab', { name: 'Offer' }).click();
  await page.getByRole('button', { name: 'Won', exact: true }).click();
  await page.getByRole('button', { name: 'Completed', exact: true }).click();
  // Both boxes are measured anew on each try, as either may still be moving or not be there yet.
  // The short timeouts make a missing element fail just that try.
  await expect(async () => {
    const first = (await page.getByText('Your client will be asked to pay').boundingBox({ timeout: 1000 }))!;
    const notice = (await page.getByRole('alert').boundingBox({ timeout: 1000 }))!;
    expect(notice.y + notice.height).toBeLessThan(first.y);
  }).toPass();
});
