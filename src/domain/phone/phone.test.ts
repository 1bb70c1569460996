import { getCountries } from 'libphonenumber-js/min';

import { phoneCountries, searchCountries } from './countries';
import { joinPhone, noPhone, splitPhone, typedPhone } from './phone';

jest.mock('@/device/platform', () => ({ region: 'DE' }));

const find = (code: string) => phoneCountries().find(({ country }) => country === code)!;
const typed = (code: string, text: string) => joinPhone(typedPhone(text, find(code)));

test.each([
  ['AU', '0491 570 156', '+61491570156'],
  ['AU', '491570156', '+61491570156'],
  ['IT', '06 1234 5678', '+390612345678'],
  ['GB', '(07911) 123456', '+447911123456'],
  ['US', '415-555-2671', '+14155552671'],
  ['AG', '460 1234', '+12684601234'],
  // What a phone fills in by itself brings its own country.
  ['US', '+61 491 570 156', '+61491570156'],
  ['AG', '+1 268 460 1234', '+12684601234'],
  // So does one that begins with what is dialled for the plus, there or elsewhere.
  ['DE', '0033 6 12 34 56 78', '+33612345678'],
  ['AU', '0011 33 6 12 34 56 78', '+33612345678'],
  ['AU', '0033 6 12 34 56 78', '+33612345678'],
  ['US', '011 33 6 12 34 56 78', '+33612345678'],
  ['SG', '0033 6 12 34 56 78', '+33612345678'],
  // Too short for a number yet.
  ['AU', '4', '+614'],
  ['AU', '', '+61'],
])('in %s "%s" is %s', (country, text, whole) => expect(typed(country, text)).toBe(whole));

test.each([
  ['+61491570156', 'AU', 'AU 491570156', '+61491570156'],
  // The zero got in behind the code once.
  ['+610491570156', 'AU', 'AU 0491570156', '+61491570156'],
  ['+4915123456789', 'AU', 'DE 15123456789', '+4915123456789'],
  ['+12684601234', 'AG', 'AG 4601234', '+12684601234'],
  ['+12684601234', 'US', 'US 2684601234', '+12684601234'],
  // Several countries share the code, and the seller lives in none of them.
  ['+61491570156', 'NZ', 'AU 491570156', '+61491570156'],
  ['+14155552671', 'AU', 'US 4155552671', '+14155552671'],
  // A number of nowhere in particular stays whole.
  ['+44123', 'AU', 'GG +44123', '+44123'],
  // Without a code it is taken for one of the device's country.
  ['0151 23456789', 'AU', 'DE 015123456789', '+4915123456789'],
  [null, 'AU', ' ', ''],
])('%s of a seller in %s', (stored, own, parts, joined) => {
  const phone = splitPhone(stored, own);
  expect(`${phone.country} ${phone.national}`).toBe(parts);
  expect(joinPhone(phone)).toBe(joined);
});

test('nothing was entered', () => expect(joinPhone(noPhone)).toBe(''));

test('every country that has phones can be found by its name', () => {
  expect(
    phoneCountries()
      .map(({ country }) => country)
      .sort(),
  ).toEqual(getCountries().sort());
  expect(searchCountries('united k')).toEqual([
    { country: 'GB', name: 'United Kingdom', callingCode: '+44', flag: '🇬🇧' },
  ]);
  expect(searchCountries('(k')).toHaveLength(2);
});
