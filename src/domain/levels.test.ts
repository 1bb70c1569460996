import type { LevelTracking } from '@/core/records';

import { goldCriteria, projectedLevel, silverCriteria } from './levels';

const met: LevelTracking = {
  bad_reviews_count: 4.66,
  bad_reviews_count_check: true,
  completed_orders_count: 7,
  completed_orders_check: true,
  no_incompleted_jobs_check: true,
  otp_complete_rate_check: true,
  red_flag_orders_count: 0,
  red_flag_orders_check: true,
  actively_reply_check: true,
  platform_earning_check: true,
  recent_job_done_count: 2,
  recent_job_done_check: true,
  response_rate: 3,
  response_rate_check: true,
};

const muralist = { service_id: '1,41' };
const others = { service_id: '41,51' };

const gold = (tracking: LevelTracking, seller = others) =>
  goldCriteria({ top_artist_tracking: { ...met, ...tracking } }, seller);
const silver = (tracking: LevelTracking, seller = others) =>
  silverCriteria({ pro_level_tracking: { ...met, ...tracking } }, seller);

test.each<[string, LevelTracking, LevelTracking]>([
  ['Gold', {}, { platform_earning_check: false }],
  ['Gold', { response_rate_check: null }, {}],
  ['Silver', { response_rate_check: false }, {}],
  ['Green', { response_rate_check: false }, { red_flag_orders_check: false }],
])('%s with %j for Gold and %j for Silver', (level, forGold, forSilver) => {
  expect(projectedLevel(silver(forSilver), gold(forGold))).toBe(level);
});

test('what the rows say, and how far their bars are filled', () => {
  const said = (rows: ReturnType<typeof gold>) => rows.map(({ now, percentage }) => `${now} | ${percentage}`);
  const unmet: LevelTracking = {
    bad_reviews_count: null,
    completed_orders_count: 2,
    red_flag_orders_count: 3,
    recent_job_done_count: null,
    recent_job_done_check: false,
    otp_complete_rate_check: false,
    actively_reply_check: null,
  };
  expect(said(gold(unmet, muralist))).toEqual([
    'Current Average Rating: 0 Stars | 100',
    'Booked Projects in last 6 Months: 0 | 0',
    'No Incomplete Orders: Passed | 100',
    'Current Orders Completed: 2 | 40',
    'Current Average Response Rate: 3 Hours | 100',
    'Jobs completed after Phone/Site Visits > 25%:  Not Passed | 0',
    'Open Red Flags Order Count: 3 | 0',
    'Be an Active Artist: Not Passed | 0',
    'Over $3K in Earnings: Passed | 100',
  ]);
  expect(said(silver({}))).toEqual([
    `Current Orders Completed: 7 | ${(7 / 3) * 100}`,
    'No Incomplete Orders: Passed | 100',
    'Current Average Rating: 4.7 Stars | 100',
    'Jobs completed after Phone/Site Visits 100%: Passed | 100',
    'Open Red Flags Order Count: 0 | 100',
    'Be an Active Artist: Passed | 100',
    'Over $3K in Earnings: Passed | 100',
  ]);
});

test('figures that have not come fill no bar and pass nothing', () => {
  const rows = [...goldCriteria({}, others), ...silverCriteria({}, others)];
  expect(rows.filter(({ earned, percentage }) => earned || percentage > 0)).toEqual([]);
});
