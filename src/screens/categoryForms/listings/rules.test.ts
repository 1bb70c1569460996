import type { SellerPricing } from '@/core/records';

import { isSame } from './rules';

test.each([
  [{ title: 'Lettering ', price: '45.50' }, true],
  [{ title: 'Lettering', price: '45.60' }, false],
  [{ title: 'Letters', price: '45.50' }, false],
])('a listing is known again however the server writes it: %j %s', (answers, expected) => {
  const row = { id: 1, title: 'Lettering', price: 45.5 } as SellerPricing;
  expect(isSame(row, answers)).toBe(expected);
});
