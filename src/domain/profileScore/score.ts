/*
 * Works out how complete a seller's profile is. The records are first turned into facts, which
 * four independent parts read: profile, portfolio, contact and terms. Each gives a percentage and
 * the names of what it misses; the percentages are then weighted into a total and the names joined
 * in the same order. Rounding happens in the parts and again in the total, so changing the order
 * of the sums can shift a result by one.
 */
import type { CommonServiceForSeller, SellerDetails, ServiceSubCategory } from '@/core/records';

import { ENOUGH_IMAGES } from '../artworks';
import { CategoryId } from '../categories';

import { factsOf, type Facts } from './facts';
import { profileItems } from './profile';

interface Part {
  /** A whole number from 0 to 100. */
  percent: number;
  missing: string[];
}

/** The shares are added one by one: that decides on which side of a half the sum falls. */
export function percentDone(done: number, all: number) {
  let sum = 0;
  // With nothing done the loop doesn't run, so the result is 0 even when `all` is 0.
  for (let item = 0; item < done; item++) sum += 100 / all;
  return Math.round(Math.min(sum, 100));
}

function profilePart(facts: Facts): Part {
  const items = profileItems(facts);
  const counted = items.filter(({ isExtra }) => !isExtra);
  // Undefined items lower the percentage, since they are counted but not done; comparing with
  // `false` keeps them out of the missing names. Extras are named although they aren't counted.
  return {
    percent: percentDone(counted.filter(({ isDone }) => isDone).length, counted.length),
    missing: items.filter(({ isDone }) => isDone === false).map(({ name }) => name),
  };
}

/**
 * Held between none and enough: with four as enough, 3 images give 75 and 7 give 100.
 */
const imagePercent = (count: number) => (Math.min(Math.max(count, 0), ENOUGH_IMAGES) * 100) / ENOUGH_IMAGES;

/** A photographer needs enough images of each chosen specialty, too. */
function portfolioPart({ images, isIn, specialtiesOf, photographsOf }: Facts): Part {
  const all = imagePercent(images);
  // The name carries the number still needed, so two images out of four give `art_work_2`.
  const missing = all < 100 ? [`art_work_${ENOUGH_IMAGES - Math.max(images, 0)}`] : [];
  const { areKnown, chosen } = specialtiesOf(CategoryId.photography);
  if (!isIn(CategoryId.photography) || !areKnown) return { percent: all, missing };
  // The leading 100 is the result when no specialty is chosen; `Math.min` of nothing would be
  // Infinity.
  const least = Math.min(100, ...chosen.map(({ id }) => imagePercent(photographsOf(id))));
  return {
    percent: Math.round((least + all) / 2),
    missing: least < 100 ? [...missing, 'art_work_photography'] : missing,
  };
}

const contacts = ['first_name', 'last_name', 'mobile', 'email', 'full_address'] as const;

function contactPart({ seller }: Facts): Part {
  const missing = contacts.filter((name) => !seller[name]);
  // Five contacts at 20 each make 100, so the factor has to change along with the list.
  return { percent: 100 - missing.length * 20, missing };
}

const termsPart = ({ seller }: Facts): Part =>
  seller.is_accepted_terms === 1 ? { percent: 100, missing: [] } : { percent: 0, missing: ['accept_terms'] };

/**
 * The weights add up to 1, so four full parts give 100.
 */
export const totalOf = (profile: number, portfolio: number, contact: number, terms: number) =>
  Math.round(profile * 0.7 + portfolio * 0.2 + contact * 0.05 + terms * 0.05);

/** How much of a profile is filled in, as a whole percentage, and the names of what is missing. */
export function profileScore(
  seller: SellerDetails,
  service: CommonServiceForSeller,
  subCategories: ServiceSubCategory[],
) {
  const facts = factsOf(seller, service, subCategories);
  // The names on the left rely on the order of the functions on the right.
  const [profile, portfolio, contact, terms] = [profilePart, portfolioPart, contactPart, termsPart].map(
    (part) => part(facts),
  );
  return {
    total: totalOf(profile.percent, portfolio.percent, contact.percent, terms.percent),
    profile: profile.percent,
    portfolio: portfolio.percent,
    missing: [profile, portfolio, contact, terms].flatMap((part) => part.missing),
  };
}
