import type { Page } from '@playwright/test';

import { enter, expect, test, type Market } from './app';
import { addItem, button, dialog, expectSum, payInParts, share, type Paid } from './offerForm';

/** Opens the offer that the seller writes for a new enquiry. */
async function writeOffer(page: Page, market: Market, order: number) {
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await market.openOrder(order);
  await button(page, 'Make An Offer (Invoice)').click();
}

interface Deal extends Paid {
  seller: 'muralist' | 'illustrator';
  order: number;
  /** Of the GST question, or a currency. */
  choice: string;
  items: [string, string, string];
  total: string;
  cut: string;
  payable: string;
}

const small: Deal['items'] = ['60,20', '30.10', '10'];
const large: Deal['items'] = ['5000.10', '4000.05', '3000.15'];
const mural = { seller: 'muralist', order: 5001, items: small } as const;
const drawing = { seller: 'illustrator', order: 7001, items: large, total: '12,000.30' } as const;

const deals: Record<string, Deal> = {
  'in Australia without GST registration': {
    ...mural,
    choice: 'No',
    total: '102.31',
    cut: '22.07',
    payable: '80.24',
    parts: ['51.15', '51.16'],
    payouts: ['40.12', '40.12'],
  },
  'in Australia with GST registration': {
    ...mural,
    choice: 'Yes',
    total: '110.33',
    cut: '22.07',
    payable: '88.26',
    parts: ['55.16', '55.17'],
    payouts: ['44.13', '44.13'],
  },
  'in US dollars': {
    ...drawing,
    choice: 'USD',
    cut: '2,300.46',
    payable: '9,699.84',
    parts: ['6,000.15', '6,000.15'],
    payouts: ['4,849.92', '4,849.92'],
  },
  'in a currency without slabs': {
    ...drawing,
    choice: 'EUR',
    cut: '2,400.06',
    payable: '9,600.24',
    parts: ['6,000.15', '6,000.15'],
    payouts: ['4,800.12', '4,800.12'],
  },
};

for (const [where, deal] of Object.entries(deals)) {
  test(`a new enquiry becomes money ${where}, to the cent`, async ({ page, market }) => {
    const { seller, order, choice, items } = deal;
    await enter(page, `${seller}@quellary.test`);
    await writeOffer(page, market, order);
    await addItem(page, 'Sketches', items[0]);
    await addItem(page, 'Paint', items[1]);
    await page.reload();
    await writeOffer(page, market, order);
    await addItem(page, 'Travel', items[2]);
    if (seller === 'illustrator') await button(page, /^Currency:/).click();
    await page.getByRole('radio', { name: choice }).click();
    await share(page, 'Deposit Required', '50%');

    await market.fault({ operation: 'makeAnOfferV2', drop: 'answer' });
    await button(page, 'Save & Submit').click();
    await button(page, 'Yes').dblclick();
    await expect(dialog(page)).toContainText('Offer Sent');
    await button(page, 'Okay').click();
    await page.getByRole('tab', { name: 'Chat' }).click();
    await page.getByRole('tab', { name: 'Offer' }).click();
    await expectSum(page, 'Less QLY Cut', deal.cut);
    await expectSum(page, 'Payable to Artist', deal.payable);
    await expectSum(page, 'Client Balance', deal.total.replace(',', ''));

    await payInParts(page, market, order, deal);
    expect((await market.rows('offers')).filter(({ order_id }) => order_id === order)).toHaveLength(1);
    expect((await market.rows('paymentRequests')).map(({ wish }) => wish)).toEqual(['release', 'pay']);
  });
}
