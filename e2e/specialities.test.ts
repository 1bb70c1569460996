import type { Page } from '@playwright/test';

import { enter, expect, test, type Market } from './app';

const tick = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const save = (page: Page) => page.getByRole('button', { name: 'Save', exact: true });

async function openForm(page: Page, market: Market, email: string, name: string) {
  await enter(page, email);
  await market.link('https://seller.quellary.test/profile');
  await page.getByRole('button', { name, exact: true }).click();
}

const sent = async (market: Market) =>
  (await market.requests('updateSellerData')).map(({ body }) => body as object);

test('a photographer tells the type of each speciality, and it is there again tomorrow', async ({
  page,
  market,
}) => {
  // 5 and 300 belong to other categories, as does tag 2.
  await market.patchSeller('photographer@quellary.test', { sub_category_id: '5,101,300', tag_id: '204,2' });
  await openForm(page, market, 'photographer@quellary.test', 'Photographer');
  await expect(tick(page, 'Headshot')).toBeChecked();
  await tick(page, 'Portrait').click();
  await expect(tick(page, 'Headshot')).toBeHidden();
  await tick(page, 'Event').click();
  await save(page).click();
  await expect(page.getByRole('alert')).toHaveText(/Please select Preferred Specialty Type.*mandatory/s);
  await expect(
    page.getByText('Please Select your preferred Event photography type.', { exact: true }),
  ).toBeVisible();
  expect(await sent(market)).toEqual([]);

  await page.getByRole('group', { name: 'Event' }).getByText('Conference').click();
  await page.getByRole('radio', { name: 'No', exact: true }).first().click();
  await save(page).click();
  await expect(page.getByRole('alert')).toContainText('Photographer Details Updated Successfully');
  expect(await sent(market)).toEqual([
    { type: 'seller_questions', photography_studio_set_up: 0 },
    { type: 'seller_details', sub_category_id: '5,102,300', tag_id: '204,2,205' },
  ]);

  await page.reload();
  await market.link('https://seller.quellary.test/profile');
  await page.getByRole('button', { name: 'Photographer', exact: true }).click();
  await expect(tick(page, 'Conference')).toBeChecked();
  await expect(page.getByRole('radio', { name: 'No', exact: true }).first()).toBeChecked();
});
