/*
 * Tests the rules behind the portfolio screens: which rows a seller sees, what a category still
 * lacks, how photographs are filtered, how artworks are read page by page and how photographs are
 * numbered. The first tests share the small tables and the seller below, so changing an id there
 * shifts several expected results.
 */
import { ApiCall } from '@/core/api';
import type { PortfolioImage, SellerDetails } from '@/core/records';
import { showSignedOut } from '@/core/session';
import { actions } from '@/core/store';

import { fetchArtworks } from './fetchArtworks';
import { nextNumber } from './photographs/rules';
import { lackOf, rowsOfPortfolio, wantedRow } from './Portfolio/rules';
import { keptArtworks, shownArtworks, subCategoryChips, tagChips } from './PortfolioDetails/rules';
import { ownSubCategories } from './rules';

const categories = [
  { category_id: 32, category_name: 'Illustrator' },
  { category_id: 47, category_name: 'Photographer' },
  { category_id: 1, category_name: 'Mural / Graffiti' },
];
const subCategories = [
  { id: 99, category_id: 47, sub_category_name: 'Wedding' },
  { id: 101, category_id: 47, sub_category_name: 'Portrait' },
  { id: 102, category_id: 47, sub_category_name: 'Event' },
  { id: 60, category_id: 44, sub_category_name: 'Realism' },
];
/**
 * Both lists hold an id that has to fall out: 99 is no category in the table above, and specialty
 * 60 belongs to category 44 instead of 47.
 */
const seller = {
  service_id: '1,99,47',
  sub_category_id: '101,60,99',
  insta_user_id: '5',
  instagram_visible: 1,
} as SellerDetails;

test('the rows follow the seller, posts come last, and openers find theirs', () => {
  const rows = rowsOfPortfolio(seller, categories);
  expect(rows.map(({ category_id }) => category_id)).toEqual([1, 47, 99999]);
  expect(rowsOfPortfolio({ ...seller, instagram_visible: 0 }, categories)).toHaveLength(2);
  // Gives just the id of the row that a set of navigation parameters leads to, or undefined where
  // none fits. The rows can be swapped for the full categories, which is how 32 is found although
  // this seller doesn't offer it.
  const opened = (params: object, all = rows) => wantedRow(params, all)?.category_id;
  expect([
    opened({}),
    opened({ navigateTo: 47 }),
    opened({ navigateTo: 40 }),
    opened({ navigateTo: 'instagram' }),
    opened({ category: 'Photographer', imageLink: 'a' }),
    opened({ category: 'Photographer' }),
    opened({ category: 'digital_design', imageLink: 'a' }),
    opened({ category: 'digital_design', imageLink: 'a' }, categories),
    opened({ category: 'Mural/Graffiti', imageLink: 'a' }, categories),
  ]).toEqual([undefined, 47, undefined, 1, 47, undefined, 1, 32, 1]);
});

test.each([
  [undefined, [], 'Minimum of 4 images needed'],
  [6, [4, 2], 'Minimum of 4 images needed in all sub categories'],
  [6, [4], 'Minimum of 4 images needed in all sub categories'],
  [8, [4, 4], undefined],
])('a photographer with %p pictures, %p of them in each specialty', (count, of, lack) => {
  // The counts of the specialties are matched to 99 and 101 by position, the two that the seller
  // has in category 47. With [4] there is no entry for 101, and that counts as lacking just like
  // the 2 in [4, 2].
  const records = {
    seller,
    subCategories,
    counts: count === undefined ? undefined : [{ category_id: 47, image_count: count }],
    service: {
      photography_images_count: of.map((image_count, place) => ({
        sub_category_id: [99, 101][place],
        image_count,
      })),
    },
  };
  expect(lackOf(47, records)).toBe(lack);
});

test('photographs are narrowed down by what the seller offers', () => {
  const photograph = (id: number, sub_category_id: number, tag_id = '') =>
    ({ id, sub_category_id, tag_id }) as PortfolioImage;
  // Photograph 3 is in specialty 102, which the seller hasn't chosen, so it is dropped. Photograph
  // 2 has specialty 0 and is kept. In category 1, with no specialties passed, all four stay.
  const all = [photograph(1, 99, '201'), photograph(2, 0), photograph(3, 102), photograph(4, 99)];
  const own = ownSubCategories(seller, subCategories, 47);
  expect(own.map(({ id }) => id)).toEqual([101, 99]);
  const kept = keptArtworks(all, 47, own);
  const ids = (artworks: PortfolioImage[]) => artworks.map(({ id }) => id).join();
  expect([ids(kept), ids(keptArtworks(all, 1, []))]).toEqual(['1,2,4', '1,2,3,4']);
  // The seller also offers 101, but no kept photograph is in it, so it gets no chip. Tag 202 is
  // left out below for the same reason.
  expect(subCategoryChips(kept, own).map(({ id }) => id)).toEqual([99]);
  const tags = [201, 202].map((tag_id) => ({ tag_id, tag_name: '', category_id: 47, sub_category_id: 99 }));
  expect(tagChips(kept, tags, 99).map(({ tag_id }) => tag_id)).toEqual([201]);
  expect(tagChips(kept, tags, undefined)).toEqual([]);
  expect(ids(shownArtworks(kept, { subCategory: 99 }))).toBe('1,4');
  expect(ids(shownArtworks(kept, { subCategory: 99, tag: 201 }))).toBe('1');
});

// A page holds 70. With 69 the first page is short and ends the reading; with 70 it is full, so a
// second request has to find out that nothing follows; 141 takes 70, 70 and 1.
test.each([
  [69, 1],
  [70, 2],
  [141, 3],
])('%i artworks are read in %i requests, and none when one fails', async (count, requests) => {
  const artworks = Array.from({ length: count }, (_, index) => ({ id: index }) as PortfolioImage);
  const read = jest.spyOn(ApiCall, 'getPortfolioImages').mockImplementation(async (_, page) => {
    const rows = artworks.slice(page * 70, (page + 1) * 70);
    return { status: 200, data: { success: true, result: rows.length ? rows : '' } };
  });
  expect(await fetchArtworks(1)).toHaveLength(count);
  expect(read).toHaveBeenCalledTimes(requests);
  // The next request gets no reply. The result must then be undefined, so that a failed read can't
  // pass for a portfolio with no artworks.
  read.mockResolvedValueOnce(undefined);
  expect(await fetchArtworks(1)).toBeUndefined();
  // Puts the real method back, so that the next case counts its requests from zero.
  read.mockRestore();
});

test('a photograph that was on its way when the app was ended keeps its number to itself', async () => {
  // Signs out and in again as the same seller, which stands for a new start of the app.
  const start = () => {
    showSignedOut();
    actions.doSeller([{ seller_id: 1 }]);
    actions.doLogIn(true);
  };
  start();
  expect(await nextNumber(7, 2)).toBe(8);
  start();
  // The first call took 8 and 9 for two photographs. The highest number passed in is still 7 after
  // the restart, yet the next one is 10. Once 20 is passed in, which is above those taken,
  // counting goes on from there.
  expect(await nextNumber(7, 1)).toBe(10);
  expect(await nextNumber(20, 1)).toBe(21);
});
