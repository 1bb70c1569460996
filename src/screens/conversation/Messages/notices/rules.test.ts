/*
 * Checks which notices come up together, in which order and with which form. The cases start from
 * a state in which nothing is to be said and switch on what they need.
 */
import type { OrderDetails, SellerDetails } from '@/core/records';

import { noticesOf } from './rules';

const calm = {
  keyboardVisible: false,
  counterModalVisible: false,
  paid: false,
  showCanvasNudge: false,
  isQuiet: false,
  clockAlertDays: 0,
  awaitsReview: false,
};
const order = { order_id: 1, quite_otp_automation_date: '2024-03-05 10:00:00' } as OrderDetails;
const seller = { seller_id: 7, first_name: ' Mara ' } as SellerDetails;
const painter = { ...seller, artist_type: 'non_mural' } as SellerDetails;

/**
 * All reasons at once, to show which of them hide others: two days on the clock suppress the last
 * notice, which needs a count of 0.
 */
const all = {
  showCanvasNudge: true,
  isQuiet: true,
  clockAlertDays: 2,
  awaitsReview: true,
};

// The last column lists the kinds in the order they are pushed, with '+form' where the seller can
// answer. An empty string means no notice at all.
test.each<[string, object, object, string]>([
  ['nothing', {}, {}, ''],
  ['a running clock hides the review', all, {}, 'shipment quiet+form clock+form'],
  ['no clock', { ...all, clockAlertDays: 0 }, {}, 'shipment quiet+form review'],
  ['a client who has paid', { ...all, paid: true }, {}, 'shipment quiet+form'],
  ['the keyboard up', all, { keyboardVisible: true }, ''],
  [
    'the keyboard up for the form',
    all,
    { keyboardVisible: true, counterModalVisible: true },
    'quiet+form clock+form',
  ],
  ['a painter, who has no form', all, { seller: painter }, 'shipment quiet clock'],
])('%s', (_, state, standing, expected) => {
  // Later spreads win, so a case can replace the seller or raise the keyboard over the calm
  // defaults.
  const notices = noticesOf({ ...calm, order, seller, ...state, ...standing });
  expect(notices.map(({ kind, hasForm }) => kind + (hasForm ? '+form' : '')).join(' ')).toBe(expected);
});

test('the review names its day and the seller', () => {
  // The first name is stored with blanks around it, and the text must greet her without them.
  const [notice] = noticesOf({ ...calm, order, seller, awaitsReview: true });
  expect(notice.text).toMatch(/^Hi Mara\. .* further info on 5 Mar 2024\./);
});
