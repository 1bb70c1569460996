import { enter, expect, test } from './app';

test('a top artist gets a link for friends, and sees how those get on', async ({ page, market }) => {
  await enter(page, 'sculptor@quellary.test');
  await page.getByRole('tab', { name: 'You' }).click();
  await page.getByRole('button', { name: 'Refer a Friend' }).click();
  const create = page.getByRole('button', { name: 'Create Referral Code' });
  await market.fault({ operation: 'generateReferralLink', status: 502 });
  await create.click();
  await expect(page.getByText('Some error has occurred, please try again')).toBeVisible();
  await market.fault({ operation: 'generateReferralLink', drop: 'answer' });
  await create.click();
  await page.getByRole('button', { name: 'Copy referral link' }).click();
  await expect(page.getByText('Profile Link Copied to Clipboard')).toBeVisible();
  const copied = (await market.journal('service')).filter(({ call }) => call === 'copyText');
  expect(copied.map(({ text }) => text)).toEqual([
    expect.stringMatching(/\/artist-signup\?referral_code=ANTON\d+$/),
  ]);

  await market.fault({ operation: 'getArtistReferralList', status: 502 });
  await market.link('https://seller.quellary.test/referral-tracking');
  await expect(page.getByText('Your referrals could not be loaded.')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('No Referrals')).toBeVisible();
});
