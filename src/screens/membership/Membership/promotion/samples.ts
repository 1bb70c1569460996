/*
 * Holds the reviews and client logos for the two carousels, and the flag that tells whether they
 * may be shown. Two small builders derive the image addresses from `config.assetsUrl`, so an entry
 * states only its id or name and its words. The lists are built once, when the module loads.
 */
import { config } from '@/core/config';

/**
 * SAMPLES: these artists, clients and reviews are invented. Put the marketplace's own in their place and set
 * `areSamples` to false; until then no build for the stores shows them.
 */
const areSamples = true;

/**
 * As long as `areSamples` is true, `config.showsSamples` decides; once it is false, this is true
 * whatever the config says.
 */
export const mayBeShown = !areSamples || config.showsSamples;

export interface Testimonial {
  /**
   * Names both image files and is the React key of the page, so it must be unique in the list.
   */
  sellerId: number;
  artwork: string;
  portrait: string;
  name: string;
  place: string;
  review: string;
}

export interface ClientLogo {
  /**
   * React key of the logo, and for the first logo on a page also the key of that page.
   */
  key: number;
  logo: string;
  name: string;
  /** All others are drawn in black. */
  keepsColours?: boolean;
}

/**
 * Both pictures hang on the id: 9001 gives `/testimonials/art/9001.png` and
 * `/testimonials/people/9001.png`. A changed id needs renamed files.
 */
const testimonial = (sellerId: number, name: string, place: string, review: string): Testimonial => ({
  sellerId,
  artwork: `${config.assetsUrl}/testimonials/art/${sellerId}.png`,
  portrait: `${config.assetsUrl}/testimonials/people/${sellerId}.png`,
  name,
  place,
  review,
});

export const testimonials = [
  testimonial(
    9001,
    'Liv',
    'Bergen, Norway',
    'Our stairwell was the place nobody looked at. Now people take the stairs.',
  ),
  testimonial(
    9002,
    'Joaquín',
    'Valencia, Spain',
    'Three sketches in a week, and the second one was it. The wall looks even better than the drawing.',
  ),
  testimonial(
    9003,
    'Esme',
    'Leeds, United Kingdom',
    'She listened to four flatmates with four opinions. Everybody got what they wanted.',
  ),
  testimonial(9004, 'Kwame', 'Accra, Ghana', 'On time, on budget, and he swept the pavement afterwards.'),
  testimonial(
    9005,
    'Yuki',
    'Vancouver, Canada',
    'A portrait of our old dog that made my father cry. I can’t say more than that.',
  ),
  testimonial(
    9006,
    'Bruna',
    'Porto, Portugal',
    'The sign is the first thing customers talk about. The bread comes second.',
  ),
  testimonial(
    9007,
    'Callum',
    'Hobart, Australia',
    'He painted through two days of rain under a tarpaulin. The mural doesn’t show it.',
  ),
  testimonial(
    9008,
    'Nadia',
    'Tunis, Tunisia',
    'Clear about the price from the start. No surprises but the good kind.',
  ),
  testimonial(
    9009,
    'Oskar',
    'Malmö, Sweden',
    'The children of the whole school may point at a fish and say: I did that one.',
  ),
  testimonial(
    9010,
    'Anjali',
    'Wellington, New Zealand',
    'We sent a photograph of an empty office. She saw a forest in it.',
  ),
  testimonial(
    9011,
    'Mateo',
    'Austin, United States',
    'The canvas arrived well packed, with a note on how to hang it. We have ordered another one.',
  ),
];

/**
 * The file is found by the client's name, encoded because names may hold spaces and signs:
 * "Harbour & Finch" becomes `Harbour%20%26%20Finch.svg`. Renaming a client therefore changes which
 * file is asked for.
 */
const client = (key: number, name: string): ClientLogo => ({
  key,
  logo: `${config.assetsUrl}/clients/${encodeURIComponent(name)}.svg`,
  name,
});

/**
 * The order here is the order on screen, cut into pages by `ClientCarousel`.
 */
export const clients = [
  client(1, 'Harbour & Finch'),
  client(2, 'Oatfield'),
  client(3, 'Northlight'),
  client(4, 'Casa Tilde'),
  client(5, 'Brindle'),
  client(6, 'Moss Lane'),
  client(7, 'Pelham Works'),
  client(8, 'Quince'),
  client(9, 'Saltbox'),
  client(10, 'Threadneed'),
  { ...client(11, 'Papaya Post'), keepsColours: true },
  client(12, 'Umber Hotel'),
  client(13, 'Vellichor'),
  client(14, 'Wrenhouse'),
  client(15, 'Zephyr Row'),
];
