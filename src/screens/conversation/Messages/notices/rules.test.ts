import type { OrderDetails, SellerDetails } from '@/core/records';

import { noticesOf } from './rules';

const calm = {
  hasForms: true,
  keyboardVisible: false,
  counterModalVisible: false,
  buyerPaymentList: [],
  showCanvasNudge: false,
  quiteOtpBlock: false,
  clockAlertDays: 0,
  showOffPlatformCheckAlert: false,
};
const order = { order_id: 1, quite_otp_automation_date: '2024-03-05 10:00:00' } as OrderDetails;
const seller = { seller_id: 7, first_name: ' Mara ' } as SellerDetails;
const painter = { ...seller, artist_type: 'non_mural' } as SellerDetails;

const all = {
  showCanvasNudge: true,
  quiteOtpBlock: true,
  clockAlertDays: 2,
  showOffPlatformCheckAlert: true,
};
const paid = { buyerPaymentList: [{}] };

test.each<[string, object, object, string]>([
  ['nothing', {}, {}, ''],
  ['a running clock hides the review', all, {}, 'shipment quiet+form clock+form'],
  ['no clock', { ...all, clockAlertDays: 0 }, {}, 'shipment quiet+form review'],
  ['a client who has paid', { ...all, ...paid }, {}, 'shipment quiet+form'],
  ['a sold artwork', { ...all }, { order: { ...order, sold_product_id: 3 } }, 'shipment quiet+form'],
  ['the keyboard up', all, { keyboardVisible: true }, ''],
  [
    'the keyboard up for the form',
    all,
    { keyboardVisible: true, counterModalVisible: true },
    'quiet+form clock+form',
  ],
  ['a painter, who has no form', all, { seller: painter }, 'shipment quiet clock'],
])('%s', (_, state, standing, expected) => {
  const notices = noticesOf({ ...calm, order, seller, ...state, ...standing });
  expect(notices.map(({ kind, hasForm }) => kind + (hasForm ? '+form' : '')).join(' ')).toBe(expected);
});

test('the review names its day and the seller', () => {
  const [notice] = noticesOf({ ...calm, order, seller, showOffPlatformCheckAlert: true });
  expect(notice.text).toMatch(/^Hi Mara\. .* further info on 05-03-2024\./);
});
