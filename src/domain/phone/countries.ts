import { getCountryCallingCode, Metadata, type CountryCode } from 'libphonenumber-js/min';

import { region } from '@/device/platform';

import { countryNames } from './countryNames';

export interface PhoneCountry {
  /** Two letters, as in "AU". */
  country: string;
  name: string;
  /** With its plus, as in "+61". */
  callingCode: string;
  flag: string;
}

const flagOf = (country: string) =>
  String.fromCodePoint(...[...country].map((letter) => letter.charCodeAt(0) - 65 + 0x1f1e6));

/** Islands that share "+1" are known by it together with their area, as in "+1268". */
function callingCodeOf(country: string) {
  const code = getCountryCallingCode(country as CountryCode);
  if (code !== '1') return `+${code}`;
  const metadata = new Metadata();
  metadata.selectNumberingPlan(country as CountryCode);
  const area = String(metadata.numberingPlan?.leadingDigits() ?? '');
  return /^\d{3}$/.test(area) ? `+1${area}` : '+1';
}

let all: PhoneCountry[] | undefined;

export const phoneCountries = (): PhoneCountry[] =>
  (all ??= Object.entries(countryNames).map(([country, name]) => ({
    country,
    name,
    callingCode: callingCodeOf(country),
    flag: flagOf(country),
  })));

export const findCountry = (code: string) => phoneCountries().find(({ country }) => country === code);

/** Where the device is at home. */
export const homeCountry = (): PhoneCountry => findCountry(region) ?? findCountry('AU')!;

export function searchCountries(text: string) {
  const wanted = text.toLowerCase();
  return phoneCountries().filter(({ name }) => name.toLowerCase().includes(wanted));
}
