import { Hono } from 'hono';

import type { Env } from '../app';

type Place = [
  city: string,
  state: string,
  stateShort: string,
  country: string,
  countryShort: string,
  lat: number,
  lng: number,
];

const known: Place[] = [
  ['Melbourne', 'Victoria', 'VIC', 'Australia', 'AU', -37.8136, 144.9631],
  ['Fitzroy', 'Victoria', 'VIC', 'Australia', 'AU', -37.7984, 144.9783],
  ['Sydney', 'New South Wales', 'NSW', 'Australia', 'AU', -33.8688, 151.2093],
  ['Brisbane', 'Queensland', 'QLD', 'Australia', 'AU', -27.4705, 153.026],
  ['Perth', 'Western Australia', 'WA', 'Australia', 'AU', -31.9523, 115.8613],
  ['Portland', 'Oregon', 'OR', 'United States', 'US', 45.5152, -122.6784],
  ['Austin', 'Texas', 'TX', 'United States', 'US', 30.2672, -97.7431],
  ['New York', 'New York', 'NY', 'United States', 'US', 40.7128, -74.006],
  ['London', 'England', 'England', 'United Kingdom', 'GB', 51.5074, -0.1278],
  ['Toronto', 'Ontario', 'ON', 'Canada', 'CA', 43.6532, -79.3832],
  ['Auckland', 'Auckland', 'Auckland', 'New Zealand', 'NZ', -36.8509, 174.7645],
  ['Berlin', 'Berlin', 'BE', 'Germany', 'DE', 52.52, 13.405],
  ['Zürich', 'Zürich', 'ZH', 'Switzerland', 'CH', 47.3769, 8.5417],
  ['', '', '', 'Australia', 'AU', -25.2744, 133.7751],
];

const part = (long_name: string, short_name: string, ...types: string[]) => ({
  long_name,
  short_name,
  types,
});

const plain = (text: string) => text.toLowerCase().normalize('NFD').replace(/\p{M}/gu, '');
const describe = ([city, , stateShort, country]: Place) =>
  city ? `${city} ${stateShort}, ${country}` : country;

/** Answers as the places service does: suggestions first, then the details of the chosen one. */
export function places() {
  const app = new Hono<Env>();
  app.get('/autocomplete/json', (c) => {
    const wanted = plain(c.req.query('input') ?? '');
    const found = known.filter((place) => wanted && plain(describe(place)).includes(wanted)).slice(0, 5);
    return c.json({
      status: found.length ? 'OK' : 'ZERO_RESULTS',
      predictions: found.map((place) => ({
        place_id: `place-${known.indexOf(place)}`,
        description: describe(place),
        structured_formatting: {
          main_text: place[0] || place[3],
          secondary_text: place[0] ? `${place[2]}, ${place[3]}` : '',
        },
        types: place[0] ? ['locality', 'political', 'geocode'] : ['country', 'political', 'geocode'],
      })),
    });
  });
  app.get('/details/json', (c) => {
    const place = known[Number(c.req.query('place_id')?.replace('place-', ''))];
    if (!place) return c.json({ status: 'NOT_FOUND' });
    const [city, state, stateShort, country, countryShort, lat, lng] = place;
    return c.json({
      status: 'OK',
      result: {
        place_id: c.req.query('place_id'),
        formatted_address: describe(place),
        address_components: [
          ...(city ? [part(city, city, 'locality', 'political')] : []),
          ...(state ? [part(state, stateShort, 'administrative_area_level_1', 'political')] : []),
          part(country, countryShort, 'country', 'political'),
        ],
        geometry: { location: { lat, lng } },
      },
    });
  });
  return app;
}
