import type { Page } from '@playwright/test';

import { comeBack, delayArrival, enter, expect, test, type Market } from './app';

const ARTIST = 'muralist@quellary.test';
const PHOTOGRAPHER = 'photographer@quellary.test';
/** An open mural that the artist hasn't answered. */
const JOB = 712;

const box = (page: Page) => page.getByPlaceholder('Reach out to the client here');
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const notice = (page: Page) => page.getByRole('alert');
const openJob = (market: Market, id: number) =>
  market.push({ type: 'job_live_notification', job_id: String(id) });

test('a job that a push message tells of is answered, and its order is one press away', async ({
  page,
  market,
}) => {
  await market.patchSeller(ARTIST, { insta_link: 'https://instagram.com/wallsbyme' });
  await enter(page);
  await openJob(market, JOB);
  await expect(box(page)).toBeVisible();
  // Once more, for the job that is open.
  await openJob(market, JOB);
  await expect(page.getByRole('heading', { name: 'Surf Club Stairs' })).toBeVisible();
  await box(page).fill('I would love to.\nSee wallsbyme, or ask me on WhatsApp');
  await button(page, 'Send').click();
  await expect(page.getByText('Please keep conversations on the platform.')).toBeVisible();
  await button(page, 'Cancel').click();
  await expect(box(page)).toHaveValue('I would love to.\nSee , or ask me on WhatsApp');

  await box(page).fill('Call me on 0498 765 432');
  await button(page, 'Send').click();
  await expect(page.getByText("'0498 765 432'")).toBeVisible();
  await button(page, 'Okay').click();

  await box(page).fill(' @WallsByMe ');
  await button(page, 'Send').click();
  await expect(notice(page)).toContainText('Message is Required');
  expect(await market.requests('jobListSendMessage')).toHaveLength(0);

  await box(page).fill('Two colours,\nten days. WhatsApp?');
  await button(page, 'Send').click();
  await button(page, 'Send it Anyway').click();
  await expect(page.getByText('Your Message has been sent', { exact: true })).toBeVisible();
  const [{ body }] = await market.requests('jobListSendMessage');
  expect(body).toMatchObject({
    job_id: JOB,
    message: 'Two colours, <br>ten days. WhatsApp?',
    sensitive_info: 'Two colours, <br>ten days. WhatsApp?',
    art_specific_date: expect.stringMatching(/Z$/),
  });
  await page.getByRole('button', { name: 'Go to Enquiry #' }).click();
  await expect(page.getByText('Two colours,')).toBeVisible();
});

test('an answer whose reply was lost is not sent twice, and what is typed stays with its job', async ({
  page,
  market,
}) => {
  await enter(page);
  await openJob(market, JOB);
  await box(page).fill('For the surf club');
  await openJob(market, 716);
  await expect(page.getByText('Large letters')).toBeVisible();
  await expect(box(page)).toHaveValue('');
  await openJob(market, JOB);
  await expect(box(page)).toHaveValue('For the surf club');

  // Neither the reply nor what is asked about it comes through.
  await market.fault({ operation: 'jobListSendMessage', drop: 'answer' });
  await market.fault({ operation: 'getJobsDetails', drop: true });
  await button(page, 'Send').dblclick();
  await expect(notice(page)).toContainText('An error occurred. Please try again later.');
  await expect(box(page)).toHaveValue('For the surf club');
  await button(page, 'Send').click();
  await expect(page.getByText('Your Message has been sent', { exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Go to Enquiry #' })).toBeVisible();
  expect(await market.requests('jobListSendMessage')).toHaveLength(1);
});

test('what is typed too late for an answer waits in the conversation that it has opened', async ({
  page,
  market,
}) => {
  await enter(page);
  const message = page.getByLabel('Message', { exact: true });
  await openJob(market, JOB);
  await box(page).fill('I would love to.');
  await market.fault({ operation: 'jobListSendMessage', delayMs: 2000 });
  await button(page, 'Send').click();
  await box(page).fill('I would love to. In June?');
  await page.getByRole('button', { name: 'Go to Enquiry #' }).click();
  await expect(message).toHaveValue('In June?');

  await openJob(market, 716);
  await box(page).fill('I ask for 300');
  await delayArrival(page, 'maskSellerEmail', 3000);
  await button(page, 'Send').click();
  await expect(notice(page)).toContainText('An error occurred.');
  await box(page).fill('I ask for 400');
  await button(page, 'Send').click();
  await expect(notice(page)).toContainText('has arrived after all', { timeout: 20_000 });
  await page.getByRole('button', { name: 'Go to Enquiry #' }).click();
  await expect(page.getByText('I ask for 300')).toBeVisible();
  await expect(message).toHaveValue('I ask for 400');
});

test('a job that was answered on another phone shows it once the server has refused a second answer', async ({
  page,
  market,
}) => {
  await enter(page);
  await openJob(market, JOB);
  await box(page).fill('With pleasure');
  await button(page, 'Attach files').click();
  const choosing = page.waitForEvent('filechooser');
  await button(page, 'Attach Photos/Document').click();
  await (await choosing).setFiles({ name: 'wall.txt', mimeType: 'text/plain', buffer: Buffer.from('a') });
  await expect(button(page, 'Remove wall.txt')).toBeVisible();
  const token = await page.evaluate(() => localStorage.getItem('secure:token'));
  await fetch(`${market.url}/seller/api/maskSellerEmail`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' },
    body: JSON.stringify({ job_id: JOB, message: 'I would love to' }),
  });
  await button(page, 'Send').click();
  await expect(notice(page)).toContainText('You have already answered this job');
  await expect(page.getByText('You have already send a message')).toBeVisible();
  await page.getByRole('button', { name: 'Go to Enquiry #' }).click();
  await expect(page.getByLabel('Message', { exact: true })).toHaveValue('With pleasure');
  await expect(button(page, 'Remove wall.txt')).toBeVisible();
});

test('payout account, portfolio and card hold an answer back one after the other', async ({
  page,
  market,
}) => {
  await market.patchSeller(ARTIST, { stripe_status: 'pending', payout: { payouts_enabled: false } });
  await enter(page);
  await openJob(market, 726);
  await expect(page.getByRole('note', { name: 'Connect to Quellary Pay' })).toBeVisible();
  await expect(page.getByText('Library corner')).toBeHidden();
  await button(page, 'Update Quellary Pay (Stripe)').click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Give the missing document' }).click();
  await expect(page.frameLocator('iframe').getByText('Payouts are on.')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Library corner')).toBeVisible();
  await expect(page.getByRole('note', { name: 'Activate Access to High Value Clients' })).toBeVisible();

  await market.patchSeller(ARTIST, { credit_card_customer_id: 'cus_1' });
  await comeBack(page);
  await expect(box(page)).toBeVisible();

  await openJob(market, 727);
  await button(page, 'Upload Here').click();
  await expect.poll(() => market.screens()).toContain('Portfolio');
});

test('what membership closes is masked everywhere, until the lead is bought in the browser', async ({
  page,
  market,
}) => {
  await market.patchSeller(PHOTOGRAPHER, { subscription_role: 4 });
  await enter(page, PHOTOGRAPHER);
  await openJob(market, 724);
  await expect(page.getByText('*** **** ******')).toBeVisible();
  const shown = await page.evaluate(
    () => document.title + [...document.querySelectorAll('*')].map((part) => part.getAttribute('aria-label')),
  );
  const text = shown + (await page.locator('body').textContent());
  for (const secret of ['beer', 'Beer', 'Six bottles', 'George', 'Portland'])
    expect(text).not.toContain(secret);

  await market.patchSeller(PHOTOGRAPHER, { subscription_role: 3 });
  await comeBack(page);
  await openJob(market, 722);
  await expect(page.getByText('A day with sixty guests')).toBeVisible();
  const opened = page.context().waitForEvent('page');
  await button(page, 'Upgrade Membership').click();
  const site = await opened;
  const done = site.waitForResponse((reply) => reply.request().method() === 'POST');
  await site.getByRole('button', { name: 'Buy access to #722' }).click();
  await done;
  // On a busy machine the browser may take a minute over this.
  void site.close();
  await market.fault({ operation: 'getJobsDetails', drop: true });
  await comeBack(page);
  await expect(box(page)).toBeVisible();
  await expect(page.getByText('Email Address')).toBeVisible();
});

test('a job is saved, reported and dropped', async ({ page, market }) => {
  await enter(page);
  await openJob(market, JOB);
  const saved = (await market.rows('savedJobs')).length;
  await expect(button(page, 'Save this job')).toBeVisible();
  await market.fault({ operation: 'updateJobsFavouriteList', drop: 'answer' });
  // The server can be asked for the job only once before the line breaks again.
  await market.fault({ operation: 'getJobsDetails' });
  await market.fault({ operation: 'getJobsDetails', drop: true });
  await button(page, 'Save this job').click();
  await expect(notice(page)).toContainText('Job Added to Favourite');
  expect(await market.rows('savedJobs')).toHaveLength(saved + 1);
  await button(page, 'Remove from saved jobs').click();
  await expect(notice(page)).toContainText('Job Removed from Favourite');

  await button(page, 'Report this Job').click();
  await button(page, 'Send Report').click();
  await expect(notice(page)).toContainText('All Fields are mandatory');
  await page.getByRole('button', { name: /^Category/ }).click();
  await page.getByRole('radio', { name: 'Other' }).click();
  await page.getByPlaceholder('Comment (required)').fill('It is a joke');
  await market.fault({ operation: 'reportSpam', drop: true });
  await button(page, 'Send Report').click();
  await expect(notice(page)).toContainText('Your report may have arrived');
  await button(page, 'Send Report').click();
  await expect(page.getByText('Report Successfully Submitted')).toBeVisible();
  await button(page, 'Okay').click();
  expect((await market.requests('reportSpam'))[1].body).toEqual({
    id: JOB,
    type: 'Job',
    spam_category: 'Other',
    spam_notes: 'It is a joke',
  });

  await market.openOrder(5001);
  await button(page, 'Order menu').click();
  await button(page, 'Report this Order').click();
  await page.getByRole('button', { name: 'Category: Please Select a Category' }).click();
  await page.getByRole('radio', { name: 'Spam' }).click();
  await page.getByPlaceholder('Comment (required)').fill(' ');
  await button(page, 'Send Report').click();
  await button(page, 'Okay').click();
  const reports = (await market.events('Report Spam')).map(({ properties }) => Object.values(properties));
  expect(reports.at(-1)).toEqual(
    expect.arrayContaining(['Order', 'submit', 'Spam', ' ', '/order-inquiries']),
  );
  await page.goBack();

  // The page has turned to another job by the time that the first is gone.
  await button(page, "I'm not interested").click();
  await market.fault({ operation: 'notInterestedJob', delayMs: 1500 });
  await button(page, 'Not Interested').click();
  await openJob(market, 716);
  await expect(notice(page)).toHaveText(/^Surf club stairs: Job marked as not interested successfully/);
  await page.waitForTimeout(1000);
  await expect(page.getByText('Large letters')).toBeVisible();

  await button(page, "I'm not interested").click();
  await market.fault({ operation: 'notInterestedJob', drop: 'answer' });
  await button(page, 'Not Interested').click();
  await expect(notice(page)).toContainText('Job marked as not interested successfully');
  await expect(button(page, 'Report this Job')).toBeHidden();
});

test('only the server can say that a job is gone', async ({ page, market }) => {
  await enter(page);
  await market.fault({ operation: 'getJobsDetails', drop: true });
  await openJob(market, 99999);
  await button(page, 'Try again').click();
  await expect(page.getByText('Job Not Found')).toBeVisible();
  await button(page, 'Explore Other Jobs').click();
  await expect.poll(() => market.screens()).toContain('OpenJob');
});
