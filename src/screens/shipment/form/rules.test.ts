import type { OrderDetails } from '@/core/records';

import { answersOf, carrierOptions, isSaved, missingIn, noticeOf, statusOptions, updateOf } from './rules';
import { shipmentOfOrder, type Shipment } from './shipment';

const parcel = {
  shipping_carrier: 'dhl ',
  tracking_url: 'https://dhl.test/?a=1&b=2',
  tracking_id: '12',
  notes: null,
  attachments: 'https://files.test/1_Label.pdf,https://files.test/Front.jpg',
};
const answers = answersOf('Shipped', parcel);

test('what was saved fills the form, and goes back as it was but for blanks around it', () => {
  expect(carrierOptions(parcel)).toContainEqual({ label: 'DHL', value: 'dhl ' });
  expect(answers).toMatchObject({ carrier: 'dhl ', tracking_id: '12', notes: '' });
  expect(answers.files.map(({ name }) => name)).toEqual(['Label.pdf', 'Front.jpg']);
  const update = updateOf(answers)!;
  expect(update).toEqual({
    ...parcel,
    status: 'Shipped',
    shipping_carrier: 'dhl',
    notes: '',
  });
  expect(isSaved(update, { ...parcel, status: 'Shipped', shipping_carrier: 'dhl' })).toBe(true);
  expect(isSaved(update, { ...parcel, status: 'Order Confirmed', shipping_carrier: 'dhl' })).toBe(false);
  expect(isSaved(update, undefined)).toBe(false);
});

test('a carrier that isn’t listed has its name typed', () => {
  const other = answersOf('Shipped', { ...parcel, shipping_carrier: 'Island Post' });
  expect(other).toMatchObject({ carrier: 'Other', otherCarrier: 'Island Post' });
  expect(updateOf(other)).toMatchObject({ shipping_carrier: 'Island Post' });
  expect(missingIn(other)).toBeUndefined();
  expect(missingIn({ ...other, otherCarrier: ' ' })).toBe('Please fill in the other shipping carrier name.');
  expect(missingIn({ ...other, tracking_url: ' ' })).toBe('Please fill in all the * marked fields.');
});

test.each([
  ['Order Confirmed', ['Order Confirmed', 'Ready to Dispatch', 'Shipped']],
  ['Ready to Dispatch', ['Ready to Dispatch', 'Shipped']],
  ['Shipped', ['Shipped']],
  ['Order Delivered', ['Shipped']],
  [null, ['Ready to Dispatch', 'Shipped']],
])('from "%s" a sale can go to %j', (current, open) => {
  const options = statusOptions(current).filter(({ disabled }) => !disabled);
  expect(options.map(({ value }) => value)).toEqual(open);
});

test('the client reads what was typed, whatever signs are in it', () => {
  const shipment: Shipment = { firstName: 'Ana', parcel };
  const { message, chat_img } = noticeOf(shipment, { ...answers, notes: 'Use <b>scissors</b> & care' });
  expect(message.split('\n').map((line) => line.trim())).toEqual([
    'Hi Ana, your product has been shipped. Below are the details',
    '<b>Shipping Carrier</b>: dhl ,',
    '<b>Tracking Id</b>: 12,',
    '<b>Tracking Url</b>: https://dhl.test/?a=1&amp;b=2,',
    '<b>Notes</b>: Use &lt;b&gt;scissors&lt;/b&gt; &amp; care',
    '',
  ]);
  expect(chat_img).toBe(parcel.attachments);
  expect(noticeOf({ ...shipment, firstName: '' }, answers).message).toMatch(/^Hi, your product/);
});

test('an order ships to the sale whose number it has, also when the sale didn’t load', () => {
  const order = { order_id: 57, tracking_details: '{"tracking_id":"9"}' } as OrderDetails;
  expect(shipmentOfOrder({ ...order, sold_product_id: 3 }, undefined)).toMatchObject({
    saleId: 3,
    parcel: undefined,
  });
  for (const sold_product_id of [null, undefined]) {
    const shipment = shipmentOfOrder({ ...order, sold_product_id }, undefined);
    expect(shipment).toMatchObject({ orderId: 57, parcel: { tracking_id: '9' } });
    expect(shipment.saleId).toBeUndefined();
  }
});
