/*
 * Gathers a seller's record, service data and sub-categories into one object of values and small
 * lookups, on which the whole score is based. The lookups close over the arguments and are worked
 * out anew at each call, so they hold no state of their own.
 */
import { dayjs, serverDate } from '@/core/dates';
import { listIn } from '@/core/helpers/textOf';
import type {
  CommonServiceForSeller,
  SellerDetails,
  SellerPricing,
  ServiceSubCategory,
} from '@/core/records';

import { isChosen } from '../categories';

/** What the score asks of a seller's records. */
export function factsOf(
  seller: SellerDetails,
  service: CommonServiceForSeller,
  subCategories: ServiceSubCategory[],
) {
  // Without a creation date `isSinceApril` is true and `isSinceDecember` false, because
  // `!undefined` is true.
  const created = serverDate(seller.created_date);
  // Numbers, since they are compared with the numeric ids of the sub-categories.
  const specialties = listIn(seller.sub_category_id).map(Number);
  const pricesOf = (category: number) =>
    service.sellerPricing?.filter(({ category_id }) => category_id === category) ?? [];
  // None of these functions uses `this`, so callers can take them out by destructuring.
  return {
    seller,
    isIn: (category: number) => isChosen(seller, category),
    /** Workshops and tattoos were asked about from this day on, minimum amounts from the next one. */
    isSinceApril: !created?.isBefore(dayjs('2022-04-06')),
    isSinceDecember: Boolean(created?.isAfter(dayjs.utc('2022-11-30'))),
    hasPrice: (category: number) => pricesOf(category).length > 0,
    // A price with a title is a listing, such as a workshop, and is no minimum amount.
    hasMinimum: (category: number) =>
      pricesOf(category).some(({ title }: SellerPricing) => title === null || title === undefined),
    specialtiesOf(category: number) {
      const known = subCategories.filter(({ category_id }) => category_id === category);
      return { areKnown: known.length > 0, chosen: known.filter(({ id }) => specialties.includes(id)) };
    },
    chosenTags: listIn(seller.tag_id),
    tags: service.all_tags ?? [],
    images: service.artInfo?.[0]?.total_image ?? 0,
    photographsOf: (specialty: number) =>
      service.photography_images_count?.find((row) => row.sub_category_id === specialty)?.image_count ?? 0,
  };
}

export type Facts = ReturnType<typeof factsOf>;
