import type { Offer } from '@/core/records';

import { choicesOf, whyNotSubmit } from './rules';

const offer = (draft: 0 | 1 | null, through?: (0 | 1 | '0' | null)[], more: Offer = {}): Offer => ({
  offer_items: [{ draft, is_make_an_offer: 1 }],
  buyer_payment_list: through && JSON.stringify(through.map((is_payout_payment) => ({ is_payout_payment }))),
  ...more,
});

test.each<[string, Offer, string[]]>([
  ['a draft', offer(1), ['submit', 'edit', 'remove']],
  ['a sent offer', offer(0), ['edit', 'attachInvoice', 'attachQuote', 'remove']],
  [
    'one that doesn’t say whether it was sent',
    offer(null),
    ['edit', 'attachInvoice', 'attachQuote', 'remove'],
  ],
  ['one paid through escrow', offer(0, [1]), ['edit', 'attachInvoice', 'attachQuote']],
  ['one paid by transfer, too', offer(0, [1, '0']), ['attachInvoice', 'attachQuote']],
  ['one whose payment says nothing', offer(0, [null]), ['attachInvoice', 'attachQuote']],
  ['one without a quote', offer(0, [1], { offer_items: [{ draft: 0 }] }), ['edit', 'attachInvoice']],
  ['one paid out', offer(1, undefined, { payment_detail: '[{"amount":5}]' }), ['submit', 'edit']],
])('%s can be changed as far as its money allows', (_, listed, expected) => {
  const choices = Object.entries(choicesOf(listed));
  expect(choices.filter(([, applies]) => applies).map(([name]) => name)).toEqual(expected);
});

const priced = (total: string | number, draft: 0 | 1 = 1) =>
  offer(draft, undefined, { total, currency: 'AUD' });

test.each<[string, Offer | undefined, RegExp | undefined]>([
  ['still there', priced('640.00'), undefined],
  ['deleted', undefined, /was deleted/],
  ['submitted', priced(640, 0), /has this offer already/],
  ['changed', priced(700), /was changed/],
  ['changed to another currency', { ...priced(640), currency: 'USD' }, /was changed/],
])('a draft goes to the client only as the seller sees it: %s', (_, now, reason) => {
  const why = whyNotSubmit(priced(640), now);
  if (reason) expect(why).toMatch(reason);
  else expect(why).toBeUndefined();
});
