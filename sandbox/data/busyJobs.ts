import { pick, random } from '../files/random';

import { clients } from './clients';
import type { JobSeed } from './jobs';

const JOBS = 2000;

const places: [city: string, area: string, lat: number, lng: number][] = [
  ['Melbourne', 'Victoria', -37.81, 144.96],
  ['Geelong', 'Victoria', -38.15, 144.36],
  ['Ballarat', 'Victoria', -37.56, 143.85],
  ['Frankston', 'Victoria', -38.14, 145.12],
  ['Bendigo', 'Victoria', -36.76, 144.28],
];
const wanted = [
  ['Pavement', 'A picture on the pavement that makes people stop.'],
  ['Menu board', 'Our menu on a blackboard, three metres wide, with room for the dish of the day.'],
  ['Festival square', 'One drawing a day for a week, while people watch.'],
  ['Shop sign', 'The name of our shop in gold on dark green.'],
  ['Window lettering', 'Opening hours on two windows.'],
];

/** More jobs than anyone can read: what is slow in a long list shows here. They are for chalk and signs. */
export function busyJobs(): JobSeed[] {
  const next = random('jobs');
  return Array.from({ length: JOBS }, (_, index) => {
    const [city, area, lat, lng] = pick(places, next);
    const [name, about] = pick(wanted, next);
    return [
      pick(clients, next).first_name,
      name === 'Shop sign' || name === 'Window lettering' ? 37 : 43,
      `${name} in ${city}`,
      about,
      100 * Math.ceil(next() * 60),
      1 + index / 20,
      {
        city,
        area,
        google_address: `${city} VIC, Australia`,
        lat: lat + next() / 20,
        lng: lng + next() / 20,
        ...(next() < 0.3 ? { width: 3, height: 2, unit: 'm' } : {}),
        ...(next() < 0.1 ? { discount_commission: 15 } : {}),
        ...(next() < 0.1 ? { currency: 'NZD' } : {}),
      },
    ];
  });
}
