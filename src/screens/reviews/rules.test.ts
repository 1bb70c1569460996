import type { Review } from '@/core/records';

import { averagesOf, reviewerOf } from './rules';
import { pictureName, projectLine } from './share/rules';

const reviews = (...rows: Partial<Review>[]) => rows.map((row, id) => ({ id, ...row }));

test('averages have one decimal, and count missing stars only among the overall ones', () => {
  expect(
    averagesOf(reviews({ ratings: 5, communication_rating: 5 }, { ratings: 4, communication_rating: 4 }, {})),
  ).toEqual({ overall: '3.0', communication: '4.5', completion: null, quality: null });
  const overall = (...stars: number[]) =>
    averagesOf(reviews(...stars.map((ratings) => ({ ratings })))).overall;
  expect([overall(5, 4, 4), overall(4, 4, 4, 5), overall(5, 5, 4), overall(5)]).toEqual([
    '4.3',
    '4.3',
    '4.7',
    '5.0',
  ]);
});

test('a reviewer goes by the account’s name only if it has both', () => {
  const [ana, ben] = reviews(
    { first_name: 'Ana', last_name: '  kay', first_name_nonuser: 'No' },
    { first_name: null, last_name: 'No', first_name_nonuser: 'Ben', last_name_nonuser: 'Ito' },
  );
  expect([reviewerOf(ana), reviewerOf(ben)]).toEqual(['Ana k', 'Ben I']);
});

test('the shared picture tells what was made for whom and where, as far as that is known', () => {
  const [full, bare] = reviews(
    {
      seller_first_name: 'Mary Ann',
      project_type: 'Mural &amp; Graffiti',
      category_name: 'Mural',
      first_name: 'Ana',
      job_city: 'Perth',
      city: 'Sydney',
      job_country: '',
      country: 'Australia',
    },
    { project_type: '', first_name: '', first_name_nonuser: 'Ben' },
  );
  expect(projectLine(full)).toBe('Mural & Graffiti for  Ana in Perth, Australia');
  expect(projectLine(bare)).toBe('Art for  Ben');
  expect(pictureName(full)).toBe('Mary_Ann_0_review.jpg');
});
