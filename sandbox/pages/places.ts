import { Hono } from 'hono';

import type { Env } from '../app';
import { addressOf, describePlace, placeSeeds } from '../data/places';

const plain = (text: string) => text.toLowerCase().normalize('NFD').replace(/\p{M}/gu, '');

/** Answers as the places service does: suggestions first, then the details of the chosen one. */
export function places() {
  const app = new Hono<Env>();
  app.get('/autocomplete/json', (c) => {
    const wanted = plain(c.req.query('input') ?? '').trim();
    const at = (place: (typeof placeSeeds)[number]) =>
      ` ${plain(describePlace(place))}`.indexOf(` ${wanted}`);
    // Those that begin with it come first: a country before its towns.
    const found = wanted
      ? placeSeeds.filter((place) => at(place) >= 0).sort((a, b) => Number(at(a) > 0) - Number(at(b) > 0))
      : [];
    return c.json({
      status: found.length ? 'OK' : 'ZERO_RESULTS',
      predictions: found.slice(0, 5).map((place) => ({
        place_id: `place-${placeSeeds.indexOf(place)}`,
        description: describePlace(place),
        types: addressOf(place)[0].types,
      })),
    });
  });
  app.get('/details/json', (c) => {
    const place = placeSeeds[Number(c.req.query('place_id')?.replace('place-', ''))];
    if (!place) return c.json({ status: 'NOT_FOUND' });
    return c.json({
      status: 'OK',
      result: {
        place_id: c.req.query('place_id'),
        formatted_address: describePlace(place),
        address_components: addressOf(place),
        geometry: { location: { lat: place.lat, lng: place.lng } },
      },
    });
  });
  return app;
}
