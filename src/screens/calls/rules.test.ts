import type { OrderDetails, SellerDetails } from '@/core/records';

import { isCallingOpen, isLate } from './rules';

test.each([
  [0, 0, false],
  [null, 0, false],
  [undefined, 0, false],
  [1, 0, true],
  [0, 1, true],
])('a client whose flag is %p is called by a seller whose flag is %p: %p', (ofOrder, ofSeller, isOpen) =>
  expect(
    isCallingOpen({ call_flag: ofOrder } as OrderDetails, { call_flag: ofSeller } as SellerDetails),
  ).toBe(isOpen),
);

test('it is late from five in the afternoon to seven in the morning', () =>
  expect([0, 6, 7, 16, 17, 23].filter(isLate)).toEqual([0, 6, 17, 23]));
