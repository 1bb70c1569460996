import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { actions, store } from '@/core/store';

import { Reminder } from './Reminder';

const paid = (amount: number) => ({ buyer_payment_list: JSON.stringify([{ amount }]) });

const offer = { order_id: 7, offer_count: 2, total: '2000.00' };
const paidOffer = { order_id: 7, offer_count: 1, total: '500.00', ...paid(500) };

test.each([
  ['a partly paid offer', [{ ...offer, ...paid(400), currency: 'USD' }], ['USD 1,600.00 for offer 7-2']],
  ['the only offer', [offer], ['AUD 2,000.00 for offer 7-2']],
  [
    'an offer beside a paid one',
    [paidOffer, offer],
    ['AUD 2,000.00 for offer 7-2', 'Please delete first what was only an alternative.'],
  ],
  // The offer's card calls it paid, too.
  ['an offer paid but for a cent of rounding', [{ ...offer, ...paid(1999.99) }], undefined],
])('before a job is completed the seller reads what is left to pay of %s', (_, billed, lines) => {
  actions.doSeller([{ seller_id: 1, currency: 'AUD' }]);
  render(
    <Provider store={store}>
      <Reminder billed={billed} />
    </Provider>,
  );
  const texts = screen.queryAllByText(/./).map(({ props }) => props.children);
  expect(texts).toEqual(lines ? ['Your client will be asked to pay:', ...lines] : []);
});
