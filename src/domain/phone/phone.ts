import {
  AsYouType,
  parseIncompletePhoneNumber,
  parsePhoneNumberFromString,
  type CountryCode,
} from 'libphonenumber-js/min';

import { findCountry, homeCountry, phoneCountries, type PhoneCountry } from './countries';

/** A phone number as it is entered. All of it is empty until somebody chooses a country or types. */
export interface Phone {
  country: string;
  /** With its plus, as in "+61". */
  callingCode: string;
  /** Digits, as they are dialled within the country. */
  national: string;
}

export const noPhone: Phone = { country: '', callingCode: '', national: '' };

const phoneIn = ({ country, callingCode }: PhoneCountry, national = ''): Phone => ({
  country,
  callingCode,
  national,
});

/** A number that begins with a plus, or with what is dialled for it in the country: "011" in the US. */
function wholeNumber(digits: string, { country }: PhoneCountry) {
  const typing = new AsYouType(country as CountryCode);
  typing.input(digits);
  return typing.isInternational() ? typing.getNumber() : undefined;
}

/** What a seller types for a country. A whole number, as phones fill it in, brings its own. */
export function typedPhone(text: string, country: PhoneCountry): Phone {
  const national = parseIncompletePhoneNumber(text);
  // Most of the world dials "00" and writes it everywhere, also in Singapore, where "003" is dialled for the plus, too.
  // No country's code is 11: those digits belong to Australia's "0011".
  const whole = wholeNumber(national.replace(/^00(?!11)/, '+'), country);
  const found = whole?.isValid() && whole.country && findCountry(whole.country);
  return whole && found ? phoneIn(found, afterCode(whole.number, found)) : phoneIn(country, national);
}

const afterCode = (number: string, { callingCode }: PhoneCountry) =>
  parseIncompletePhoneNumber(number).slice(callingCode.length);

/**
 * The number as the whole world dials it. The zero that most countries put before their own numbers doesn't
 * go behind the calling code; Italy's does.
 */
export function joinPhone({ country, callingCode, national }: Phone): string {
  if (!national || national.startsWith('+')) return national || callingCode;
  const number = parsePhoneNumberFromString(national, country as CountryCode)?.number;
  return number?.startsWith(callingCode) ? number : callingCode + national;
}

/**
 * A stored number taken apart. Where several countries share its code, the seller's own decides, else what the
 * number itself tells.
 */
export function splitPhone(stored: string | null | undefined, ownCountry: string | null | undefined): Phone {
  if (!stored) return noPhone;
  const fitting = phoneCountries().filter(({ callingCode }) => stored.startsWith(callingCode));
  if (!fitting.length) return typedPhone(stored, homeCountry());
  const country = fitting.length === 1 ? fitting[0] : fitting.find((each) => each.country === ownCountry);
  return country ? phoneIn(country, afterCode(stored, country)) : typedPhone(stored, fitting[0]);
}
