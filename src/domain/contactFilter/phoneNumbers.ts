// Only this table knows which digits a country's numbers begin with; the smaller one takes any row for a number.
import {
  findPhoneNumbersInText,
  getCountryCallingCode,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/max';
import { parsePhoneNumberWithError, type CountryCode } from 'libphonenumber-js/min';

import { ShowMessage } from '@/core/notices';
import type { SellerDetails } from '@/core/records';

type Owner = Pick<SellerDetails, 'mobile' | 'country_abbra_name'>;

const day = '[0-3]?\\d';
const month = '(?:0?[1-9]|1[0-2])';
const year = '(?:19|20)\\d\\d';
const date = `(?:${day}[-./]${day}[-./](?:${year}|\\d\\d)|${year}[-./]${day}[-./]${day})`;
const time = '[0-2]?\\d[:.][0-5]\\d';
/** Numbers of invoices are often made of the date and a counter. */
const dated = `${year}(?:0[1-9]|1[0-2])[0-3]\\d-\\d{1,3}`;
const coordinates = '-?\\d\\d?\\.\\d{3,}, ?-?1?\\d\\d?\\.\\d{3,}';
const round = '(?:0[1-9]|[1-9]\\d*(?:[., ]\\d)?)00';
const amount = '[1-9]\\d{0,2}(?:(?:[., ]\\d{3})+|\\d{0,4})(?:[.,]\\d\\d?)?';
const amounts = `${amount}(?: ?[-–] ?${amount})?`;
const price = '[1-9]\\d{2,}[.,]\\d\\d';
const sign = '[$€£¥₹]';
const code = '(?:[A-Z]{2}D|EUR|GBP|CHF|INR|MXN|JPY|SEK|NOK|DKK)';

/** Dates, times, places, spans, prices and sizes, which some country's numbers look like. None is part of a longer row. */
const otherFigures = new RegExp(
  [
    `(?<![\\d+]|\\d[-./])(?:${[
      `${date}(?: ?[-–/] ?${date})*`,
      `${day}[./]${day} ?[-–] ?${day}[./]${day}`,
      `${day}[./]${year} ?[-–] ?${day}[./]${year}`,
      `\\d\\d? ?[-–/] ?\\d\\d?,? ${year}`,
      `${year}(?: ?[-–/] ?(?:${year}|\\d\\d))+`,
      `${day}/${month}(?: ${day}/${month})+(?! \\d)`,
      `${time} ?[-–] ?${time}`,
      dated,
      coordinates,
      // Other digits beside it would belong to a phone number.
      `(?<!\\d )${price}(?: ${price})*(?! \\d{2,4}(?!\\d))`,
      `${round}(?: ?[-–/] ?${round})+`,
    ].join('|')})(?!\\d|[-./]\\d)`,
    `(?<![\\d+] ?)${day} ${day} ${year}(?! ?\\d)`,
    `(?<=(?:${sign}|\\b${code}) ?)${amounts}(?![ \\d-]?\\d)`,
    `(?<![\\d+][ -]?)${amounts}(?= ?(?:${sign}(?!\\d)|(?:${code}|kr|[cmk]?m)\\b))`,
  ].join('|'),
  'g',
);

/** Where nearly any row of digits could be a number, though all begin with a 0 when they are written down. */
const beginWith0 = ['AT', 'AX', 'BG', 'DE', 'FI', 'FR', 'GB', 'ID', 'NZ', 'RS', 'SE'];

/** As people write a mobile number for WhatsApp: with the country's calling code and without the "+". */
function isMobileWithCode(number: string, country: CountryCode) {
  const read = parsePhoneNumberFromString(`+${number}`);
  // Not by the country: several share a code, and numbers of one belong to another.
  return read?.countryCallingCode === getCountryCallingCode(country) && read.getType() === 'MOBILE';
}

/** Some countries have numbers of four digits, which prices and years look like. */
const isTooShort = (number: string) => number.replace(/\D/g, '').length < 6;

/** Each number once, as it was written. */
export function phoneNumbersIn(text: string, { country_abbra_name }: Owner): string[] {
  const country = (country_abbra_name ?? undefined) as CountryCode | undefined;
  const isWritten = (number: string) =>
    !country || !beginWith0.includes(country) || /^[0+(]/.test(number) || isMobileWithCode(number, country);
  try {
    const searched = text.replace(otherFigures, (figures) => '_'.repeat(figures.length));
    const found = findPhoneNumbersInText(searched, country)
      .map(({ startsAt, endsAt }) => text.slice(startsAt, endsAt))
      .filter((number) => !isTooShort(number) && isWritten(number));
    return [...new Set(found)];
  } catch (error) {
    ShowMessage.consoleError(`ERROR with findPhoneNumbersInText:--- ${String(error)}`);
    return [];
  }
}

/** The seller's own number in bare digits, which no finder takes for a phone number. */
export function ownNumberIn(text: string, { mobile, country_abbra_name: country }: Owner) {
  if (!mobile) return undefined;
  try {
    const { nationalNumber } = parsePhoneNumberWithError(mobile, (country ?? undefined) as CountryCode);
    const digits = nationalNumber.replace(/^0+/, '');
    return digits && text.includes(digits) ? String(nationalNumber) : undefined;
  } catch (error) {
    ShowMessage.consoleError(`ERROR with parsePhoneNumber:--- ${String(error)}`);
    return undefined;
  }
}
