import type { Job, JobListType, SellerDetails } from '@/core/records';

import { answerTo } from './answer/rules';
import { footOf, postedBy, requirementsOf } from './rules';

const job: Job = { id: 1, user_id: 2, category_id: 1, status: 'open', applied: 0, budget: 1000 };
const fine = {
  seller: { seller_id: 1 } as SellerDetails,
  imageCounts: [{ category_id: 1, image_count: 4 }],
  isPayoutReady: true,
  subscriptionBlock: false,
  listType: undefined as JobListType | undefined,
};
const few = [{ category_id: 1, image_count: 3 }];
const card = { seller_id: 1, credit_card: 1 } as SellerDetails;
const everything = { isPayoutReady: false, subscriptionBlock: true, imageCounts: few, seller: card };

test.each<[string, Partial<Job>, Partial<typeof fine>, string]>([
  ['nothing is missing', {}, {}, 'composer'],
  ['everything is', {}, everything, 'payout'],
  ['all but the payout account', {}, { ...everything, isPayoutReady: true }, 'membership'],
  ['images and a card', {}, { imageCounts: few, seller: card }, 'portfolio'],
  ['images in this category', {}, { imageCounts: [{ category_id: 32, image_count: 9 }] }, 'portfolio'],
  ['a card', {}, { seller: card }, 'card'],
  ['answered before', { applied: 1 }, everything, 'sent'],
  ['hired', { status: 'close-a' }, everything, 'nothing'],
  ['closed by the marketplace', { status: 'close-b' }, {}, 'composer'],
  ['paused', { status: 'auto-pause' }, {}, 'nothing'],
  ['paused, without a payout account', { status: 'auto-pause' }, { isPayoutReady: false }, 'payout'],
  ['to be referred', {}, { ...everything, listType: 'refer' }, 'nothing'],
  ['archived', {}, { listType: 'archived' }, 'nothing'],
  ['archived, without a card', {}, { listType: 'archived', seller: card }, 'card'],
])('below a job: %s', (_, what, circumstances, foot) => {
  expect(footOf({ ...job, ...what }, { ...fine, ...circumstances })).toBe(foot);
});

test('the client of a job', () => {
  const client = { ...job, first_name: 'Mei', last_name: ' Tanaka', user_as: 'Business' };
  expect(postedBy(client)).toBe('Mei T ( Business )');
  expect(postedBy({ ...client, company_type: 'Studio' })).toBe('Mei T ( Business  | Studio)');
});

test('place and time are read after the budget', () => {
  const shoot = { ...job, category_id: 47, photoshoot_location: 'Outdoor', duration: 2, height: 3 };
  const [before, after] = requirementsOf({ ...shoot, state_name: 'Oregon' });
  expect([before, after].map((part) => part.map(({ label }) => label))).toEqual([
    ['Height'],
    ['City', 'Deadline', 'Photoshoot Location', 'Duration'],
  ]);
});

test('what is sent of an answer', () => {
  const files = ['a.png', 'b.pdf'].map((link) => ({ link, name: link }));
  const sized = {
    ...job,
    category_name: 'Mural',
    width: 3,
    height: '2',
    deadline_date: '2026-05-01 10:00:00',
  };
  expect(answerTo({ ...sized, discount_commission: 0 }, ' One\r\n\ntwo  words ', files)).toEqual({
    art_specific_date: new Date(2026, 4, 1, 10).toISOString(),
    chat_img: 'a.png,b.pdf',
    job_id: 1,
    message: 'One <br> <br>two  words',
    project_type: 'Mural',
    surface_in_mind: '3 x 2',
    user_id: 2,
    discount_commission: 0,
  });
  const bare = answerTo({ ...job, width: 3, height: '', deadline_date: '0000-00-00 00:00:00' }, 'Hi', []);
  expect(bare).toMatchObject({ art_specific_date: '', chat_img: '', surface_in_mind: '' });
  expect(bare).not.toHaveProperty('discount_commission');
});
