import { enter, expect, holdBack, test, type Market } from './app';

const openedOutside = async (market: Market) =>
  (await market.journal('service')).filter(({ call }) => call === 'openUrl').map(({ url }) => url);

test("a project's details open over the order's files too, and lead to a map", async ({ page, market }) => {
  await market.patchRow('orders', 5001, { currency: 'EUR' });
  await enter(page);
  await market.openOrder(5001);
  await page.getByText('#5001').click();
  const details = page.getByRole('button', { name: 'Details', exact: true });
  const place = page.getByRole('button', { name: 'Melbourne, Victoria, Australia' });
  await details.click();
  await expect(page.getByText('EUR 3,500')).toBeVisible();
  await place.click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(place).toBeHidden();
  await details.click();
  await place.click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect
    .poll(() => openedOutside(market))
    .toEqual([expect.stringMatching(/\?q=Melbourne%2C%20Victoria%2C%20Australia$/)]);
});

test("a job's order isn't taken for an enquiry, unless its job is gone", async ({ page, market }) => {
  const details = page.getByRole('dialog', { name: 'Project Details' });
  const open = async () => {
    await market.openOrder(5015);
    await page.getByRole('button', { name: 'Project Details' }).click();
  };
  await enter(page);
  await market.fault({ operation: 'getJobsDetails', status: 503 });
  const { arrive } = await holdBack(page, 'get_job_details/**');
  await open();
  await expect(details.getByLabel('Loading')).toBeVisible();
  await expect(details).not.toContainText('Deadline:');
  await arrive();
  await expect(details).toContainText('The project could not be loaded.');
  await details.getByRole('button', { name: 'Try again' }).click();
  await expect(details).toContainText('Posted By');

  // What is known stays, whatever the server says later.
  const refusal = { operation: 'getJobsDetails', body: { success: false, message: 'No data found' } };
  await market.fault(refusal);
  await details.getByRole('button', { name: 'Close' }).click();
  await page.getByText('#5015').click();
  await expect(page.getByRole('button', { name: 'Details', exact: true })).toBeVisible();
  await page.goBack();
  await expect.poll(() => market.requests('getJobsDetails')).toHaveLength(3);
  await page.getByRole('button', { name: 'Project Details' }).click();
  await expect(details).toContainText('Posted By');

  for (const status of [200, 404]) {
    await page.reload();
    await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
    await market.fault({ ...refusal, status });
    await open();
    await expect(details).toContainText('Enquiry Id:');
  }
});

test('a description of more than three lines is cut until it is opened', async ({ page, market }) => {
  const about = 'Colour for the skate park, with the people who skate there. ';
  await market.patchRow('jobs', 703, { job_description: about.repeat(6) });
  await enter(page);
  await market.openOrder(5015);
  await page.getByRole('button', { name: 'Project Details' }).click();
  const text = page.getByText(about.trim()).last();
  const lines = async () => Math.round(((await text.boundingBox())?.height ?? 0) / 20);
  await page.getByRole('button', { name: 'Read More' }).click();
  expect(await lines()).toBeGreaterThan(3);
  await page.getByRole('button', { name: 'Read Less' }).click();
  expect(await lines()).toBe(3);
});

test("a parcel's steps lead to its history and to the carrier's own page", async ({ page, market }) => {
  await enter(page);
  await market.openOrder(5017);
  await page.getByRole('button', { name: 'Track Product' }).click();
  await expect(page.getByText('Out for Delivery')).toBeVisible();
  await page.getByRole('button', { name: 'View More Details' }).click();
  await expect(page.getByText('At destination sort facility')).toBeVisible();
  await page.getByRole('button', { name: 'View on FedEx' }).click();
  await expect(page.frameLocator('iframe').getByText('This is parcel 794600000017.')).toBeVisible();
  await expect(page.getByText('Tracking History')).toBeHidden();
  const events = await market.events('Shipment Information');
  expect(events.map(({ properties }) => properties.action)).toEqual([
    'View',
    'View More Details',
    'View on FedEx Website',
  ]);
});
