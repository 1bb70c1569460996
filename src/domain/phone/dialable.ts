import { getCountryCallingCode, parsePhoneNumberFromString, type CountryCode } from 'libphonenumber-js/min';

import { countryNames } from './countryNames';

/** The two letters of a country, by its English name. */
export const countryNamed = (name: string) =>
  Object.keys(countryNames).find((code) => countryNames[code] === name);

/**
 * A number as somebody wrote it, as it is dialled from anywhere. Without a plus it is one of the given country,
 * whether or not it carries that country's calling code already.
 */
export function dialable(written: string, country: string) {
  const number = written.replace(/^0+/, '').replace(/^\+0+/, '');
  if (number.startsWith('+')) return number;
  // Some countries keep their zero.
  const read = [written.replace(/^\+/, ''), number].map((text) =>
    parsePhoneNumberFromString(text, country as CountryCode),
  );
  const known = read.find((each) => each?.isValid());
  return known?.number ?? `+${getCountryCallingCode(country as CountryCode)}${number.replace(/\D/g, '')}`;
}
