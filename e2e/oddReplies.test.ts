import type { Page } from '@playwright/test';

import { operations } from '../src/core/api/operations';
import { paths } from '../src/shell/links/appPaths';

import { enter, expect, test, type Market } from './app';

/** What can be read on the screen once all that it loads is there, its fields included. */
async function read(page: Page) {
  let text = '';
  await expect(async () => {
    const before = text;
    text = await page.locator('body').ariaSnapshot();
    expect(text).not.toContain('progressbar');
    // Long rows are drawn in several goes.
    expect(text).toBe(before);
  }).toPass();
  return text;
}

type Screens = Record<string, string>;

async function main(page: Page, market: Market, seen: Screens) {
  await enter(page);
  for (const [path, route] of Object.entries(paths)) {
    await market.link(`quellary://${path}/1`);
    await expect.poll(async () => (await market.screens()).at(-1)).toBe(route);
    seen[route] = await read(page);
  }
}

async function work(page: Page, market: Market, seen: Screens) {
  await enter(page);
  await page.getByRole('tab', { name: 'Open Jobs' }).click();
  await page.getByTestId('job').filter({ hasText: 'Climbing Hall' }).click();
  seen.JobDetails = await read(page);
  await market.link('quellary://sales');
  await page.getByRole('button', { name: 'Update Details' }).first().click();
  seen.SalesDetails = await read(page);
  await market.link('quellary://portfolio');
  await page.getByRole('button', { name: /^Mural/ }).click();
  await expect(page.getByRole('button', { name: 'Add to portfolio' }).first()).toBeVisible();
  seen.PortfolioDetails = await read(page);
  for (const id of [5001, 5004, 5005, 5006, 3103]) {
    await market.openOrder(id);
    await expect(page.getByRole('button', { name: `#${id}` })).toBeVisible();
    await expect(page.getByRole('article').first()).toBeVisible();
    seen[`order ${id}`] = await read(page);
    for (const tab of await page.getByRole('tab').all()) {
      const name = await tab.innerText();
      if (!(await tab.isVisible())) continue;
      await tab.click();
      seen[`${name} of order ${id}`] = await read(page);
    }
  }
}

async function forms(page: Page, market: Market, seen: Screens) {
  await enter(page, 'allrounder@quellary.test');
  await market.link('quellary://edit-profile');
  await expect(page.getByRole('button', { name: 'Additional Info' })).toBeVisible();
  const names = await page.getByRole('button').filter({ hasNotText: '%' }).allInnerTexts();
  for (const name of names.filter(Boolean)) {
    const entry = page.getByRole('button', { name, exact: true });
    await entry.click();
    await expect(entry).toBeHidden();
    seen[name] = await read(page);
    await page.goBack();
  }
}

for (const [what, visit] of Object.entries({ main, work, forms })) {
  test(`figures as texts and names as numbers show what they show otherwise: ${what}`, async ({
    browser,
    baseURL,
    market,
  }) => {
    test.setTimeout(300_000);
    const shown: Screens[] = [{}, {}];
    for (const [run, seen] of shown.entries()) {
      await market.reset({ now: '2026-06-20T10:00:00' });
      await market.patchRow('orders', 5001, { first_name: '7', project_name: '2024', seller_notes: '12' });
      await market.patchRow('orders', 5004, { job_budget: 0 });
      const [, job] = await market.rows('jobs');
      await market.patchRow('jobs', job.id, { budget: 0 });
      if (run) {
        await market.fault(
          Object.keys(operations).map((operation) => ({ operation, retyped: true, times: 1e9 })),
        );
      }
      const context = await browser.newContext({ baseURL });
      const page = await context.newPage();
      await visit(page, market, seen);
      await context.close();
    }
    expect(Object.keys(shown[1])).toEqual(Object.keys(shown[0]));
    for (const [screen, text] of Object.entries(shown[0])) expect.soft(shown[1][screen], screen).toBe(text);
  });
}
