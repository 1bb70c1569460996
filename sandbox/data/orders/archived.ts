/*
 * Makes 13 archived enquiries with ids 5201 to 5213, from 90 to 222 days old, each with a request
 * and a refusal. Each takes the client at its own index, so that list needs at least 13 entries.
 */
import { clients } from '../clients';

import type { OrderSeed } from './seed';

/**
 * Seven names for 13 orders, so the eighth is a fence again.
 */
const projects = [
  'Fence',
  'Food truck',
  'Bedroom wall',
  'Shop window',
  'Record sleeve',
  'Balcony',
  'Bar counter',
];

/** Enquiries that the seller laid aside: more than one page of them. */
export const archived = (): OrderSeed[] =>
  Array.from({ length: 13 }, (_, index) => ({
    id: 5201 + index,
    client: clients[index].first_name,
    status: index % 3 ? 5 : 8,
    daysAgo: 90 + index * 11,
    category: index % 2 ? 1 : 32,
    project: projects[index % projects.length],
    about: 'A small project that did not come about.',
    budget: 300 + index * 50,
    more: { is_archive: 1 },
    lines: [
      [0, 'B', `Hi Mara, could you paint my ${projects[index % projects.length].toLowerCase()}?`],
      [5, 'S', 'Thank you for asking! I am fully booked, but happy to recommend a colleague.'],
    ],
  }));
