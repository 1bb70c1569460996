/*
 * Decides which answers a seller is asked for and whether each one is given. The general answers
 * and pictures come first, then blocks that are added only for the chosen categories, some of them
 * depending on when the seller was created. The result is a flat list, from which the score takes
 * both its percentage and the names of what is missing. Nothing is stored here: everything is read
 * from the facts passed in.
 */
import type { SellerDetails } from '@/core/records';

import { CategoryId } from '../categories';

import type { Facts } from './facts';

/** One answer that the seller's categories ask for. */
interface Item {
  /**
   * Ends up in the list of missing names, so the checklist needs a row with the same value.
   */
  name: string;
  /** Nothing while that can't be told: then it counts, but nobody is asked for it. */
  isDone: boolean | undefined;
  /** It is asked for but costs nothing. */
  isExtra?: boolean;
}

type Answer = keyof SellerDetails;

/**
 * 0 is an answer here: a photographer who says 0 to `photography_paid_before` has answered.
 */
const isPresent = (value: unknown) => value !== '' && value !== null && value !== undefined;
/**
 * Stricter than `isPresent`: 0 and an empty array don't count, so a deposit of 0 is still missing.
 */
const isFilled = (value: unknown) =>
  isPresent(value) && value !== 0 && !(Array.isArray(value) && !value.length);

const answers: Answer[] = ['service_id', 'state_id', 'deposit_in_percentage', 'profile_name', 'description'];

/**
 * Used in place of `answers`, not on top of it, so it has to repeat the general ones. With three
 * pictures and the budget a muralist comes to 14 items.
 */
const muralAnswers: Answer[] = [
  'service_id',
  'state_id',
  'deposit_in_percentage',
  'open_to_projects',
  'price_per_sqrm',
  'typical_charge_for_mural_project',
  'mural_paint_tools',
  'profile_name',
  'existing_digital_design_work',
  'description',
];

const pictures: Answer[] = ['profile_image', 'cover_image', 'id_proof_link'];

const photographyAnswers: Answer[] = [
  'photography_experience',
  'photography_paid_before',
  'photography_processing_skills',
  'photography_studio_set_up',
];

/**
 * The keys become the names of the items, and their order here is the order in which they are
 * listed.
 */
const otherBudgets = {
  canvas_budget: CategoryId.canvas,
  mosaic_budget: CategoryId.mosaic,
  chalk_budget: CategoryId.chalk,
  nft_budget: CategoryId.nft,
  caligraphers_budget: CategoryId.caligraphy,
  portrait_budget: CategoryId.portrait,
  sketch_budget: CategoryId.sketch,
  jewellery_budget: CategoryId.jewellery,
  signwriting_budget: CategoryId.signwriting,
};

/** Each chosen specialty that has tags needs one of them. */
function hasTags({ tags, chosenTags, specialtiesOf }: Facts) {
  // With no specialty chosen `every` is true, so the missing specialty is reported once and not a
  // second time as a missing tag.
  return specialtiesOf(CategoryId.photography).chosen.every(({ id }) => {
    const own = tags.filter(
      ({ category_id, sub_category_id }) => category_id === CategoryId.photography && sub_category_id === id,
    );
    // The chosen tags are kept as text, hence `String`. A specialty for which no tags exist can't
    // be held against the seller.
    return !own.length || own.some(({ tag_id }) => chosenTags.includes(String(tag_id)));
  });
}

/** The items that count for this seller, in the order in which they are listed. */
export function profileItems(facts: Facts): Item[] {
  const { seller, isIn, isSinceApril, isSinceDecember, hasPrice, hasMinimum, specialtiesOf } = facts;

  // Both helpers keep the field's own name as that of the item; they differ only in how they treat
  // 0 and empty arrays.
  const filled = (name: Answer): Item => ({ name, isDone: isFilled(seller[name]) });
  const present = (name: Answer): Item => ({ name, isDone: isPresent(seller[name]) });
  const specialty = (name: string, category: number): Item => ({
    name,
    isDone: specialtiesOf(category).chosen.length > 0,
  });
  /** A minimum amount, which sellers have been asked for since December 2022. */
  const budget = (name: string, isDone: boolean): Item[] => (isSinceDecember ? [{ name, isDone }] : []);
  // The items come from a function, so that they are worked out only for a chosen category.
  const when = (category: number, items: () => Item[]) => (isIn(category) ? items() : []);

  const { mural, workshop, photography, makeUp, bodyArt, videography, tattoo, illustrator, sculpture } =
    CategoryId;
  // The order matters: the missing names are shown in it, so `mural_budget` comes before
  // `profile_image`.
  return [
    ...(isIn(mural) ? muralAnswers : answers).map(filled),
    ...when(mural, () => budget('mural_budget', hasPrice(mural))),
    ...pictures.map(present),
    ...when(workshop, () => {
      const list = { name: 'workshop_list', isDone: hasPrice(workshop) };
      // As an extra it is left out of the percentage but can still be named as missing.
      const least = { name: 'workshop_budget', isDone: hasMinimum(workshop), isExtra: !isSinceDecember };
      if (!isSinceApril) return [];
      // Between April and December the minimum is mentioned only along with a missing list. Such a
      // seller with the other eight answers has 8 of 9, or 89%; since December both count, which
      // makes 8 of 10, or 80%.
      return isSinceDecember || !list.isDone ? [list, least] : [list];
    }),
    ...when(photography, () => {
      // When no sub-categories of photography are known, the two items below stay undefined: they
      // lower the percentage but aren't named as missing.
      const { areKnown, chosen } = specialtiesOf(photography);
      return [
        { name: 'photography_sub_category', isDone: areKnown ? chosen.length > 0 : undefined },
        { name: 'tag_id', isDone: areKnown ? hasTags(facts) : undefined },
        ...photographyAnswers.map(present),
        ...budget('photography_budget', hasPrice(photography)),
      ];
    }),
    ...when(makeUp, () => [
      specialty('makeup_artist_sub_category', makeUp),
      ...budget('makeup_budget', hasMinimum(makeUp)),
    ]),
    ...when(bodyArt, () => [
      specialty('body_artist_sub_category', bodyArt),
      ...budget('body_artist_budget', hasMinimum(bodyArt)),
    ]),
    ...when(videography, () => [
      specialty('videographer_sub_category', videography),
      ...budget('videography_budget', hasPrice(videography)),
    ]),
    ...when(tattoo, () =>
      isSinceApril
        ? [specialty('tattoo_sub_category', tattoo), ...budget('tattoo_budget', hasPrice(tattoo))]
        : [],
    ),
    ...when(illustrator, () => budget('illustrator_budget', hasPrice(illustrator))),
    ...when(sculpture, () => [
      specialty('sculpture_sub_category', sculpture),
      present('sculpture_material'),
      present('sculpture_shipping'),
      ...budget('sculpture_budget', hasPrice(sculpture)),
    ]),
    ...Object.entries(otherBudgets).flatMap(([name, category]) =>
      when(category, () => budget(name, hasPrice(category))),
    ),
  ];
}
