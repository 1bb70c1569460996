import type { Page } from '@playwright/test';

import { enter, expect, test } from './app';
import { growText } from './textSize';

/** The words that reach out of the button or tab on which they stand, or that its edge cuts off. */
const spilled = (page: Page) =>
  page.evaluate(() => {
    const out: string[] = [];
    for (const control of document.querySelectorAll('[role=button], [role=tab]')) {
      const edge = control.getBoundingClientRect();
      const words = document.createTreeWalker(control, NodeFilter.SHOW_TEXT);
      while (edge.height && words.nextNode()) {
        const range = document.createRange();
        range.selectNodeContents(words.currentNode);
        const { top, bottom } = range.getBoundingClientRect();
        if (top < edge.top - 4 || bottom > edge.bottom + 4) out.push(words.currentNode.nodeValue!);
      }
    }
    return out;
  });

test('text of twice the size finds room on every button and row', async ({ page, market }) => {
  await growText(page, 2);
  await market.patchRow('jobs', 701, { status: 'auto-pause', artist_count: 42 });
  await enter(page);
  for (const [tab, seen] of [
    ['Dashboard', 'Active Leads'],
    ['Orders', 'Omar F (5002)'],
    ['Open Jobs', 'Climbing Hall'],
    ['You', 'Edit Profile'],
  ]) {
    await page.getByRole('tab', { name: tab }).click();
    await expect(page.getByText(seen).filter({ visible: true }).first()).toBeVisible();
    expect(await spilled(page), tab).toEqual([]);
  }

  await market.openOrder(5001);
  await expect(page.getByText('It is about 6 by 3 metres.')).toBeVisible();
  expect(await spilled(page)).toEqual([]);
  await page.getByRole('button', { name: 'Private note' }).click();
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Add Note' })).toBeVisible();
  expect(await spilled(page)).toEqual([]);

  await market.openOrder(5005);
  await expect(page.getByText('The fox is done.')).toBeVisible();
  await page.getByRole('tab', { name: 'Offer' }).click();
  const expectWhole = (amount: string) => expect(page.getByText(amount).last()).toBeInViewport({ ratio: 1 });
  // An amount and its currency share a line.
  const payable = page.getByText('AUD 2,112.00');
  const { height } = (await payable.boundingBox())!;
  expect(height).toBeLessThan(60);
  await page.getByText('QLY Commission').scrollIntoViewIfNeeded();
  await expectWhole('158.40');
  await page.getByRole('button', { name: 'Request Balance' }).click();
  await page.getByText('You will receive the payment').scrollIntoViewIfNeeded();
  await expectWhole('AUD 1,100.00');
  await page.keyboard.press('Escape');

  // On a small phone what the marketplace has to say about an order leaves room to answer.
  await page.setViewportSize({ width: 375, height: 667 });
  await market.openOrder(5011);
  await expect(page.getByText('Important:')).toBeVisible();
  await expect(page.getByLabel('Message', { exact: true })).toBeInViewport({ ratio: 1 });

  // On the smallest one a page that has nothing to show scrolls down to its button.
  await page.setViewportSize({ width: 320, height: 568 });
  await market.link('quellary://job-details/1');
  await page.getByText('OOPS!').hover();
  await page.mouse.wheel(0, 1000);
  const otherJobs = page.getByRole('button', { name: 'Explore Other Jobs' });
  await expect(otherJobs).toBeInViewport({ ratio: 1 });

  await otherJobs.click();
  await expect(page.getByText('42 applied')).toBeInViewport({ ratio: 1 });
  const labels = page.getByRole('tab').getByText(/\w/);
  expect(await labels.evaluateAll((all) => all.filter((its) => its.scrollWidth > its.clientWidth))).toEqual(
    [],
  );
});
