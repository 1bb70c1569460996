import type { Job, SellerDetails } from '@/core/records';

import { jobFacts, jobState, jobTitle } from './jobFacts';

test.each([
  ['open', 'open'],
  [null, 'open'],
  ['auto-pause', 'paused'],
  ['hired', 'hired'],
  ['close-a', 'hired'],
  ['close-b', 'closed'],
  ['close-c', 'hired'],
] as const)('the status "%s" means %s', (status, state) => {
  expect(jobState(status)).toBe(state);
});

const job: Job = {
  id: 1,
  user_id: 2,
  orders: null,
  first_name: 'Kofi',
  last_name: ' Baker',
  category_name: 'Mural &amp; Sign',
  state_name: 'Victoria',
  project_name: 'Climbing hall',
};

test('a job without a name, or with one that the seller may not read, goes by its client', () => {
  expect(jobTitle(job, true)).toEqual(['Climbing hall']);
  expect(jobTitle(job, false)).toEqual(['Kofi B - Mural & Sign', 'in Victoria']);
  expect(jobTitle({ ...job, project_name: '', state_name: null }, true)).toEqual(['Kofi B - Mural & Sign']);
});

const seller: SellerDetails = { seller_id: 1, subscription_role: 1, country_id: 2, local_city_id: 7 };
const factsOf = (more: Partial<Job>, who: Partial<SellerDetails> = {}, listType?: 'refer') =>
  jobFacts({ ...job, ...more }, { seller: { ...seller, ...who }, packages: [], listType });

test.each([3, 4, 6])('what tier %i may know of a client of great value', (subscription_role) => {
  const reserved = { membership_customer_type: 'high', artist_count: 5, discount_commission: 0 };
  expect(factsOf(reserved, { subscription_role })).toMatchObject(
    {
      3: { subscriptionBlock: true, isMasked: false, artistCount: 0, commission: null },
      4: { subscriptionBlock: true, isMasked: true, artistCount: 0, commission: null },
      6: { subscriptionBlock: false, isMasked: false, artistCount: 5, commission: 0 },
    }[subscription_role]!,
  );
});

test('where a job lies, seen from the seller', () => {
  expect(factsOf({ international_job: 1, job_country_id: 9 }).isInternational).toBe(true);
  expect(factsOf({ international_job: 1, job_country_id: 2 }).isInternational).toBe(false);
  expect(factsOf({ is_national_job: 1, state_id: '3,17' }).isInterstate).toBe(true);
  expect(factsOf({ is_national_job: 1, state_id: '3,7' }).isInterstate).toBe(false);
  expect(factsOf({ is_national_job: 1, state_id: '3' }, {}, 'refer').isInterstate).toBe(false);
});
