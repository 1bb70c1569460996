import { enter, expect, test } from './app';

test('an artist in Cairo is understood by banks and searches, and quoted as written', async ({
  page,
  market,
}) => {
  await market.patchSeller('muralist@quellary.test', { country_name: 'Egypt' });
  await enter(page);
  await page.getByRole('tab', { name: 'Orders' }).click();
  await page.getByRole('button', { name: 'Search' }).click();
  await page.getByLabel('Search Name or Enquiry ID').fill('٥٠٠٤');
  const found = page.getByTestId('order');
  await expect(found).toHaveCount(1);
  await found.click();
  const message = 'الجدار ٣ أمتار';
  await page.getByLabel('Message', { exact: true }).fill(message);
  await page.getByRole('button', { name: 'Send' }).click();
  await expect
    .poll(async () => (await market.rows('messages')).at(-1))
    .toMatchObject({ order_id: 5004, message });

  await market.link('quellary://account-details');
  await page.getByLabel('Account Number').fill('١٢٣٤٥٦٧٨');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('alert')).toContainText('Account Details Updated Successfully');
  const bank = (await market.rows('banks')).find(({ seller_id }) => seller_id === 101)!;
  expect(bank.account_number).toBe('12345678');
});
