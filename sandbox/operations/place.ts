/*
 * Turns a chosen place into the address, country, currency and state fields of a seller. The
 * country's name picks an id and a currency from a small table, and that id picks the states to
 * search.
 */
import type { SellerDetails } from '../../src/core/records';
import { statesOf } from '../data/catalogue';

interface ChosenPlace {
  city?: string;
  state?: string;
  country?: string;
  countryShortName?: string;
  lat?: number;
  lng?: number;
}

const currencies: Record<string, [id: number, currency: string, sign: string]> = {
  'United States': [1, 'USD', '$'],
  Australia: [2, 'AUD', '$'],
  'New Zealand': [3, 'NZD', '$'],
  'United Kingdom': [4, 'GBP', '£'],
  Canada: [5, 'CAD', '$'],
  Germany: [6, 'EUR', '€'],
  Switzerland: [7, 'CHF', 'CHF'],
};

/** What a chosen place says about its seller. */
export function placeOf(place: ChosenPlace = {}): Partial<SellerDetails> {
  const { city = '', state = '', country = '', countryShortName = '', lat = null, lng = null } = place;
  // The name must match a key exactly; any other country, or none, gets id 99 and US dollars.
  const [country_id, currency, currency_sign] = currencies[country] ?? [99, 'USD', '$'];
  // A state that is named but not found gets id 100 below, and no state at all gets null.
  const known = statesOf(country_id).find(({ state_name }) => state_name === state);
  return {
    city,
    area: state,
    local_city_name: state,
    state_id: known?.id ?? (state ? 100 : null),
    country,
    country_name: country,
    country_abbra_name: countryShortName,
    country_id,
    currency,
    currency_sign,
    lat,
    lng,
  };
}
