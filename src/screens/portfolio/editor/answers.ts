import { listIn, textOf } from '@/core/helpers';
import type { Amount, PortfolioImage, ServerText, ServiceSubCategory, ServiceTag } from '@/core/records';
import { CategoryId } from '@/domain/categories';
import { storedPlace, type PlaceEntry } from '@/domain/place';

import { artworkCollections, mediumsOf } from './lists';

export type StoredPlace = Pick<PortfolioImage, 'full_location' | 'city' | 'country' | 'lat' | 'lng'>;

export interface Answers {
  category: number;
  title: string;
  description: string;
  /** Of murals, in the order in which they were chosen. */
  tags: number[];
  subCategory: number | null;
  /** A photographer's kind of work within the sub-category. */
  kind: number | null;
  price: string;
  medium: string[];
  collection: string[];
  availability: string;
  /** As typed: what it means depends on the unit. */
  height: string;
  width: string;
  unit: string;
  place: PlaceEntry;
  /** Some picture was chosen that isn't stored yet. It goes by itself, and the device can't keep it. */
  picked: boolean;
}

/** What belongs to one category and means nothing in another. */
export const noDetails = {
  tags: [],
  subCategory: null,
  kind: null,
  price: '',
  medium: [],
  collection: [],
  availability: '',
  height: '',
  width: '',
  unit: 'cm',
} satisfies Partial<Answers>;

const sizeOf = (value: Amount | undefined) => (Number(value) === 0 ? '' : textOf(value));

/** What a list with commas names of those that are offered. */
const chosenIn = (list: ServerText | undefined, offered: { value: string }[]) =>
  (list ?? '').split(',').filter((each) => offered.some(({ value }) => value === each));

/** Tags are known by their ids: other categories have some of the same names. */
function tagsIn(list: PortfolioImage['tag_id'], category: number, tags: ServiceTag[]) {
  const ids = listIn(list).map(Number);
  const offered = tags.filter(({ category_id }) => category_id === category).map(({ tag_id }) => tag_id);
  return tags.length ? ids.filter((id) => offered.includes(id)) : ids;
}

/** Of a place that the seller leaves alone, or puts back, the server knows more than its text. */
const placeIn = ({ full_location, city, country, lat, lng }: PortfolioImage): StoredPlace => ({
  full_location,
  city,
  country,
  lat,
  lng,
});

/** `subCategories` are those that the seller offers. */
export function answersOf(
  artwork: PortfolioImage | undefined,
  category: number,
  tags: ServiceTag[],
  subCategories: ServiceSubCategory[],
): Answers {
  if (!artwork) {
    return { category, title: '', description: '', ...noDetails, place: storedPlace(''), picked: false };
  }
  const its = artwork.category_id;
  const known = tagsIn(artwork.tag_id, its, tags);
  return {
    category: its,
    title: artwork.image_title ?? '',
    description: artwork.image_description ?? '',
    tags: its === CategoryId.mural ? known : [],
    subCategory: subCategories.find(({ id }) => id === artwork.sub_category_id)?.id ?? null,
    kind: (its === CategoryId.photography && known.at(-1)) || null,
    price: textOf(artwork.price),
    medium: chosenIn(artwork.medium, mediumsOf(its)),
    collection: chosenIn(artwork.collection, artworkCollections),
    availability: artwork.availability ?? '',
    height: sizeOf(artwork.height),
    width: sizeOf(artwork.width),
    unit: artwork.unit ?? '',
    place: storedPlace(artwork.full_location, placeIn(artwork)),
    picked: false,
  };
}
