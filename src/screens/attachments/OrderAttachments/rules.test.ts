import type { OrderDetails, SellerDetails } from '@/core/records';

import { hasShortcuts, sortAttachments } from './rules';

const at = (name: string) => `https://files.test/${name}`;

test('sorts the files of all messages by kind and leaves out what has none', () => {
  const marked = at('Offer.pdf?v=${Date.now()}');
  const messages = [
    { chat_img: `${at('a.JPG')},,${marked}` },
    {},
    {
      chat_img: [at('b.jpg?x=1'), at('c.psd'), at('d.aac'), at('e.acc'), at('f.mkv'), at('a.JPG')].join(','),
    },
    { chat_img: `${at('g.MOV')},file:///etc/h.png` },
  ];
  expect(sortAttachments(messages)).toEqual({
    images: [at('a.JPG'), at('a.JPG')],
    videos: [at('g.MOV')],
    audios: [at('e.acc')],
    files: [marked, at('f.mkv')],
  });
});

test.each<[string, Partial<OrderDetails>, Partial<SellerDetails>, boolean, boolean]>([
  ['an order in work', {}, {}, false, true],
  ['an archived order', { is_archive: 1 }, {}, false, false],
  ['an order outside the membership', {}, {}, true, false],
  ['a missing card', {}, { credit_card: 1, credit_card_customer_id: null }, false, false],
  ['a smaller budget', { job_budget: 999 }, { credit_card: 1, credit_card_customer_id: '' }, false, true],
  ['a record that says nothing of cards', {}, { credit_card: 1 }, false, true],
])('%s', (_, order, seller, suspended, shown) =>
  expect(
    hasShortcuts({ job_budget: 1000, ...order } as OrderDetails, seller as SellerDetails, suspended),
  ).toBe(shown),
);
