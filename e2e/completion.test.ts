import type { Page } from '@playwright/test';

import { picture } from '../sandbox/files/pictures';

import {
  comeBack,
  delayArrival,
  enter,
  expect,
  holdBack,
  leaveByBack,
  signIn,
  test,
  type Market,
} from './app';
import { addItem } from './offerForm';

const HALL = 5006;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

async function openPanel(page: Page, market: Market, order = HALL) {
  await market.openOrder(order);
  await expect(page.getByRole('button', { name: `#${order}` })).toBeVisible();
  await page.getByRole('tab', { name: 'Offer' }).click();
}

async function addFiles(page: Page, ...names: string[]) {
  await page.getByRole('button', { name: 'Click to add file' }).last().click();
  const choosing = page.waitForEvent('filechooser');
  await button(page, 'Attach Photos/Document').click();
  const files = names.map((name) => ({ name, mimeType: 'image/png', buffer: picture(name) }));
  await (await choosing).setFiles(files);
  for (const name of names) await expect(button(page, `Remove ${name}`)).toBeVisible();
}

/** As far as the report that only has to be sent. */
async function writeReport(page: Page) {
  await button(page, 'Completed').click();
  await button(page, 'Yes').click();
  await button(page, 'Submit').click();
  await expect(page.getByText('Rating & Attachment are mandatory')).toBeVisible();
  await page.getByRole('radio', { name: '4 stars' }).click();
  await addFiles(page, 'hall.png', 'plan.txt');
}

const sent = async (market: Market, order = HALL) => ({
  reports: (await market.rows('experiences')).filter(({ order_id }) => order_id === order).length,
  notices: (await market.requests('completeOrder')).length,
});

test('a job is completed once, whichever answer is lost, and earns what it brings', async ({
  page,
  market,
}) => {
  await enter(page);
  await openPanel(page, market);
  await writeReport(page);
  await market.fault({ operation: 'sellerExperienceRequest', drop: 'answer' });
  await market.fault({ operation: 'updateOrderStatus', status: 400, body: { success: false } });
  await button(page, 'Submit').dblclick();
  await expect(page.getByText('Some Error has occured. Please try again')).toBeVisible();
  expect(await sent(market)).toEqual({ reports: 1, notices: 0 });

  // There is nothing left to write, also for whoever opens it anew.
  await expect(page.getByText('Your report has been saved.')).toBeVisible();
  await button(page, 'No').click();
  await button(page, 'Completed').click();
  await expect(page.getByText('Your report has been saved.')).toBeVisible();
  await button(page, 'Yes').click();
  await expect(page.getByText('This project is officially complete.')).toBeVisible();
  await expect.poll(() => sent(market)).toEqual({ reports: 1, notices: 1 });
  const [{ properties }] = await market.events('Order');
  expect(properties).toMatchObject({ invoice_id: '7', seller_role: '2', subscriptionRole: '4' });

  await button(page, 'Done').click();
  await expect(page.getByText("you've earned the Gold Membership")).toBeVisible();
  await button(page, 'Explore Benefits').click();
  await expect(page.getByText('You are currently in Gold membership')).toBeVisible();
  await page.goBack();
  await button(page, 'Add to Portfolio').click();
  await expect(page.getByText('Please select a portfolio to upload')).toBeVisible();
  await page.getByRole('checkbox', { name: 'hall.png' }).click();
  await button(page, 'Add to Portfolio').click();
  await expect.poll(async () => (await market.screens()).at(-1)).toBe('PortfolioDetails');
});

test('a report is stored, once, also when the client has completed the job meanwhile', async ({
  page,
  market,
}) => {
  await enter(page);
  await openPanel(page, market);
  await writeReport(page);
  await market.patchRow('orders', HALL, { order_status: 6 });
  await openPanel(page, market, 5005);
  await writeReport(page);
  await market.patchRow('orders', 5005, { order_status: 6 });
  await button(page, 'Submit').click();
  await expect(page.getByText('This project is officially complete.')).toBeVisible();
  await button(page, 'Done').click();
  await button(page, 'Not Now').click();
  await expect(page.getByRole('button', { name: 'hall.png' })).toBeVisible();

  await openPanel(page, market);
  await button(page, 'Finish Your Report').click();
  await expect(page.getByRole('radio', { name: '4 stars' })).toBeChecked();
  await market.fault({ operation: 'sellerExperienceRequest', drop: 'answer' });
  await market.fault({ operation: 'getReviewByOrder', delayMs: 1 });
  await market.fault({ operation: 'getReviewByOrder', drop: true, times: 2 });
  await button(page, 'Submit').click();
  await expect(page.getByText('Some Error has occured. Please try again')).toBeVisible();
  await button(page, 'Submit').click();
  await expect(page.getByText('Your report has been saved.')).toBeVisible();
  await button(page, 'Done').click();
  await expect(page.getByRole('button', { name: 'hall.png' })).toBeVisible();
  for (const order of [HALL, 5005]) expect(await sent(market, order)).toEqual({ reports: 1, notices: 0 });
  expect(await market.requests('updateOrderStatus')).toEqual([]);
});

test('a report that was begun before the client completed the job can be finished until it is given up', async ({
  page,
  market,
}) => {
  await enter(page);
  await openPanel(page, market);
  await button(page, 'Completed').click();
  await button(page, 'Yes').click();
  await page.getByRole('radio', { name: '4 stars' }).click();
  await market.patchRow('orders', HALL, { order_status: 6 });
  await openPanel(page, market, 5005);
  await openPanel(page, market);
  await button(page, 'Finish Your Report').click();
  await expect(page.getByRole('dialog', { name: 'Finish Your Report' })).toBeVisible();
  await expect(page.getByRole('radio', { name: '4 stars' })).toBeChecked();
  await leaveByBack(page);
  await button(page, 'Finish Your Report').click();
  await button(page, 'Cancel').click();
  await expect(page.getByText('Review is Pending')).toBeVisible();
  await expect(button(page, 'Finish Your Report')).toBeHidden();
});

test('a job counts as completed although nobody heard the server say so', async ({ page, market }) => {
  await enter(page);
  await openPanel(page, market, 5005);
  await writeReport(page);
  await market.fault({ operation: 'updateOrderStatus', drop: 'answer' });
  await button(page, 'Submit').click();
  await expect(page.getByText('This project is officially complete.')).toBeVisible();
  await button(page, 'Done').click();
  await button(page, 'Not Now').click();
  await expect(page.getByText('Review is Pending')).toBeVisible();
  await expect(page.getByRole('button', { name: 'hall.png' })).toBeVisible();
  await expect.poll(() => sent(market, 5005)).toEqual({ reports: 1, notices: 1 });
});

test('a job is completed also before its offers have come, and its client told of what is left by then', async ({
  page,
  market,
}) => {
  const offers = /get_offers_list/;
  await enter(page);
  await page.route(offers, (route) => route.abort());
  await openPanel(page, market);
  await button(page, 'Completed').click();
  await button(page, 'No').click();
  await page.unroute(offers);

  // There, a draft stands beside the offer that its client has.
  const order = 5004;
  await market.fault({ operation: 'getOffersListV3', delayMs: 1500, times: 2 });
  await openPanel(page, market, order);
  await button(page, 'Completed').click();
  await expect(page.getByText(/^AUD .* for offer/)).toHaveText('AUD 6,732.00 for offer 5004-1');
  await expect(page.getByText('Please delete first what was only an alternative.')).toBeHidden();
  await button(page, 'No').click();
  await writeReport(page);
  await market.client(order, 'transfer');
  await button(page, 'Submit').click();
  await expect(page.getByText('This project is officially complete.')).toBeVisible();
  await expect.poll(async () => (await sent(market)).notices).toBe(1);
  const [{ body }] = await market.requests('completeOrder');
  expect(body.invoice_list_pending_balance).toEqual([
    expect.objectContaining({ invoice_count: 1, pending_balance: '4712.40' }),
  ]);
});

test('a report that was on its way when the app was ended is stored once', async ({ page, market }) => {
  await enter(page);
  await openPanel(page, market);
  await writeReport(page);
  await market.fault({ operation: 'sellerExperienceRequest', delayMs: 1500 });
  await button(page, 'Submit').click();
  await expect.poll(() => market.requests('sellerExperienceRequest')).toHaveLength(1);
  await comeBack(page);
  await page.reload();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await expect.poll(() => sent(market)).toEqual({ reports: 1, notices: 0 });
  // As if the server were still at it when the seller writes on.
  const none = { success: true, result: { sellerReviews: [], buyerReviews: [] } };
  await market.fault({ operation: 'getReviewByOrder', body: none, times: 2 });
  await openPanel(page, market);
  await button(page, 'Completed').click();
  await button(page, 'Yes').click();
  await expect(page.getByRole('radio', { name: '4 stars' })).toBeChecked();
  await button(page, 'Submit').click();
  await expect(page.getByText('This project is officially complete.')).toBeVisible();
  await expect.poll(() => sent(market)).toEqual({ reports: 1, notices: 1 });
});

test('a client is told of a completed job, however late the app hears of it', async ({ page, market }) => {
  await enter(page);
  await openPanel(page, market);
  await writeReport(page);
  await market.fault({ operation: 'updateOrderStatus', drop: 'answer' });
  await market.fault({ operation: 'getOrderDetails', delayMs: 1 });
  await market.fault({ operation: 'getOrderDetails', drop: true });
  await button(page, 'Submit').click();
  await expect(page.getByText('Some Error has occured. Please try again')).toBeVisible();
  expect(await sent(market)).toEqual({ reports: 1, notices: 0 });

  await button(page, 'No').click();
  await comeBack(page);
  await expect(page.getByText('Review is Pending')).toBeVisible();
  await expect.poll(() => sent(market)).toEqual({ reports: 1, notices: 1 });
});

test('a client is told once also when the session was over just then', async ({ page, market }) => {
  const mails = async () => (await market.requests('completeOrder')).map(({ status }) => status);
  await enter(page);
  await openPanel(page, market);
  await writeReport(page);
  await market.fault({ operation: 'completeOrder', status: 401 });
  await button(page, 'Submit').click();
  await expect(page.getByText('Get Started')).toBeVisible();
  await expect(page.getByRole('alert')).toContainText('once you have signed in again and opened order 5006');
  await signIn(page);
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await openPanel(page, market);
  await expect.poll(mails).toEqual([401, 200]);
  await openPanel(page, market, 5005);
  await openPanel(page, market);
  await expect(page.getByText('Review is Pending')).toBeVisible();
  expect(await mails()).toEqual([401, 200]);
});

test('whoever is signed out while the client is being told learns that they may not know', async ({
  page,
  market,
}) => {
  await enter(page);
  await openPanel(page, market);
  await writeReport(page);
  const { isSent, arrive } = await holdBack(page, 'complete_seller_status');
  await button(page, 'Submit').click();
  await isSent;
  await market.fault({ operation: 'getSellerDetails', status: 401 });
  await comeBack(page);
  await expect(page.getByText('Get Started')).toBeVisible();
  await arrive();
  await signIn(page);
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await openPanel(page, market);
  await expect(page.getByRole('alert')).toContainText('your client may not have been told');
  expect(await sent(market)).toEqual({ reports: 1, notices: 1 });
});

test('a client isn’t told an older sum of a job that counts as completed late', async ({ page, market }) => {
  const waits = page.getByText(
    /^Your client will be told that the job is complete once your changes to offer/,
  );
  await enter(page);
  await openPanel(page, market, 5004);
  await writeReport(page);
  const { isSent, arrive } = await holdBack(page, 'update_order_status/*/7', true);
  await button(page, 'Submit').click();
  await isSent;
  await button(page, 'No').click();
  await page.getByRole('button', { name: 'More' }).first().click();
  await button(page, 'Edit Offer').click();
  await addItem(page, 'Lids', '1000');
  await arrive();
  await button(page, 'Back').click();
  await expect(waits).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await openPanel(page, market, 5004);
  await expect(waits).toBeVisible();
  expect(await sent(market, 5004)).toEqual({ reports: 1, notices: 0 });

  await page.getByRole('button', { name: 'More' }).first().click();
  await button(page, 'Edit Offer').click();
  await button(page, 'Save & Submit').click();
  await button(page, 'Yes').click();
  await button(page, 'Okay').click();
  await button(page, 'Done').click();
  await expect.poll(() => sent(market, 5004)).toEqual({ reports: 1, notices: 1 });
  const [{ body }] = await market.requests('completeOrder');
  expect(body.invoice_list_pending_balance).toMatchObject([{ invoice_count: 1, pending_balance: '7752.00' }]);
});

test('the client of a sold artwork is told, too, when its sale is looked at before its order', async ({
  page,
  market,
}) => {
  const order = 5021;
  await enter(page);
  await openPanel(page, market, order);
  await writeReport(page);
  await market.fault({ operation: 'updateOrderStatus', delayMs: 1500 });
  await button(page, 'Submit').click();
  await expect.poll(() => market.requests('updateOrderStatus')).toHaveLength(1);
  await page.reload();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await market.link('quellary://sales');
  const answered = page.waitForResponse(/get_order_details/);
  await page.getByRole('button', { name: 'Update Details' }).nth(2).click();
  await answered;
  // Long enough to find what would still come.
  await page.waitForTimeout(500);
  await openPanel(page, market, order);
  await expect.poll(() => sent(market, order)).toEqual({ reports: 1, notices: 1 });
});

test('a client isn’t told of a job that somebody else completes after a try that never arrived', async ({
  page,
  market,
}) => {
  test.slow();
  await page.clock.install();
  await enter(page);
  // The marketplace has a status of its own. Of the seller's, only time tells whose doing it is.
  for (const [order, status] of [
    [5005, 6],
    [HALL, 7],
  ]) {
    await openPanel(page, market, order);
    await writeReport(page);
    await market.fault({ operation: 'updateOrderStatus', drop: true });
    await button(page, 'Submit').click();
    await expect(page.getByText('Your report has been saved.')).toBeVisible();
    const asked = async () => (await market.requests('getOrderDetails')).length;
    const before = await asked();
    await button(page, 'No').click();
    await expect.poll(asked).toBeGreaterThan(before);
    if (status === 7) {
      await page.clock.fastForward('00:25');
      await expect.poll(asked).toBeGreaterThan(before + 1);
    }
    await market.patchRow('orders', order, { order_status: status });
    await comeBack(page);
    await expect(page.getByText('Review is Pending')).toBeVisible();
    expect(await sent(market, order)).toEqual({ reports: 1, notices: 0 });
  }
});

test('files are added to a report behind those that the server has, each once', async ({ page, market }) => {
  await enter(page);
  await openPanel(page, market, 5009);
  const report = async () => (await market.rows('experiences')).find(({ order_id }) => order_id === 5009)!;
  const before: string = (await report()).uploaded_img;
  for (const name of ['one.txt', 'two.txt']) {
    await button(page, 'Add files').click();
    await addFiles(page, name);
    await button(page, 'Submit').click();
    await expect(page.getByText('Upload Attachments to Experience')).toBeHidden();
  }
  await button(page, 'Add files').click();
  await addFiles(page, 'three.txt');
  await market.push({ order_id: 5003 });
  await expect(page.getByRole('button', { name: '#5003' })).toBeVisible();
  await market.push({ order_id: 5009 });
  await expect(page.getByRole('button', { name: '#5009' })).toBeVisible();
  await page.getByRole('tab', { name: 'Offer' }).click();
  await button(page, 'Add files').click();
  await delayArrival(page, 'update_seller_experience/*', 2000);
  await button(page, 'Submit').click();
  await expect(page.getByText('Some error has occurred, please try again')).toBeVisible();
  await expect.poll(async () => (await report()).uploaded_img).toContain('three.txt');
  await button(page, 'Submit').click();
  await expect(page.getByText('Upload Attachments to Experience')).toBeHidden();
  const added = ['one', 'two', 'three'].map((name) => `,[^,]*${name}.txt`).join('');
  expect((await report()).uploaded_img).toMatch(new RegExp(`^${before}${added}$`));
});

test('each file that is picked comes into view, however small the phone', async ({ page, market }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await enter(page);
  await openPanel(page, market, 5009);
  await button(page, 'Add files').click();
  for (const name of ['one.txt', 'two.txt']) {
    await addFiles(page, name);
    await expect(page.getByText(name)).toBeInViewport({ ratio: 1 });
  }
});

test('whoever gets no answer to a request for a review is told that it may have gone out', async ({
  page,
  market,
}) => {
  await market.patchRow('orders', 5007, { order_status: 7 });
  await enter(page);
  await openPanel(page, market, 5007);
  await button(page, 'Ask for Review').click();
  await market.fault({ operation: 'sellerReviewRequest', drop: 'answer' });
  await button(page, 'Yes').click();
  await expect(page.getByRole('alert')).toContainText('Amelie may have been asked already');
  const order = (await market.rows('orders')).find(({ order_id }) => order_id === 5007)!;
  expect(await market.requests('sellerReviewRequest')).toMatchObject([
    { body: { order_id: 5007, user_id: order.user_id, seller_id: 101 } },
  ]);
});

test('a picture of a job reaches the portfolio also when it couldn’t be cropped at first', async ({
  page,
  market,
}) => {
  await enter(page);
  await openPanel(page, market, 5009);
  await button(page, 'Add files').click();
  await addFiles(page, 'wall.png');
  await button(page, 'Submit').click();
  await page.getByRole('checkbox', { name: 'wall.png' }).click();
  const isFetched = (url: URL) => url.pathname.endsWith('wall.png');
  await page.route(isFetched, (route) =>
    route.request().resourceType() === 'fetch' ? route.abort() : route.continue(),
  );
  await button(page, 'Add to Portfolio').click();
  await expect(page.getByRole('alert')).toContainText('Some error has occurred, please try again');
  await page.unroute(isFetched);
  await page.getByLabel('Title').fill('The wall');
  await page.getByLabel('Description').fill('As it is now');
  await page.getByRole('button', { name: /^Tags/ }).click();
  await page.getByText('Botanical', { exact: true }).click();
  await button(page, 'Done').click();
  await button(page, 'Save').click();
  await expect(button(page, 'Main image').locator('img')).toHaveAttribute('src', /^blob:/);
  await button(page, 'Save').click();
  await expect(page.getByRole('alert')).toContainText('Your artwork was added successfully');
});
