import type { BankAccount } from '@/core/records';

import { bankDetailsFor, lacksBankDetails } from './bankDetails';

const complete: BankAccount = {
  id: 1,
  account_holder_name: 'Mara',
  account_number: '1',
  bank_code: '2',
  swift_code: '3',
  ach_routing: '4',
  iban: '5',
  ifsc_code: '6',
  institution_number: '7',
  transit_number: '8',
};

test.each([
  ['Australia', 'account_holder_name account_number bank_code'],
  ['united kingdom', 'account_holder_name account_number bank_code'],
  ['India', 'account_holder_name account_number ifsc_code swift_code'],
  ['Switzerland', 'account_holder_name account_number bank_code swift_code'],
  ['CANADA', 'account_holder_name account_number ach_routing institution_number transit_number'],
  ['United States', 'account_holder_name account_number ach_routing'],
  ['Spain', 'account_holder_name swift_code iban'],
  ['Ireland', 'account_holder_name swift_code iban'],
  ['AU', 'account_holder_name account_number swift_code'],
  [null, 'account_holder_name account_number swift_code'],
])('who lives in %s is paid with %s', (country, needed) => {
  const names = Object.keys(complete) as (keyof BankAccount)[];
  const missed = names.filter((name) => lacksBankDetails([{ ...complete, [name]: null }], country));
  expect(missed.sort()).toEqual(needed.split(' ').sort());
});

test('the last account counts; blanks and fields that the server leaves out are no gaps', () => {
  const bare = { id: 2, account_holder_name: ' ', bank_code: '' };
  expect(lacksBankDetails([], 'Australia')).toBe(true);
  expect(lacksBankDetails([complete, bare], 'Australia')).toBe(true);
  expect(lacksBankDetails([bare, complete], 'Australia')).toBe(false);
  expect(lacksBankDetails([bare], 'United States')).toBe(false);
});

test('forms ask for the bank’s name everywhere, and for the bank code in India', () => {
  expect(bankDetailsFor('India')).toEqual([
    'account_holder_name',
    'account_number',
    'bank_name',
    'ifsc_code',
    'bank_code',
    'swift_code',
  ]);
});
