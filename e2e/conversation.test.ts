import type { Page } from '@playwright/test';

import { comeBack, enter, expect, test } from './app';

const box = (page: Page) => page.getByLabel('Message', { exact: true });
const send = (page: Page) => page.getByRole('button', { name: 'Send', exact: true });

/** The numbers of the long conversation's messages that stand on the screen, from top to bottom. */
const numbersShown = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('div')]
      .filter((element) => !element.querySelector('div') && /\(\d+\)$/.test(element.textContent ?? ''))
      .map((element) => ({ top: element.getBoundingClientRect().top, text: element.textContent! }))
      .filter(({ top }) => top > 64 && top < 780)
      .sort((a, b) => a.top - b.top)
      .map(({ text }) => Number(/\((\d+)\)$/.exec(text)![1])),
  );

test('a long conversation opens at its newest message and is read back without a gap', async ({
  page,
  market,
}) => {
  await enter(page, 'busy@quellary.test');
  await market.openOrder(10000);
  await expect(page.getByText('(3000)')).toBeInViewport();

  const seen = new Set<number>();
  await page.mouse.move(195, 420);
  for (let step = 0; step < 120; step++) {
    const shown = await numbersShown(page);
    expect(shown).toEqual([...shown].sort((a, b) => a - b));
    shown.forEach((number) => seen.add(number));
    await page.mouse.wheel(0, -300);
    await page.waitForTimeout(30);
  }
  const oldest = Math.min(...seen);
  expect(oldest).toBeLessThan(2800);
  expect(seen.size).toBe(3000 - oldest + 1);
});

/** Tells the page that a keyboard takes up so much of it. */
const showKeyboard = (page: Page, height: number) =>
  page.evaluate((its) => {
    const free = window.innerHeight - its;
    Object.defineProperty(window.visualViewport, 'height', { configurable: true, get: () => free });
    window.visualViewport!.dispatchEvent(new Event('resize'));
  }, height);

test('the keyboard brings the newest message into view, and takes nobody’s place when it goes', async ({
  page,
  market,
}) => {
  await enter(page, 'busy@quellary.test');
  await market.openOrder(10000);
  const newest = page.getByText('Noted', { exact: true });
  await box(page).fill('Noted');
  await send(page).click();
  await expect(newest).toBeInViewport();

  const readBack = async () => {
    await page.mouse.move(195, 420);
    await page.mouse.wheel(0, -1500);
    await expect(newest).not.toBeInViewport();
  };
  await readBack();
  await showKeyboard(page, 300);
  await expect(newest).toBeInViewport();
  await readBack();
  const place = await numbersShown(page);
  await showKeyboard(page, 0);
  await expect(page.getByText('Project Details')).toBeVisible();
  expect(await numbersShown(page)).toEqual(place);
});

test('a message goes out once on a slow line, and what is typed meanwhile stays', async ({
  page,
  market,
}) => {
  await enter(page);
  await market.openOrder(5004);
  await box(page).fill('The primer is dry.');
  await market.fault({ operation: 'sendMessageV2', delayMs: 1200 });
  await market.fault({ operation: 'getConversationByOrderV2', times: 9, drop: true });
  await send(page).click();
  await send(page).click({ force: true });
  await box(page).press('End');
  await box(page).pressSequentially(' Shall we start?');
  // Shown although the conversation itself can't be loaded now.
  await expect(page.getByText('The primer is dry.', { exact: true })).toBeInViewport();
  await expect(box(page)).toHaveValue(' Shall we start?');
  expect(await market.requests('sendMessageV2')).toHaveLength(1);
});

test('a message that is still going out when its order is left stands in it afterwards', async ({
  page,
  market,
}) => {
  await enter(page);
  await market.openOrder(5004);
  let deliver = () => {};
  const held = new Promise<void>((done) => (deliver = done));
  await page.route('**/v2/create_message', async (route) => {
    await held;
    await route.continue();
  });
  await box(page).fill('Back in a minute.');
  await send(page).click();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(box(page)).toBeHidden();
  await market.openOrder(5004);
  await expect(box(page)).toHaveValue('Back in a minute.');
  deliver();
  await expect(box(page)).toHaveValue('');
  await expect(page.getByText('Back in a minute.')).toBeInViewport();
  expect(await market.requests('sendMessageV2')).toHaveLength(1);
});

test('a message that fails stays; one whose reply was lost is not offered again', async ({
  page,
  market,
}) => {
  await enter(page);
  await market.openOrder(5004);
  await box(page).fill('One more question.');
  await market.fault({ operation: 'sendMessageV2', body: { success: false, message: 'Not today' } });
  await send(page).click();
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(box(page)).toHaveValue('One more question.');

  await page.route('**/v2/create_message', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await send(page).click();
  await expect(box(page)).toHaveValue('');
  await expect(page.getByText('One more question.')).toHaveCount(1);
});

test('whoever is with another client by now reads which message a notice is about', async ({
  page,
  market,
}) => {
  await enter(page);
  await market.openOrder(5004);
  await box(page).fill('Hello George');
  await market.fault({ operation: 'sendMessageV2', delayMs: 1500, drop: true });
  await send(page).click();
  await market.push({ type: 'job_live_notification', job_id: '712' });
  await expect(page.getByRole('alert')).toHaveText(/^Message to George P: Some error has occurred/);

  await page.getByPlaceholder('Reach out to the client here').fill('Thirty steps? With pleasure.');
  await market.fault({ operation: 'jobListSendMessage', delayMs: 1500 });
  await send(page).last().click();
  await market.push({ type: 'job_live_notification', job_id: '716' });
  await expect(page.getByRole('alert')).toHaveText(/^Answer to Surf club stairs: Your message has been sent/);
});

test('contact details hold a message back; a number and a meeting go out after a warning', async ({
  page,
  market,
}) => {
  await enter(page);
  await market.openOrder(5003);
  await box(page).fill('See janesart.com or write to bob@gmail.com');
  await send(page).click();
  await expect(page.getByText("'janesart.com'")).toBeVisible();
  await expect(page.getByText("'bob@gmail.com'")).toBeVisible();
  await expect(page.getByText('mara5003@order.mail.quellary.test')).toBeVisible();
  await page.getByRole('button', { name: 'Okay' }).click();

  const text = 'Ring 0498 765 432 or join https://meet.google.com/abc-defg-hij';
  await box(page).fill(text);
  await send(page).click();
  await expect(page.getByRole('link', { name: 'Schedule Meeting' })).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(box(page)).toHaveValue(text);
  expect(await market.requests('sendMessageV2')).toEqual([]);
  await send(page).click();
  await page.getByRole('button', { name: 'I understand, send the message' }).click();
  await expect(box(page)).toHaveValue('');
  const sent = await market.requests('sendMessageV2');
  expect(sent.map(({ body }) => body.sensitive_info)).toEqual([text]);
});

test('another order takes the place of the open one, and each keeps its own draft', async ({
  page,
  market,
}) => {
  await enter(page);
  await market.openOrder(5003);
  await box(page).fill('For Lucía only');
  // An answer for the first order is still on its way when the second one opens.
  await market.fault({ operation: 'getConversationByOrderV2', delayMs: 1500 });
  await comeBack(page);
  await page.waitForTimeout(300);
  await market.push({ order_id: 5004, first_name: 'George', last_name: 'Hill', user_id: 1 });
  await expect(page.getByText('We have three steel tanks', { exact: false })).toBeVisible();
  await page.waitForTimeout(1500);
  await expect(page.getByText('We chose the second sketch', { exact: false })).toHaveCount(0);
  await expect(box(page)).toHaveValue('');
  await box(page).fill('For George');
  await send(page).click();
  await expect(box(page)).toHaveValue('');
  const [sent] = await market.requests('sendMessageV2');
  expect(sent.body).toMatchObject({ order_id: '5004', message: 'For George' });

  await page.reload();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await market.openOrder(5003);
  await expect(box(page)).toHaveValue('For Lucía only');
});

test('a first page that fails can be asked for again, and coming back shows what is new', async ({
  page,
  market,
}) => {
  await enter(page);
  await market.fault({ operation: 'getOrderDetails', drop: true });
  await market.fault({ operation: 'getConversationByOrderV2', times: 2, drop: true });
  await market.openOrder(5004);
  await page.getByRole('button', { name: 'Try again' }).click();
  // Each press asks for everything that is missing.
  await expect(page.getByText('Brewery Tanks')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('The first part pays for primer', { exact: false })).toBeInViewport();

  const says = (message: string) =>
    market.addRow('messages', {
      order_id: 5004,
      message,
      message_from: 'B',
      is_read: 0,
      created_date: '2099-01-01 10:00:00',
    });
  await says('Written while you were away');
  await comeBack(page);
  await expect(page.getByText('Written while you were away')).toBeInViewport();
  await page.getByRole('tab', { name: 'Offer' }).click();
  await says('Told by a push message');
  await market.push({ order_id: 5004, first_name: 'George', last_name: 'Hill', user_id: 1 });
  await expect(page.getByText('Told by a push message')).toBeInViewport();
  await market.fault({ operation: 'getConversationByOrderV2', drop: true });
  await market.push({ order_id: 5004, first_name: 'George', last_name: 'Hill', user_id: 1 });
  await expect(page.getByRole('alert')).toContainText("New messages couldn't be loaded.");
});

test("a client's markup keeps all its words, runs and loads nothing, and leads only to pages", async ({
  page,
  market,
}) => {
  await enter(page);
  const loaded: string[] = [];
  page.on('request', (request) => loaded.push(request.url()));
  await market.addRow('messages', {
    order_id: 5004,
    sent_via: 'email',
    created_date: '2099-01-01 10:00:00',
    message:
      '<font>Bob</font> <bob@art.test> <center>wrote</center> <a href="javascript:window.ran = 1">this</a>' +
      '<script>window.ran = 2</script><b onclick="window.ran = 3">today</b>' +
      '<img src="/spoilt.png" onerror="window.ran = 4"><iframe src="/spoilt-frame"></iframe>' +
      '<video autoplay src="/spoilt-film"></video><div style="background: url(/spoilt-wall)">from</div>' +
      '<a href="https://art.test/wall">his wall</a>',
  });
  await market.openOrder(5004);
  const message = page.getByTestId('message').filter({ hasText: 'his wall' });
  await expect(message).toContainText(/Bob <bob@art.test>\s*wrote\s*this\s*today\s*from\s*his wall/);
  for (const words of ['this', 'today', 'his wall']) await message.getByText(words, { exact: true }).click();
  const opened = async () => (await market.journal('service')).filter(({ call }) => call === 'openUrl');
  await expect.poll(async () => (await opened()).map(({ url }) => url)).toEqual(['https://art.test/wall']);
  const spoilt = () => loaded.filter((url) => url.includes('spoilt')).map((url) => new URL(url).pathname);
  await expect.poll(spoilt).toEqual(['/spoilt.png']);
  expect(await page.evaluate(() => 'ran' in window)).toBe(false);
});

test('at midnight today becomes yesterday', async ({ page, market }) => {
  await enter(page);
  const now = new Date();
  now.setHours(23, 58);
  await page.clock.install({ time: now });
  await market.addRow('messages', {
    order_id: 5004,
    message: 'Good night',
    created_date: `${now.toLocaleDateString('sv')} 23:50:00`,
  });
  await market.openOrder(5004);
  await expect(page.getByText('Today')).toBeVisible();
  await page.clock.fastForward('03:00');
  await expect(page.getByText('Yesterday')).toBeVisible();
  await expect(page.getByText('Today')).toHaveCount(0);
});

test('an order that doesn’t exist is not called one that could not be loaded', async ({ page, market }) => {
  await enter(page);
  await market.openOrder(99999);
  await expect(page.getByText("This order doesn't exist or isn't yours.")).toBeVisible();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeHidden();
  await market.fault({ operation: 'getOrderDetails', drop: true });
  await market.openOrder(5004);
  await expect(page.getByText('This conversation could not be loaded.')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(box(page)).toBeVisible();

  // The loaded order knows its client, also where a message about it doesn't.
  const title = page.getByRole('heading', { name: 'George P' });
  await expect(title).toBeVisible();
  await market.push({ order_id: 5004, user_id: 12 });
  await page.waitForTimeout(500);
  await expect(title).toBeVisible();
});
