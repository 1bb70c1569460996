/*
 * Builds the orders of sellers outside the main story, in the short form of OrderSeed, where times
 * are hours counted from the order's arrival. None of the seeds says whose order it is, so whoever
 * expands them has to bring the seller. Most orders are written out by hand, while those for stone
 * figures are mapped from a list of names. Every call makes new objects, so changing one result
 * leaves the next one as it was. Only the photographs need the sandbox's data, for the address of
 * a picture sent in the chat.
 */
import { clients } from '../clients';

import type { Growing, OrderSeed } from './seed';

/**
 * The hours have to fit inside the age of an order, or messages and payments would lie in the
 * future. Order 6003 came in 30 days ago, which is 720 hours: its deposit of 570 was paid at hour
 * 40 and released at 200, and the other 1330 has been held since hour 300. The two parts add up to
 * the item's 1900, a sum to keep when changing either side. Order 6004 names its own currency, so
 * its 1050 isn't in the same money as an offer without one.
 */
export const photographs = ({ data: { file } }: Growing): OrderSeed[] => [
  {
    id: 6001,
    client: 'Daniel',
    status: 2,
    daysAgo: 4,
    category: 47,
    project: 'Engagement at the river',
    about: 'Two hours at sunset, about forty pictures.',
    budget: 800,
    unread: 1,
    more: { is_accessible: 1 },
    lines: [
      [0, 'B', 'Would you photograph our engagement by the river?'],
      [1, 'S', 'Congratulations! Which evening suits you?', { chat_img: file('art/river.png') }],
      [20, 'B', 'Friday, if the weather holds.'],
    ],
  },
  {
    id: 6002,
    client: 'Mei',
    status: 1,
    daysAgo: 1,
    category: 47,
    project: 'Catalogue pictures',
    about: 'Sixty products on white for our spring catalogue.',
    budget: 2600,
    unread: 1,
    lines: [[0, 'B', 'We have sixty products to photograph before March. Are you free?']],
  },
  {
    id: 6003,
    client: 'Tom',
    status: 4,
    daysAgo: 30,
    category: 47,
    project: 'School portraits',
    about: 'Portraits of 120 pupils in two days.',
    budget: 1900,
    more: { earns: 'silver' },
    lines: [
      [0, 'B', 'We need portraits of 120 pupils.'],
      [4, 'S', 'Two days will do. I bring the lights.'],
    ],
    offers: [
      {
        at: 20,
        items: [['Two days of portraits', 1900]],
        parts: [
          ['Deposit Required', 570, 'released', 40, 200],
          ['Remaining Amount', 1330, 'held', 300],
        ],
      },
    ],
  },
  {
    id: 6004,
    client: 'Rosa',
    status: 7,
    daysAgo: 120,
    category: 47,
    project: 'Band portraits',
    about: 'Five musicians and a van.',
    budget: 700,
    lines: [
      [0, 'B', 'Five musicians, one van, half a day?'],
      [300, 'S', 'All pictures are in your folder now. Thank you for the noise!'],
    ],
    // The band was on tour from Australia.
    offers: [
      {
        at: 20,
        currency: 'AUD',
        items: [['Half a day of portraits', 1050]],
        parts: [['Full Amount', 1050, 'released', 40, 320]],
      },
    ],
  },
];

/** Of a seller whose part in a price grows with it. */
export const drawings = (): OrderSeed[] => [
  {
    id: 7001,
    client: 'Mei',
    status: 1,
    daysAgo: 1,
    category: 32,
    project: 'Menu drawings',
    about: 'Forty small drawings for the menus of three restaurants.',
    budget: 14000,
    unread: 1,
    lines: [[0, 'B', 'Our three restaurants get new menus. Would you draw forty dishes for them?']],
  },
  {
    id: 7002,
    client: 'Rosa',
    status: 2,
    daysAgo: 28,
    category: 40,
    project: 'Canvas for a kitchen',
    about: 'One of the menu drawings, a metre wide.',
    more: { quite_otp: 1 },
    lines: [[0, 'B', 'Could I have the artichoke on canvas?']],
  },
];

/**
 * Position decides nearly everything about these orders. Index 0 gives order 7101, 400 days old
 * with status 7; index 5 gives 7106, 50 days old with status 4. Even that last one is old enough
 * for its payment to be released, since hour 300 is twelve and a half days in. The client is taken
 * from the same index, so the list of clients needs at least as many entries as this one. A review
 * elsewhere names order 7101 and Hannah, which agrees with the order only while she is first among
 * the clients.
 */
const figures = ['Heron', 'Sleeping dog', 'Reading child', 'Wave', 'Two hands', 'Fountain'];

/** All that the highest tier asks for: five finished orders, one under way, and nothing left to pay. */
export const sculptures = (): OrderSeed[] =>
  figures.map((figure, index) => ({
    id: 7101 + index,
    client: clients[index].first_name,
    status: index < 5 ? 7 : 4,
    daysAgo: 400 - index * 70,
    category: 35,
    project: figure,
    about: `${figure}, carved in stone for a garden.`,
    budget: 1800,
    lines: [[0, 'B', `Could you carve this for our garden? We think of: ${figure.toLowerCase()}.`]],
    offers: [
      {
        at: 20,
        items: [['A figure of stone', 1800]],
        parts: [['Full Amount', 1800, 'released', 40, 300]],
      },
    ],
  }));

/** A rejected artist only has answers to jobs. */
export const applications = (): OrderSeed[] => [
  {
    id: 6101,
    client: 'Wanjiru',
    status: 1,
    daysAgo: 150,
    category: 35,
    project: 'Garden figure',
    about: 'A figure of stone for a hotel garden.',
    budget: 4000,
    more: { job_id: 705 },
    lines: [[0, 'S', 'I carve sandstone and could show you three figures of that size.']],
  },
];

/** Shows a new artist what a lead looks like. */
export const sample = (): OrderSeed[] => [
  {
    id: 6501,
    client: 'Hannah',
    status: 1,
    category: 32,
    project: 'A picture for our hallway',
    about: 'A small picture of our house, to hang beside the front door.',
    budget: 400,
    unread: 1,
    more: { product_tour: 1 },
    lines: [[0, 'B', 'Would you paint our house for us? It is the one with the blue door.']],
  },
];
