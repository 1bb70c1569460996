import type { PortfolioImage } from '@/core/records';

import { photographsIn, titleOf } from './rules';

const subCategory = { id: 99, category_id: 47, sub_category_name: 'Weddings' };
const tag = { tag_id: 201, tag_name: 'Ceremony', category_id: 47, sub_category_id: 99 };

test('a photograph is named after the artist, what it shows and its number, in letters that the server takes', () => {
  expect(titleOf({ subCategory, tag }, ' Zoë <3 ', 11)).toBe('Zo 3, Weddings , Ceremony, Photography - 11');
  expect(titleOf({ subCategory }, 'D’Arcy', 12)).toBe("D'Arcy, Weddings , Photography - 12");
  expect(titleOf({ subCategory }, null, 1)).toBe('Weddings , Photography - 1');
});

test('photographs count for their specialty and for their kind', () => {
  const photographs = [
    { sub_category_id: 99, tag_id: '201' },
    { sub_category_id: 99, tag_id: 'null' },
    { sub_category_id: 0, tag_id: '201,204' },
  ] as PortfolioImage[];
  expect(photographsIn(photographs, { subCategory })).toBe(2);
  expect(photographsIn(photographs, { subCategory, tag })).toBe(2);
});
