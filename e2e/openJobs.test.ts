import type { Page } from '@playwright/test';

import { comeBack, enter, expect, pullDown, test } from './app';

const card = (page: Page, text: string) => page.getByTestId('job').filter({ hasText: text });

async function openJobs(page: Page, email?: string) {
  await enter(page, email);
  await page.getByRole('tab', { name: 'Open Jobs' }).click();
}

async function choose(page: Page, from: string, to: string) {
  await page.getByRole('button', { name: from }).click();
  await page.getByRole('button', { name: to }).click();
}

async function scrollToEnd(page: Page) {
  await page.getByTestId('job').first().hover();
  await page.mouse.wheel(0, 20_000);
}

test('2,000 jobs come page by page, each asked for like the first, and a failed one once more', async ({
  page,
  market,
}) => {
  await openJobs(page, 'busy@quellary.test');
  await expect(card(page, 'Climbing Hall')).toContainText('AUD 8,000');
  await page.getByRole('button', { name: 'Search', exact: true }).click();
  await page.getByRole('textbox').fill('geelong ');
  await page.getByRole('button', { name: 'Search', exact: true }).click();
  await expect(card(page, 'Climbing Hall')).toHaveCount(0);

  // What is typed now belongs to no list yet.
  await page.getByRole('textbox').fill('perth');
  await market.fault({ operation: 'getJobsListV3', times: 1, status: 502 });
  await scrollToEnd(page);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect.poll(async () => (await market.requests('getJobsListV3')).length).toBeGreaterThan(3);
  const asked = (await market.requests('getJobsListV3')).map(({ body }) => body);
  expect(asked.slice(1, 4)).toEqual(
    [1, 2, 2].map((page_number) => ({ ...asked[1], search: 'geelong', page_number })),
  );
});

test('another list takes the place of the last at once, whatever still arrives for that', async ({
  page,
  market,
}) => {
  await openJobs(page);
  await expect(card(page, 'Climbing Hall')).toBeVisible();
  await market.fault({ operation: 'getJobsListV3', times: 1, delayMs: 2000 });
  await choose(page, 'Local Jobs', 'International Jobs');
  await expect(card(page, 'Climbing Hall')).toHaveCount(0);
  await choose(page, 'International Jobs', 'Saved Jobs (1)');
  await expect(page.getByText('1 Result Showing')).toBeVisible();
  await page.waitForTimeout(2500);
  await expect(page.getByTestId('job')).toHaveCount(1);
  await expect(card(page, 'Playground Fence')).toBeVisible();
});

test('what the seller does about a job shows in the list when they come back', async ({ page }) => {
  await openJobs(page);
  await card(page, 'Climbing Hall').getByRole('button').click();
  await page.getByRole('button', { name: 'Save this job' }).click();
  await expect(page.getByRole('button', { name: 'Remove from saved jobs' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Local Jobs' }).click();
  await expect(page.getByRole('button', { name: 'Saved Jobs (2)' })).toBeVisible();
  await page.getByRole('button', { name: 'Saved Jobs (2)' }).click();
  await card(page, 'Climbing Hall').getByRole('button').click();
  await page.getByRole('button', { name: 'Remove from saved jobs' }).click();
  await expect(page.getByRole('button', { name: 'Save this job' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('1 Result Showing')).toBeVisible();
  await expect(card(page, 'Climbing Hall')).toHaveCount(0);
  await page.getByRole('button', { name: 'Saved Jobs' }).click();
  await page.getByRole('button', { name: 'Local Jobs' }).click();

  // The whole card leads to the job, to its very edge.
  await card(page, 'Climbing Hall').click({ position: { x: 3, y: 60 } });
  await page.getByRole('button', { name: "I'm not interested" }).click();
  await page.getByRole('button', { name: 'Not Interested', exact: true }).click();
  await expect(card(page, 'Playground Fence')).toBeVisible();
  await expect(card(page, 'Climbing Hall')).toHaveCount(0);
});

test('the last job of a list leaves it, also where the marketplace refuses to list none', async ({
  page,
  market,
}) => {
  await market.reset({ refusesEmpty: true });
  for (const { id } of await market.rows('jobs'))
    if (id !== 701) await market.patchRow('jobs', id, { is_deleted: 1 });
  await openJobs(page);
  await card(page, 'Climbing Hall').getByRole('button').click();
  const { length } = await market.requests('getJobsListV3');
  await page.getByRole('button', { name: "I'm not interested" }).click();
  await page.getByRole('button', { name: 'Not Interested', exact: true }).click();
  await expect(page.getByText('Oops! No data Found')).toBeVisible();
  // By itself, and then because the artist pulls.
  for (const more of [1, 2]) {
    await expect.poll(() => market.requests('getJobsListV3')).toHaveLength(length + more);
    if (more === 1) await pullDown(page);
  }
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  expect(await market.notices()).toEqual(['Job marked as not interested successfully']);
});

test('what renews itself tells of no failure, but for the artist’s record when they return', async ({
  page,
  market,
}) => {
  await openJobs(page);
  await card(page, 'Surf Club Stairs').getByRole('button').click();
  await page.getByPlaceholder('Reach out to the client here').fill('With pleasure');
  for (const operation of ['getJobsListV3', 'getSellerDetails', 'getSellerImagesCount'])
    await market.fault({ operation, drop: true, times: 9, delayMs: 1000 });
  // Even their record fails without a word then: it would pass for a failure of the answer.
  await comeBack(page);
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  await expect(page.getByRole('alert')).toHaveText(/^Your message has been sent/);
  await page.getByRole('button', { name: 'Back' }).click();
  await page.waitForTimeout(2000);
  await expect(card(page, 'Surf Club Stairs')).toBeVisible();
  expect(await market.notices()).toHaveLength(1);

  await comeBack(page);
  await expect(page.getByRole('alert')).toContainText('Some error has occurred, please try again');
});

test('a tier that its package limits waits for that, and asks for it again', async ({ page, market }) => {
  await market.fault({ operation: 'getSubscriptionPackagesV3', drop: true });
  await openJobs(page);
  await expect(page.getByText('Check your connection and try again.')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(card(page, 'Climbing Hall')).toBeVisible();
});

test('saved jobs that are gone neither count nor hide that there are no others', async ({ page, market }) => {
  await market.patchRow('jobs', 702, { is_deleted: 1 });
  await openJobs(page);
  await choose(page, 'Local Jobs', 'Saved Jobs');
  await expect(page.getByText('Oops! No data Found')).toBeVisible();
  await choose(page, 'Saved Jobs', 'Local Jobs');
  await expect(card(page, 'Climbing Hall')).toBeVisible();
  await page.getByRole('button', { name: 'Local Jobs' }).click();
  await page.getByRole('button', { name: 'Saved Jobs', exact: true }).click();

  // A whole page of them stands before the one that is left.
  for (let id = 701; id <= 712; id += 1) {
    if (id < 712) await market.patchRow('jobs', id, { is_deleted: 1 });
    if (id !== 702) await market.addRow('savedJobs', { id, seller_id: 101, job_id: id });
  }
  await choose(page, 'Saved Jobs', 'Archived Jobs');
  await choose(page, 'Archived Jobs', 'Saved Jobs');
  await expect(page.getByText('1 Result Showing')).toBeVisible();
  await expect(card(page, 'Surf Club Stairs')).toBeVisible();
});

test('nobody reads the name of a project before their payout account is known to be in order', async ({
  page,
  market,
}) => {
  await market.patchSeller('muralist@quellary.test', { stripe_status: 'pending' });
  await market.fault({ operation: 'retrieveStripeAccount', times: 1, delayMs: 2000 });
  await openJobs(page);
  await expect(card(page, 'Kofi M - Mural / Graffiti in Victoria').first()).toBeVisible();
  await expect(page.getByText('Climbing Hall', { exact: true })).toHaveCount(0);
  await expect(card(page, 'Climbing Hall')).toBeVisible();
});

test('a seller who is not live reads fifty jobs and why they can’t answer them', async ({ page, market }) => {
  await openJobs(page, 'newcomer@quellary.test');
  await card(page, 'Climbing Hall').getByRole('button', { name: 'Climbing Hall' }).click();
  await expect(page.getByRole('alert')).toContainText('Ready to join the community?');
  expect(await market.screens()).not.toContain('JobDetails');
  const end = page.getByText('Still looking for something');
  await expect(async () => {
    await scrollToEnd(page);
    await expect(end).toBeVisible({ timeout: 300 });
  }).toPass();
  expect(await market.requests('getInActiveSellerJobsList')).toHaveLength(5);
});

test('the notice above the jobs gives way to the one below them, and no job moves', async ({
  page,
  market,
}) => {
  let arrive: (() => void) | undefined;
  await page.route('**/get_jobs', async (route) => {
    if (route.request().postDataJSON().page === 5) await new Promise<void>((done) => (arrive = done));
    await route.continue();
  });
  await market.patchSeller('newcomer@quellary.test', { canvas_otp_count: 2 });
  await openJobs(page, 'newcomer@quellary.test');
  const notice = page.getByText('due to Quiet Off-Platform conversations.').filter({ visible: true });
  await expect(notice).toHaveCount(1);
  await expect(async () => {
    await scrollToEnd(page);
    expect(arrive).toBeDefined();
  }).toPass();
  await page.waitForTimeout(500);

  const places = () =>
    page
      .getByTestId('job')
      .evaluateAll((jobs) =>
        jobs
          .map((job) => `${job.textContent} at ${Math.round(job.getBoundingClientRect().top)}`)
          .filter((_, which) => jobs[which].getBoundingClientRect().top > 0),
      );
  const [inView] = await places();
  await expect(notice).toHaveCount(0);
  arrive!();
  await expect(notice).toHaveCount(1);
  expect(await places()).toContain(inView);
});

test('what is special about a job explains itself and doesn’t open it', async ({ page, market }) => {
  await market.patchRow('jobs', 701, { discount_commission: 15, for_super_artist: 1 });
  await openJobs(page);
  for (const [mark, text] of [
    ['Commission-15%', 'The commission for this client has been reduced to 15%.'],
    ['Priority Access - Top Artist', 'Priority Access - Top Artist'],
  ]) {
    await card(page, 'Climbing Hall').getByRole('button', { name: mark }).click();
    await expect(page.getByRole('tooltip')).toContainText(text);
    await page.mouse.click(5, 5);
  }
  expect(await market.screens()).not.toContain('JobDetails');
});
