/*
 * Expands short lists of titles into full artworks and adds the clients who follow them or their
 * artists. Artworks get their ids by position once the list is flat, and followers then refer to
 * those ids by number. Sales do the same from their own file, so the order of the seeds matters
 * beyond this one.
 */
import type { PortfolioImage } from '../../src/core/records';
import { DAY, stamp } from '../clock';

import { clients } from './clients';

/**
 * The inherited sub_images is left out first because an extending interface couldn't give it an
 * incompatible type.
 */
export interface Artwork extends Omit<PortfolioImage, 'sub_images'> {
  is_active: 0 | 1;
  /** Its own records, each with an id like an artwork's. */
  sub_images: { image_id: number; image_link: string }[];
}

/** A client's interest in an artwork, or, without one, in the artist. */
interface Follower {
  id: number;
  seller_id: number;
  image_id: number | null;
  user_first_name: string;
  user_last_name: string;
  follow_date: string;
}

/**
 * The last entry applies to every title of its seed and overrides the defaults, so titles that
 * differ in price or size need seeds of their own.
 */
type Seed = [seller: number, category: number, titles: string[], more?: Partial<Artwork>];

/**
 * Add new titles at the end. One put in earlier moves all later ids up, and followers and sales
 * would then point at the wrong pictures: Morning over Fitzroy is the ninth title and so has id
 * 2009.
 */
const seeds: Seed[] = [
  [
    101,
    1,
    ['Bakery at Dawn', 'Laneway Birds', 'Station Underpass', 'The Seven Animals', 'Harbour Ships'],
    { tag_id: '2,6', unit: 'm', width: 6, height: 3 },
  ],
  [101, 32, ['Fox with Buttons', 'Tea Box No. 3', 'Map of a Garden']],
  [
    101,
    40,
    ['Morning over Fitzroy', 'River, Evening'],
    {
      price: 1400,
      availability: 'available',
      unit: 'cm',
      width: 90,
      height: 60,
      medium: 'acrylic paint',
      collection: 'landscape,nature',
    },
  ],
  [
    102,
    47,
    ['Vows by the River', 'First Dance', 'Rain on the Veil', 'The Long Table', 'Confetti'],
    { sub_category_id: 99, tag_id: '201' },
  ],
  [102, 47, ['Potter', 'Brothers'], { sub_category_id: 101, tag_id: '204' }],
  [103, 32, ['Sketchbook Page']],
  [106, 1, ['Sign for a Butcher', 'Numbers', 'Railway Wall', 'Letters for Nobody']],
  // More than anyone can load at once.
  [106, 37, Array.from({ length: 300 }, (_, index) => `Shop Sign ${index + 1}`)],
];

export function portfolio(now: Date, file: (name: string) => string) {
  const artworks: Artwork[] = seeds.flatMap(([seller_id, category_id, titles, more]) =>
    titles.map((image_title) => ({
      id: 0,
      seller_id,
      category_id,
      sub_category_id: 0,
      subcategory_id: null,
      tag_id: '',
      image_link: file(`art/${image_title}.png`),
      image_title,
      image_description: `${image_title}, from the artist’s own hand.`,
      price: null,
      availability: '',
      width: null,
      height: null,
      unit: null,
      collection: '',
      medium: '',
      full_location: '',
      city: '',
      country: '',
      lat: '',
      lng: '',
      time_taken: null,
      is_active: 1,
      sub_images: [],
      ...more,
    })),
  );
  // Ids can't be set while mapping, since the index there starts again with each seed. The 322
  // titles take 2001 to 2322, well below the 2901 where the additional pictures begin.
  artworks.forEach((artwork, index) => (artwork.id = 2001 + index));
  artworks[0].sub_images = [
    { image_id: 2901, image_link: file('art/Bakery, left.png') },
    { image_id: 2902, image_link: file('art/Bakery, right.png') },
  ];
  // A repeated pair is a further follower of the same artwork, not a mistake: 2001 has three. Each
  // seller has to be the one who owns the image.
  const interest: [seller: number, image: number | null][] = [
    [101, 2001],
    [101, 2001],
    [101, 2001],
    [101, 2002],
    [101, 2009],
    [101, null],
    [101, null],
    [102, 2011],
    [102, null],
  ];
  // Each entry takes the next client, so nine are needed. The first followed 3 days ago and the
  // last, at index 8, 3 + 8 * 9 = 75 days ago.
  const followers: Follower[] = interest.map(([seller_id, image_id], index) => ({
    id: 3001 + index,
    seller_id,
    image_id,
    user_first_name: clients[index].first_name,
    user_last_name: clients[index].last_name,
    follow_date: stamp(now.getTime() - (3 + index * 9) * DAY),
  }));
  return { artworks, followers };
}
