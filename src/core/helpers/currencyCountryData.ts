import { currencyCountryList } from './currencyCountryList';

type Entry = (typeof currencyCountryList)[number];

const upper = ({ countryName }: Entry) => countryName.toUpperCase();

/** One entry for each currency, in the order of the first country that uses it. */
export function currencyCountryData(): Entry[] {
  const byName = [...currencyCountryList].sort((a, b) => (upper(a) < upper(b) ? -1 : 1));
  const first = new Map<string, Entry>();
  for (const country of byName) {
    if (!first.has(country.currencyCode)) first.set(country.currencyCode, country);
  }
  return [...first.values()];
}
