/*
 * Checks the score through `profileScore`, from the seller's records to the percentages and
 * missing names, and the rounding through its two helpers. Each case starts from a seller who has
 * answered everything asked of everybody and changes only what it is about, so a lower percentage
 * can be traced to that change. The last test ties the names to the checklist, which has to know
 * every one that turns up there.
 */
import type { CommonServiceForSeller, SellerDetails } from '@/core/records';

import { rowsFor } from './checklist';
import { percentDone, profileScore, totalOf } from './score';

/**
 * Only categories 47 and 48 have sub-categories here; for the others the specialties count as
 * unknown.
 */
const subCategories = [
  { id: 99, category_id: 47, sub_category_name: 'Wedding' },
  { id: 101, category_id: 47, sub_category_name: 'Portrait' },
  { id: 26, category_id: 48, sub_category_name: 'Bridal' },
];

/**
 * The three dates lie on either side of the days from which sellers are asked for more: after
 * both, between April and December 2022, and before both.
 */
const AFTER = '2023-05-01 00:00:00';
const BETWEEN = '2022-08-01 00:00:00';
const BEFORE = '2021-05-01 00:00:00';

/** All that everybody is asked for. */
const complete: SellerDetails = {
  seller_id: 1,
  created_date: AFTER,
  service_id: '56',
  state_id: 7,
  deposit_in_percentage: 30,
  profile_name: 'Ada',
  description: 'Paints',
  profile_image: 'a.png',
  cover_image: 'b.png',
  id_proof_link: 'c.pdf',
  first_name: 'Ada',
  last_name: 'K',
  mobile: '1',
  email: 'a@b.test',
  full_address: 'Here',
  is_accepted_terms: 1,
};

const muralAnswers = {
  open_to_projects: '["Indoor"]',
  price_per_sqrm: 100,
  typical_charge_for_mural_project: 500,
  mural_paint_tools: '["Brush"]',
  existing_digital_design_work: 'yes',
};

/**
 * Without a title it is a minimum amount, with one a listing.
 */
const price = (category_id: number, title: string | null = null) => ({ id: 1, category_id, title });

/**
 * Four images are given by default, so that the portfolio is full unless a case says otherwise. A
 * service passed in can replace them through its own `artInfo`.
 */
const score = (seller: Partial<SellerDetails>, service: CommonServiceForSeller = {}, known = subCategories) =>
  profileScore({ ...complete, ...seller }, { artInfo: [{ total_image: 4 }], ...service }, known);

const muralist = { service_id: '1', ...muralAnswers };

// The percentages follow from the number of items. Everybody has eight, so two missing pictures
// leave 6 of 8, or 75. A muralist has 14, of which ten give 71.4, rounded to 71. The missing names
// are compared in order as well.
test.each<[string, Partial<SellerDetails>, CommonServiceForSeller, number, string[]]>([
  ['eight answers', {}, {}, 100, []],
  ['six of eight', { cover_image: '', id_proof_link: null }, {}, 75, ['cover_image', 'id_proof_link']],
  ['0 as a deposit is no answer', { deposit_in_percentage: 0 }, {}, 88, ['deposit_in_percentage']],
  ['a muralist', muralist, { sellerPricing: [price(1)] }, 100, []],
  [
    'a muralist with ten of fourteen',
    { ...muralist, open_to_projects: '', price_per_sqrm: 0, profile_image: null },
    {},
    71,
    ['open_to_projects', 'price_per_sqrm', 'mural_budget', 'profile_image'],
  ],
  ['minimum amounts count since December 2022', { ...muralist, created_date: BETWEEN }, {}, 100, []],
  ['" 1" and "10" are no mural', { service_id: '10, 1' }, {}, 100, []],
  ['a workshop without prices', { service_id: '41' }, {}, 80, ['workshop_list', 'workshop_budget']],
  [
    'a listing is no minimum amount',
    { service_id: '41' },
    { sellerPricing: [price(41, 'Spray for beginners')] },
    90,
    ['workshop_budget'],
  ],
  [
    'an older workshop is asked for its minimum, which costs nothing',
    { service_id: '41', created_date: BETWEEN },
    {},
    89,
    ['workshop_list', 'workshop_budget'],
  ],
  ['the oldest sellers are not asked', { service_id: '41,44', created_date: BEFORE }, {}, 100, []],
  [
    'no specialty',
    { service_id: '48', sub_category_id: '' },
    { sellerPricing: [price(48)] },
    90,
    ['makeup_artist_sub_category'],
  ],
])('the profile: %s', (_, seller, service, percent, missing) => {
  const result = score(seller, service);
  expect([result.profile, result.missing]).toEqual([percent, missing]);
});

/**
 * Created before December 2022, so that no budget is asked for. The 0 and the '[]' are there as
 * answers that count as present.
 */
const photographer = {
  service_id: '47',
  created_date: BETWEEN,
  photography_experience: 3,
  photography_paid_before: 0,
  photography_processing_skills: '[]',
  photography_studio_set_up: 1,
} as const;

/**
 * One tag for each specialty of category 47, so tag 201 satisfies 99 but not 101.
 */
const tags = [
  { tag_id: 201, tag_name: 'Ceremony', category_id: 47, sub_category_id: 99 },
  { tag_id: 203, tag_name: 'Family', category_id: 47, sub_category_id: 101 },
];

const photographs = (...counts: [sub_category_id: number, image_count: number][]) =>
  counts.map(([sub_category_id, image_count]) => ({ sub_category_id, image_count }));

// The portfolio is the mean of all images and the weakest chosen specialty. Two images with no
// specialty give (100 + 50) / 2 = 75. One image of specialty 101 gives 25, and (25 + 100) / 2 =
// 62.5 is rounded to 63.
test.each<[string, Partial<SellerDetails>, CommonServiceForSeller, number, string[]]>([
  ['no specialty needs neither tags nor images', {}, {}, 75, ['photography_sub_category', 'art_work_2']],
  [
    'each specialty needs a tag and four images',
    { sub_category_id: '99,101', tag_id: '201' },
    { photography_images_count: photographs([99, 4], [101, 1]), artInfo: [{ total_image: 5 }] },
    63,
    ['tag_id', 'art_work_photography'],
  ],
  [
    'everything is there',
    { sub_category_id: '99', tag_id: '201,5' },
    { photography_images_count: photographs([99, 4]), artInfo: [{ total_image: 4 }] },
    100,
    [],
  ],
])('a photographer: %s', (_, seller, service, portfolio, missing) => {
  const result = score(
    { ...photographer, ...seller },
    { all_tags: tags, artInfo: [{ total_image: 2 }], ...service },
  );
  expect([result.portfolio, result.missing]).toEqual([portfolio, missing]);
});

test('while the specialties are unknown a photographer isn’t asked for them, and can’t be complete', () => {
  const { profile, missing } = score(photographer, {}, []);
  // Eight general items and six for photography make 14. The specialty and the tag can't be told,
  // which leaves 12 of 14, or 86, with nothing named.
  expect([profile, missing]).toEqual([86, []]);
});

// The number in the name is how many images are still needed, and more than enough gives no more
// than 100.
test.each([
  [0, 'art_work_4', 0],
  [3, 'art_work_1', 75],
  [7, undefined, 100],
])('%p images', (total_image, missing, percent) => {
  const result = score({}, { artInfo: [{ total_image }] });
  expect([result.missing[0], result.portfolio]).toEqual([missing, percent]);
});

test('sums that end just below a half are rounded down', () => {
  // Exactly, 15 of 24 is 62.5 and would become 63. Adding 100 / 24 fifteen times ends a little
  // below that.
  expect(percentDone(15, 24)).toBe(62);
  // 45 * 0.7 is 31.499999999999996 in floating point, not 31.5.
  expect(totalOf(45, 0, 0, 0)).toBe(31);
  expect(totalOf(85, 0, 20, 0)).toBe(60);
  expect(totalOf(100, 100, 100, 100)).toBe(100);
});

test('whatever is missing has its row in the checklist', () => {
  // The ids 0 to 59 as one list, so that the blocks of many categories are asked for at once.
  const everything = Array.from({ length: 60 }, (_, category) => category).join(',');
  const empty = { seller_id: 1, created_date: AFTER };
  for (const service_id of ['', '56', everything]) {
    const { missing } = profileScore({ ...empty, service_id }, {}, subCategories);
    // Equal lists mean that no name lacks a row and that the rows keep the order of the names.
    expect(rowsFor(missing).map(({ value }) => value)).toEqual(missing);
  }
});
