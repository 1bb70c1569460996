/*
 * Runs phoneNumbersIn on the same text for several countries, since a row of digits that means
 * nothing in one is a valid number in another. The first table holds figures that must not be
 * reported, the second numbers that must be, written between a date and a time.
 */
import { phoneNumbersIn } from './phoneNumbers';

/**
 * The lists of all countries are joined: an empty result means that none of them found a number,
 * and a number found in two countries appears twice.
 */
const found = (text: string, countries: string) =>
  countries
    .split(' ')
    .flatMap((country) => phoneNumbersIn(text, { mobile: null, country_abbra_name: country }));

// Different steps turn these down. "2500-3000" is a span of round figures and is blanked out
// before the library reads the text. "12500" has fewer than six digits. "2145678" has no leading
// 0, which the countries in its row require.
test.each([
  ['I could start on 24-12-2026', 'AE BE DE DK FI NO NZ SE'],
  ['I could start on 24 12 2026', 'AE BE DE DK FI NO SE'],
  ['from 24.12.2026 14.00 to 26.12.2026', 'AE DE DK FI NO SE'],
  ['24-12-2026, 26-12-2026', 'AE AT BE DE DK NO'],
  ['1.5.2026 - 1.6.2026 with 2 painters', 'AT FI SE'],
  ['I am away 2026-01-10 to 2026-02-10', 'DE DK FI SE'],
  ['Dec 24-26 2026', 'AE BE DK FI NO'],
  ['24.12.2026-26.12.2026 or 24-12-2026/26-12-2026', 'AE AT DK HK JE'],
  ['I am away 20.12-31.12', 'DK LV'],
  ['I am away 02/2026 - 04/2026', 'DE'],
  ['week 51-52 2026', 'BE DK IE NO'],
  ['Mural festivals 2019-2024', 'DE DK FI IE SE'],
  ['open 10.00-14.00', 'BE FI IE'],
  ['open 0900-1700', 'FI IT NL SE'],
  ['between 2500-3000, or 2 500 - 3 000 kr', 'AE BE DK FI SE'],
  ['10 000 - 15 000, or 1500/2500/3500', 'AE BE GB HK JP MX'],
  ['It costs 12500 and not 2500', 'AT LU'],
  ['AUD 12 500 000', 'AT BE IE SE'],
  ['boards of 1200-1500 mm', 'AT BE IE SE'],
  ['1350.00, or 2500.00 with 2 coats', 'AU LU'],
  ['22500.00 31050.00', 'IE LU US'],
  ['Invoice 20261204-01', 'CA IN JP LU US'],
  ['At -33.868820, 151.209290', 'AE BE DK LU NO'],
  ['I am free 16/01 17/01 18/01', 'FR IE IT JP NL SE'],
  ['RAL 3020 5015 6018', 'DE'],
  ['Licence 2145678', 'AT DE FI NZ SE'],
  ['Panels of 1200 2400 18 mm, parcel 1234567890', 'GB'],
  ['Toile 210 297 420, facture 202612051, colis 412 345 678', 'FR'],
])('no phone number: %s', (text, countries) => expect(found(text, countries)).toEqual([]));

test.each([
  ['20 12 20 26', 'DK'],
  ['20.12.20.26', 'DK'],
  ['20-12-20-26', 'DK'],
  ['06.12.10.20.15', 'FR'],
  ['06-12-10-20-15', 'FR'],
  ['0612345678', 'FR'],
  ['+33 6 12 34 56 78', 'FR GB'],
  ['07911 123456', 'GB'],
  ['447911123456', 'GB'],
  ['85 123 4567', 'IE'],
  ['33 6 12 34 56 78', 'FR'],
  ['(020) 7946 0958', 'GB'],
  ['0498 765 432', 'AU'],
  ['0498-765-432', 'AU'],
  ['(02) 9876 5432', 'AU'],
  ['(09) 377 4567', 'NZ'],
  ['021 123 4567', 'NZ'],
  ['+64 21 123 4567', 'NZ DE AU'],
  ['030/1234567', 'DE'],
  ['0664 1234567', 'AT'],
  ['621 123 456', 'LU'],
  ['621.12 34 56', 'LU'],
  ['050 123 4567', 'AE FI'],
  ['9123-4567', 'NO HK'],
  ['(503) 555-0199', 'US'],
  ['503.555.0199', 'US'],
])('a phone number: %s', (number, countries) =>
  expect(found(`On 24-12-2026 ring ${number} from 10:00`, countries)).toEqual(
    countries.split(' ').map(() => number),
  ),
);
