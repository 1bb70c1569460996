import type { FormPart } from '@/core/api';
import type { PortfolioImage } from '@/core/records';
import { CategoryId } from '@/domain/categories';
import { plainAmount, typedSize } from '@/domain/money';
import { readPlace, type PlaceEntry } from '@/domain/place';

import type { PictureUpload } from '../uploadPicture';

import type { Answers, StoredPlace } from './answers';
import { fieldsOf } from './fields';
import type { Pictures, Slot } from './pictures';

/** What is saved: the answers, and the artwork as the server has it, if it was read. */
export interface Written {
  answers: Answers;
  artwork: PortfolioImage | undefined;
  sellerId: number | undefined;
}

type Request = Pick<PictureUpload, 'path' | 'fields'>;

function located({ place, stored }: PlaceEntry): Partial<Record<keyof StoredPlace, string | number | null>> {
  if (!place) return typeof stored === 'object' ? stored : {};
  const { city, country, isCountry } = readPlace(place);
  const { lat, lng } = place.geometry.location;
  return { full_location: place.description, city: city || (isCountry ? 'all' : ''), country, lat, lng };
}

function tagsOf({ category, tags, kind }: Answers) {
  if (category === CategoryId.mural) return tags.join();
  return category === CategoryId.photography ? (kind ?? '') : '';
}

const sizeIn = (typed: string, { unit }: Answers) => plainAmount(typedSize(typed, unit)) ?? typed;

/** The fields that describe the artwork itself. */
export function described({ answers, artwork, sellerId }: Written): FormPart[] {
  const asked = fieldsOf(answers);
  const tags = tagsOf(answers);
  const place = located(answers.place);
  return [
    ['category_id', answers.category],
    ['subcategory_id', artwork ? artwork.subcategory_id : 0],
    ['sub_category_id', 'subCategory' in asked ? (answers.subCategory ?? '') : ''],
    ['tags', tags],
    ['tag_id', tags],
    ['time_taken', artwork ? artwork.time_taken : ''],
    ['collection', 'collection' in asked ? answers.collection.join() : ''],
    ['medium', 'medium' in asked ? answers.medium.join() : ''],
    ['availability', answers.availability],
    ['is_active', 1],
    ['width', sizeIn(answers.width, answers)],
    ['height', sizeIn(answers.height, answers)],
    ['unit', answers.unit],
    ['price', answers.price],
    ['full_location', place.full_location ?? ''],
    ['city', place.city ?? ''],
    ['country', place.country ?? ''],
    ['lat', place.lat ?? ''],
    ['lng', place.lng ?? ''],
    ...signed({ answers, sellerId }),
  ];
}

/** What every picture of an artwork bears. */
const signed = ({ answers, sellerId }: Pick<Written, 'answers' | 'sellerId'>): FormPart[] => [
  ['image_title', answers.title.trim()],
  ['image_description', answers.description],
  ['seller_id', sellerId],
];

/** A new picture goes as a file, one that the server has by its address. */
const pictureIn = ({ picture }: Slot): FormPart =>
  picture?.file ? ['file', picture.file] : ['image_link', picture?.uri];

/** The artwork with its main picture: a new record, or its own. */
export const mainRequest = (written: Written, { main, subs }: Pictures): Request =>
  main.image_id === undefined
    ? {
        path: 'add_portfolio_images',
        fields: [
          ['sub_images', false],
          ['have_sub_images', 0],
          ['sub_images_count', 0],
          pictureIn(main),
          ...described(written),
        ],
      }
    : {
        path: 'update_portfolio_images',
        fields: [
          ['image_id', main.image_id],
          ['sub_images', false],
          ['have_sub_images', subs.length ? 1 : 0],
          ['sub_images_count', subs.length],
          pictureIn(main),
          ...described(written),
        ],
      };

/** Another picture: a new record that belongs to the artwork, or its own. */
export function subRequest(written: Written, { main, subs }: Pictures, slot: Slot): Request {
  const isNew = slot.image_id === undefined;
  return {
    path: isNew ? 'add_portfolio_images' : 'update_portfolio_images',
    fields: [
      ['image_id', isNew ? main.image_id : slot.image_id],
      ['sub_images_count', isNew ? subs.findIndex(({ key }) => key === slot.key) + 1 : subs.length],
      pictureIn(slot),
      ['sub_images', true],
      ['have_sub_images', 1],
      ...signed(written),
    ],
  };
}
