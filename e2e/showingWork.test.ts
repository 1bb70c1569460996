import type { Page } from '@playwright/test';

import { delayArrival, enter, expect, signIn, test, type Market } from './app';

async function openCategory(page: Page, market: Market, email: string, category: string) {
  await enter(page, email);
  await market.link('quellary://portfolio');
  await page.getByRole('button', { name: category }).click();
}

async function pick(page: Page, market: Market, titles: string[]) {
  const files = await Promise.all(
    titles.map(async (title) => ({
      name: `${title}.PNG`,
      mimeType: 'image/png',
      buffer: Buffer.from(await (await fetch(`${market.url}/files/art/${title}.png`)).arrayBuffer()),
    })),
  );
  await page.getByRole('button', { name: 'Add images' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Pick From Gallery' }).click();
  await (await chooser).setFiles(files);
}

const titles = async (market: Market) =>
  (await market.rows('artworks'))
    .filter(({ category_id }) => category_id === 47)
    .map(({ image_title }) => image_title)
    .filter((title: string) => title.includes('Photography - '))
    .sort();

test('photographs on a breaking line are stored once each, and none is lost', async ({ page, market }) => {
  await openCategory(page, market, 'photographer@quellary.test', 'Photographer');
  await page.getByRole('button', { name: 'Add to portfolio' }).first().click();
  await page.getByRole('button', { name: 'Need More Images: Portrait' }).click();
  await market.fault({ operation: 'addPortfolioImage', drop: 'answer' });
  await market.fault({ operation: 'addPortfolioImage', drop: true });
  await pick(page, market, ['Potter', 'Brothers', 'Confetti']);

  const again = page.getByRole('button', { name: 'Try again' });
  await expect(again).toHaveCount(1);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('Some images were not uploaded.')).toBeVisible();
  await again.click();
  await expect(again).toHaveCount(0);
  await expect(page.getByRole('button', { name: /^Remove / })).toHaveCount(3);
  await market.fault({ operation: 'getPortfolioImages', drop: true });
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('Photography Images Added Successfully')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Upload Images: Portrait' })).toBeVisible();
  expect(await titles(market)).toEqual(
    [10, 8, 9].map((number) => `Theo, Portrait , Photography - ${number}`),
  );
});

test('what is still on its way when the seller leaves shows as soon as it is stored', async ({
  page,
  market,
}) => {
  await openCategory(page, market, 'photographer@quellary.test', 'Photographer');
  await page.getByRole('button', { name: 'Add to portfolio' }).first().click();
  await page.getByRole('button', { name: 'Need More Images: Headshot' }).click();
  await market.fault({ operation: 'addPortfolioImage', delayMs: 2000 });
  await pick(page, market, ['Potter']);
  await expect(page.getByText('Processing...')).toBeVisible();
  await page.getByRole('dialog', { name: 'Add Photograph' }).getByRole('button', { name: 'Back' }).click();
  await page.getByRole('radio', { name: 'Portrait' }).click();
  await expect(
    page.getByRole('button', { name: 'Theo, Portrait , Headshot, Photography - 8' }),
  ).toBeAttached();
});

test('a photograph that never arrived isn’t taken for one that was on its way before', async ({
  page,
  market,
}) => {
  await openCategory(page, market, 'photographer@quellary.test', 'Photographer');
  await market.fault({ operation: 'addPortfolioImage', delayMs: 3000 });
  await market.fault({ operation: 'addPortfolioImage', drop: true });
  for (const title of ['Potter', 'Brothers']) {
    await page.getByRole('button', { name: 'Add to portfolio' }).first().click();
    await page.getByRole('button', { name: 'Need More Images: Headshot' }).click();
    await pick(page, market, [title]);
    if (title === 'Brothers') break;
    await expect(page.getByText('Processing...')).toBeVisible();
    await page.getByRole('dialog', { name: 'Add Photograph' }).getByRole('button', { name: 'Back' }).click();
  }
  await expect(page.getByText('Not uploaded')).toBeVisible();
  await expect.poll(() => titles(market)).toEqual(['Theo, Portrait , Headshot, Photography - 8']);
  await page.getByRole('button', { name: /^Remove / }).click();
  await expect(page.getByText('Not uploaded')).toBeHidden();
  expect(await titles(market)).toHaveLength(1);
});

test('whoever comes back after the end of the app, or has left, reads which photographs didn’t arrive', async ({
  page,
  market,
}) => {
  const add = async (names: string[]) => {
    await page.getByRole('button', { name: 'Add to portfolio' }).first().click();
    await page.getByRole('button', { name: 'Need More Images: Headshot' }).click();
    await pick(page, market, names);
  };
  await openCategory(page, market, 'photographer@quellary.test', 'Photographer');
  const path = '**/add_portfolio_images';
  let sent = 0;
  await page.route(path, (route) => {
    sent += 1;
    if (sent === 1) void route.fallback();
  });
  await add(['Potter', 'Brothers', 'Confetti']);
  await expect.poll(() => sent).toBe(3);
  // They go out in the order in which they were picked: clients see the first ones.
  await expect.poll(() => titles(market)).toEqual(['Theo, Portrait , Headshot, Photography - 8']);
  await expect(page.getByRole('button', { name: /^Remove / })).toHaveCount(1);
  await page.reload();
  await page.unroute(path);
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await market.link('quellary://portfolio');
  await page.getByRole('button', { name: 'Photographer' }).click();
  await expect(page.getByRole('alert')).toContainText('2 photographs were not uploaded.');

  await market.fault({ operation: 'addPortfolioImage', delayMs: 4000, status: 400 });
  await add(['Potter']);
  await expect(page.getByText('Processing...')).toBeVisible();
  await page.getByRole('dialog', { name: 'Add Photograph' }).getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('alert')).toContainText('Headshot, Photography - 11: Some error has occured');
});

test('photographs that the server refuses after the end of a session lead to the sign-in, and are asked for then', async ({
  page,
  market,
}) => {
  const artist = 'photographer@quellary.test';
  await openCategory(page, market, artist, 'Photographer');
  await page.getByRole('button', { name: 'Add to portfolio' }).first().click();
  await page.getByRole('button', { name: 'Need More Images: Headshot' }).click();
  const body = { success: false, message: 'Please sign in again' };
  await market.fault({ operation: 'addPortfolioImage', status: 401, body, times: 3 });
  await pick(page, market, ['Potter', 'Brothers', 'Confetti']);
  await expect(page.getByText('Get Started')).toBeVisible();
  expect(await market.notices()).toEqual([]);
  await signIn(page, artist);
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await market.link('quellary://portfolio');
  await page.getByRole('button', { name: 'Photographer' }).click();
  await expect(page.getByRole('alert')).toContainText('3 photographs were not uploaded.');
});

test('the last artwork of its kind takes no other off the screen when it is deleted', async ({
  page,
  market,
}) => {
  const chip = (name: string) => page.getByRole('radio', { name, exact: true });
  const remove = async (title: string) => {
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await page.getByRole('button', { name: 'Delete artwork' }).click();
    await page.getByRole('button', { name: 'Yes', exact: true }).click();
  };
  // One wedding tells its kind, another one doesn't, and the others belong to no speciality.
  await market.patchRow('artworks', 2012, { tag_id: '' });
  for (const id of [2013, 2014, 2015, 2016, 2017]) {
    await market.patchRow('artworks', id, { sub_category_id: 0, tag_id: '' });
  }
  await openCategory(page, market, 'photographer@quellary.test', 'Photographer');
  await chip('Wedding').click();
  await chip('Ceremony').click();
  await remove('Vows by the River');
  await remove('First Dance');
  await expect(page.getByText('No Items in Portfolio')).toBeVisible();
  await chip('All').click();
  await expect(page.getByRole('heading', { name: 'Rain on the Veil' })).toBeVisible();
});

/** Takes hold of the artwork in one place and drops it in another. */
async function drag(page: Page, from: RegExp, to: RegExp) {
  const start = (await page.getByLabel(from).boundingBox())!;
  const end = (await page.getByLabel(to).boundingBox())!;
  await page.mouse.move(start.x + 60, start.y + 60);
  await page.mouse.down();
  await page.waitForTimeout(400);
  await page.mouse.move(end.x + 60, end.y + 60, { steps: 10 });
  // No hand lets go in the very moment in which it arrives.
  await page.waitForTimeout(400);
  await page.mouse.up();
}

test('a dragged artwork keeps its place, also for whoever goes back at once', async ({ page, market }) => {
  await openCategory(page, market, 'muralist@quellary.test', 'Mural / Graffiti');
  await page.getByRole('button', { name: 'Sort artworks' }).click();
  // The page has to stand still before anybody can take hold of something on it.
  await page.getByLabel('3: Station Underpass').waitFor();
  await page.waitForTimeout(800);
  // An older order arrives late.
  await delayArrival(page, 'update_order', 4000);
  await drag(page, /^2: /, /^1: /);
  await expect(page.getByText('Image sequence could not be updated')).toBeVisible();
  await drag(page, /^3: /, /^1: /);
  await expect(page.getByLabel('1: Station Underpass')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'Station Underpass' })).toBeVisible({ timeout: 15_000 });
  const orders = (await market.requests('updatePortfolioOrder')).map(({ body }) =>
    body.image_list.map(({ id }: { id: number }) => id),
  );
  expect(orders).toEqual([
    [2002, 2001, 2003, 2004, 2005],
    [2003, 2002, 2001, 2004, 2005],
  ]);
});
