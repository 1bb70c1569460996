import { enter, expect, test } from './app';

test('reviews come with what they add up to, and a list that fails says so', async ({ page, market }) => {
  await market.fault({ operation: 'getReviews', status: 400, body: { success: false } });
  await enter(page);
  await market.link('quellary://reviews');
  await expect(page.getByText('Your reviews could not be loaded.')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Average Rating', { exact: true })).toBeVisible();
  await expect(page.getByText(/^(Kofi M|Tom H|Ingrid .)$/)).toHaveText(['Kofi M', 'Tom H', /Ingrid/]);

  // A notice of a new one is tapped while the list is open.
  await market.addRow('reviews', { ...(await market.rows('reviews'))[0], id: 499, feedback: 'Brand new.' });
  await market.push({ type: 'review' });
  await expect(page.getByText('Brand new.')).toBeVisible();
  expect(await market.requests('getReviews')).toHaveLength(3);
  await page.getByText('#5008').click();
  await expect.poll(async () => (await market.screens()).at(-1)).toBe('OrderConversation');
});

test('a review becomes a picture to post, which is made once', async ({ page, market }) => {
  await enter(page);
  await market.link('quellary://reviews');
  await page.getByRole('button', { name: 'Share' }).first().click();
  const download = page.getByRole('button', { name: 'Download Now' });

  await market.fault({ operation: 'uploadReviewImage', body: { success: false } });
  await download.click();
  await expect(page.getByText('Some Error has occured. Please try again.')).toBeVisible();

  const opened = page.waitForEvent('popup');
  await download.click();
  const picture = (await opened).locator('img');
  await expect
    .poll(() => picture.evaluate(({ naturalWidth: width, naturalHeight: height }: any) => [width, height]))
    .toEqual([1080, 1080]);

  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Share' }).first().click();
  await download.click();
  await expect
    .poll(async () => (await market.events('Review Image Share')).map(({ properties }) => properties.action))
    .toEqual(['Pop Up View', 'Donwload Image Failed', 'Donwload Image', 'Pop Up View', 'Donwload Image']);
  expect(await market.requests('uploadReviewImage')).toHaveLength(2);
});
