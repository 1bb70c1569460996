import { enter, expect, test } from './app';

test('the map moves and zooms, and a job on it tells about itself and opens', async ({ page, market }) => {
  await enter(page);
  await page.getByRole('tab', { name: 'Open Jobs' }).click();
  await page.getByRole('button', { name: 'Show map' }).click();
  const map = page.getByLabel('Map', { exact: true });
  const marker = page.getByRole('button', { name: 'Climbing hall' });
  const callout = page.getByText('Job Id: 701');
  const places = async () => (await marker.boundingBox())!;

  const before = await places();
  const { x, y, width, height } = (await map.boundingBox())!;
  const edge = x + width - 10;
  await page.mouse.move(before.x + 30, before.y + 30);
  await page.mouse.down();
  await page.mouse.move(before.x + 130, before.y - 20, { steps: 5 });
  await page.mouse.up();
  await expect(callout).toHaveCount(0);
  const moved = await places();
  expect([moved.x - before.x, moved.y - before.y].map(Math.round)).toEqual([100, -50]);

  await marker.click();
  await expect(callout).toBeVisible();
  await page.mouse.move(edge, y + height / 2);
  await page.mouse.wheel(0, 300);
  // Half as far from where the wheel was turned.
  await expect
    .poll(async () => Math.round(edge - (await places()).x - 30))
    .toBe(Math.round((edge - moved.x - 30) / 2));
  await map.click({ position: { x: 5, y: height - 5 } });
  await expect(callout).toHaveCount(0);

  await marker.click();
  await callout.click();
  await expect.poll(async () => (await market.screens()).at(-1)).toBe('JobDetails');
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'View Job' }).click();
  await expect(page.getByText('Job Id :  #701')).toBeVisible();
  const actions = (await market.events('Map View Job')).map(({ properties }) => properties.action);
  expect(actions).toEqual(['View Job Popover', 'View Job Popover', 'View Job Details']);
  expect(await market.events('Job Details')).toHaveLength(2);
});

test('without a position of their own, an artist sees the first job that has one', async ({
  page,
  market,
}) => {
  await market.patchSeller('muralist@quellary.test', { lat: null, lng: null });
  await market.patchRow('jobs', 701, { lat: null });
  await enter(page);
  await page.getByRole('tab', { name: 'Open Jobs' }).click();
  await page.getByRole('button', { name: 'Show map' }).click();
  await page.getByRole('button', { name: 'Playground fence' }).click();
  await expect(page.getByText('Job Id: 702')).toBeVisible();
  await expect(page.getByRole('button', { name: "I'm Here!" })).toHaveCount(0);
});
