import type { JobFilterData, JobsFilter, SellerDetails } from '@/core/records';

import {
  changed,
  clearedFilter,
  filterKeys,
  filterText,
  firstFilter,
  isNarrowed,
  jobSearch,
  ownCategories,
  savedFilter,
  searchFilter,
} from '.';

const seller: SellerDetails = { seller_id: 1, service_id: '1,32', currency_sign: '$' };
const american = { ...seller, country_name: 'United States' };

test.each([
  ['52,1', ['52', '1', '40', '53']],
  ['55,3', ['3']],
  ['3,55', ['3']],
  ['', []],
  [null, []],
])('a seller of %p works in %j', (service_id, own) => {
  expect(ownCategories({ seller_id: 1, service_id })).toEqual(own);
});

const saved = (data: Partial<JobFilterData>, sort = { value: 'date', order: 'newest' }) =>
  JSON.stringify({ jobFilterData: data, sort });

test('the list begins as it was left, in the States with the widest circle', () => {
  const kept = saved({ status: 'hired', radius: 200, distance_in: 'kilometers', job_applicant: [0] });
  expect(firstFilter(seller, kept)).toMatchObject({
    jobFilterData: { status: 'hired', radius: 200, job_applicant: [0], price: [0, 20_000] },
    sort: { order: 'newest' },
  });
  expect(firstFilter(american, kept).jobFilterData).toMatchObject({ radius: 310, distance_in: 'miles' });
  expect(firstFilter(seller, '{"jobFil')).toEqual(firstFilter(seller, null));
});

test('a filter that leaves out no category takes in new skills, and none keeps one that was given up', () => {
  const artist = (service_id: string) => ({ ...seller, service_id });
  const later = (chosen: string[], service_id: string) => {
    const applied = changed(clearedFilter(firstFilter(seller, null), seller), { filter_category_id: chosen });
    const kept = savedFilter(applied, seller);
    return firstFilter(artist(service_id), kept).jobFilterData.filter_category_id;
  };
  expect(later(['1', '32'], '1,32,3')).toEqual(['1', '32', '3']);
  expect(later(['1', '32'], '32')).toEqual(['32']);
  expect(later(['1'], '1,32,3')).toEqual(['1']);
  expect(later(['1'], '32,3')).toEqual(['32', '3']);
  expect(later([], '32,3')).toEqual([]);
});

test('clearing keeps only the unit; a search looks everywhere', () => {
  const filter = firstFilter(american, saved({ status: 'hired', applied: 'applied' }));
  const cleared = clearedFilter(filter, american);
  expect(cleared.jobFilterData).toMatchObject({ status: 'open', radius: 150, distance_in: 'miles' });
  expect(cleared.sort).toEqual({ value: '', order: '' });
  expect(searchFilter(filter, american).jobFilterData).toMatchObject({
    status: 'all',
    applied: 'all',
    radius: 310,
  });
});

test('what the server is asked', () => {
  const filter = firstFilter(seller, saved({ job_applicant: [0] }));
  expect(jobSearch({ listType: 'refer', filter, search: ' wall ' }, 3)).toEqual({
    jobFilterData: {
      filter_category_id: ['1', '32'],
      status: 'open',
      applied: 'not-applied',
      width: '',
      height: '',
      price: [0, 20_000],
      radius: [150],
      unit: '',
      distance_in: 'kilometers',
      job_applicant: 0,
    },
    sort: { value: 'date', order: 'newest' },
    search: 'wall',
    limit: 10,
    page_number: 3,
    referral_jobs: true,
    international_jobs: false,
    local_jobs: false,
  });
});

const categories = [
  { category_id: 32, category_name: 'Illustrator' },
  { category_id: 1, category_name: 'Mural' },
];
const bar = (filter: JobsFilter) =>
  filterKeys('all').map((key) => {
    const text = filterText(key, filter, { seller, categories });
    return isNarrowed(key, filter, seller) ? `${text} *` : text;
  });

test('the bar says what the list has used', () => {
  expect(bar(firstFilter(seller, null))).toEqual([
    'Category: All',
    'Price: Any Price',
    'Radius: 150 KM',
    'Status: open',
    'Not Applied',
    'Job With No Offers',
    'Other Filters',
  ]);
  const narrow = saved(
    {
      filter_category_id: ['32'],
      price: [0, 19_999],
      radius: 90,
      distance_in: 'miles',
      status: 'all',
      applied: 'all',
      job_applicant: [0],
    },
    { value: 'location', order: 'closest' },
  );
  expect(bar(firstFilter(seller, narrow))).toEqual([
    'Category:  Illustrator *',
    'Price: $ 0 - $ 19999 *',
    'Radius: 90 MI *',
    'Status: all *',
    'All *',
    'Job With No Offers: On *',
    'Other Filters: Closest to me *',
  ]);
  expect(bar(firstFilter(seller, saved({ filter_category_id: [] })))[0]).toBe('None *');
});
