import { enter, expect, test } from './app';

test('an artist connects Instagram with one exchange for the code, whether or not its answer comes', async ({
  page,
  market,
}) => {
  const email = 'muralist@quellary.test';
  await market.patchSeller(email, { insta_user_id: null, instagram_visible: 1 });
  await enter(page, email);
  await page.getByRole('tab', { name: 'You' }).click();
  const connect = page.getByRole('button', { name: 'Connect Instagram' });
  const instagram = page.frameLocator('iframe[title="Page"]');
  const begin = async () => {
    await connect.click();
    await expect(connect.last()).toBeDisabled();
    await page.getByRole('checkbox').click();
    await connect.last().click();
  };

  await begin();
  await instagram.getByRole('button', { name: 'Refuse' }).click();
  await expect(
    page.getByText('Please Grant Permission to connect your account with Instagram'),
  ).toBeVisible();

  await begin();
  await market.fault({ operation: 'initInstagram', drop: 'answer' });
  await instagram.getByRole('button', { name: 'Allow' }).click();
  await expect(page.getByText('Instagram Connected Successfully')).toBeVisible();
  await expect.poll(() => market.screens()).toContain('Portfolio');
  expect(await market.requests('initInstagram')).toHaveLength(1);
});

test('a disconnection whose answer is lost still ends at the portfolio, without the posts', async ({
  page,
  market,
}) => {
  const email = 'muralist@quellary.test';
  await market.patchSeller(email, { insta_user_id: 77, instagram_visible: 1 });
  await enter(page, email);
  await market.link('quellary://portfolio');
  await page.getByRole('button', { name: 'Instagram' }).click();
  await market.fault({ operation: 'disconnectInstagram', drop: 'answer' });
  await page.getByRole('button', { name: 'Disconnect Instagram' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByRole('button', { name: 'Mural / Graffiti' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Instagram' })).toBeHidden();
  expect(await market.requests('disconnectInstagram')).toHaveLength(1);
});
