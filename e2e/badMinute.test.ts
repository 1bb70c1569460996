import type { Page } from '@playwright/test';

import { operations } from '../src/core/api/operations';

import { enter, expect, test, type Market } from './app';

const ARTIST = 'muralist@quellary.test';

type Read = keyof typeof operations;

/** The lines on the screen once all that it loads is there. */
async function read(page: Page) {
  let text = '';
  await expect(async () => {
    const before = text;
    text = await page.locator('body').innerText();
    expect(await page.getByRole('progressbar').count()).toBe(0);
    expect(text).toBe(before);
  }).toPass({ intervals: [250] });
  return text.split('\n').map((line) => line.replaceAll('\u00a0', ' ').trim());
}

/** What stands there for an artist who starts the app for an order and looks at all that belongs to it. */
async function look(page: Page, market: Market, order: number) {
  // The payment service knows more of the payout account than their record.
  await market.patchSeller(ARTIST, { stripe_status: 'pending' });
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await market.openOrder(order);
  const title = page.getByRole('button', { name: `#${order}` });
  await expect(title).toBeVisible();
  const lines = await read(page);

  if (!lines.includes('Try again')) {
    await page.getByRole('button', { name: 'Meetings' }).click();
    await expect(page.getByRole('dialog')).toBeVisible();
    lines.push(...(await read(page)));
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toBeHidden();
    await title.click();
    await expect(page.getByText('Contact Info')).toBeVisible();
    lines.push(...(await read(page)));
    await page.goBack();
  }
  await page.getByRole('tab', { name: /^(Offer|Invoice)$/ }).click();
  return [...lines, ...(await read(page))];
}

async function refuse(page: Page, reads: Read[], message: string) {
  for (const name of reads) {
    const address = operations[name].path.replace(/\{\d\}/g, '[^/]+');
    await page.route(new RegExp(`/api/${address}$`), (route) =>
      route.fulfill({ json: { success: false, message } }),
    );
  }
}

/** They decide about the rest, and are refused one by one. */
const deciding = /^get(OrderDetails|Conversation|Offers|Invoice|Quote)/;

for (const message of ['Something went wrong', 'Could not load offers']) {
  test(`nobody is asked for, offered or sold what is there while the marketplace says “${message}”`, async ({
    page,
    market,
  }) => {
    test.setTimeout(300_000);
    // Closed to the artist but for what the client has paid, and with all that an order can have.
    await market.patchRow('orders', 5005, { membership_customer_type: 'high', order_status: 7, job_id: 703 });
    await market.patchRow('events', 671, { order_id: 5005 });
    await market.addRow('experiences', { order_id: 5005, uploaded_img: '' });
    await market.patchSeller(ARTIST, { credit_card: 1, credit_card_customer_id: 'cus_1' });
    await enter(page);

    const refused: Read[] = [];
    for (const order of [5005, 5017, 3101]) {
      const before = (await market.journal('request')).length;
      const known = await look(page, market, order);
      const asked = (await market.journal('request')).slice(before).map(({ operation }) => operation);
      const reads = [...new Set<Read>(asked)].filter((name) => !refused.includes(name));
      const alone = reads.filter((name) => deciding.test(name));
      const others = reads.filter((name) => !alone.includes(name));
      for (const group of [...alone.map((name) => [name]), others]) {
        await refuse(page, group, message);
        const news = (await look(page, market, order)).filter((line) => line && !known.includes(line));
        const invites = news.filter((line) => !/(could not be loaded|try again)\.?$/i.test(line));
        expect.soft(invites, `${order} without ${group}`).toEqual([]);
        await page.unrouteAll();
      }
      refused.push(...reads);
    }
  });
}
