import type { Page } from '@playwright/test';

import { comeBack, enter, expect, test } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a form that the phone ended opens as it was; one that the seller left opens as it is saved', async ({
  page,
}) => {
  await enter(page);
  const awards = page.getByLabel(/awards/i);
  async function openForm() {
    await page.goto('/edit-profile');
    await button(page, 'Additional Info').click();
  }
  await openForm();
  const saved = await awards.inputValue();
  await awards.fill('Ten minutes of writing');
  await comeBack(page);

  await openForm();
  await expect(awards).toHaveValue('Ten minutes of writing');
  await expect(page.getByRole('alert')).toContainText('We kept what you had not saved');
  await button(page, 'Back').click();
  await button(page, 'Additional Info').click();
  await expect(awards).toHaveValue(saved);
});

test('an artwork that is being described outlives a tapped message about another order', async ({
  page,
  market,
}) => {
  await enter(page);
  async function addArtwork() {
    await market.link('quellary://portfolio');
    await page.getByRole('button', { name: 'Mural / Graffiti' }).click();
    await button(page, 'Add to portfolio').click();
  }
  await market.openOrder(5001);
  await expect(page.getByLabel('Message', { exact: true })).toBeVisible();
  await addArtwork();
  await page.getByLabel('Description').fill('Ten minutes of writing');
  await market.openOrder(5002);
  await expect(page.getByLabel('Description')).toBeHidden();
  await addArtwork();
  await expect(page.getByLabel('Description')).toHaveValue('Ten minutes of writing');
});
