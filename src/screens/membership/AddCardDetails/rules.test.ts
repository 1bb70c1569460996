/*
 * Checks the rules of the card form: how typed text is shown, which errors a card gets on a given
 * day, and what goes into the request.
 */
import { emptyCard, errorsOf, requestOf, updateFormFields } from './rules';

/**
 * Months count from zero, so this is the first of June. A fixed day keeps the outcome for the
 * years '30' and '31' from changing with the calendar.
 */
const now = new Date(2031, 5, 1);
const whole = { number: '1234 1234 1234 1234', month: '04', year: '31', cvc: '123', name: 'A Sample' };

test.each<[keyof typeof emptyCard, string, string]>([
  ['number', '12345', '1234 5'],
  ['number', '1234-1234-1234-1234-99', '1234 1234 1234 1234'],
  ['number', '1234', '1234'],
  ['number', 'x', ''],
  ['month', '1', '1'],
  ['month', '2', '02'],
  ['month', '12', '12'],
  ['month', '13', '03'],
  ['month', '00', '00'],
  ['year', '2031', '20'],
  ['cvc', '12a34', '123'],
  ['name', ' A ', ' A '],
])('%s: "%s" is shown as "%s"', (field, typed, shown) => {
  expect(updateFormFields[field](typed)).toBe(shown);
});

// A number stands for how many errors are expected, an object for the exact errors.
test.each([
  [emptyCard, 5],
  [whole, 0],
  [{ ...whole, month: '1' }, { month: 'Please Enter Full Expiry Month' }],
  [{ ...whole, year: '3' }, { year: 'Please Enter Expiry Year' }],
  [{ ...whole, year: '30' }, { year: 'Invalid Expiry Year' }],
  [{ ...whole, cvc: '12' }, { cvc: 'Please Enter CVC Number' }],
])('%j', (card, expected) => {
  // The round trip through JSON drops the fields whose error is undefined, so counting keys counts
  // real errors. A card without errors becomes {} and gives 0.
  const errors = JSON.parse(JSON.stringify(errorsOf(card, now) ?? {}));
  if (typeof expected === 'number') expect(Object.keys(errors)).toHaveLength(expected);
  else expect(errors).toEqual(expected);
});

test('the request carries plain digits and the whole year', () => {
  expect(requestOf(whole, now)).toEqual({
    number: '1234123412341234',
    exp_month: '04',
    exp_year: '2031',
    cvc: '123',
    name: 'A Sample',
  });
});
