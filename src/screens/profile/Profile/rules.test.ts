import type { SellerDetails } from '@/core/records';

import { mustAcceptTerms, noticeFor } from './rules';

const now = new Date(2026, 2, 10, 12);
const yesterday = '2026-03-09 11:00:00';
const complete = { progress_meter: 100, seller_role: 2, otp_order_balance: null };

test.each<[string, Partial<SellerDetails>, string | undefined]>([
  ['registered today', { created_date: '2026-03-09 13:00:00' }, undefined],
  ['registered yesterday', { created_date: yesterday, activate_date: null, email_verified: 1 }, 'portfolio.'],
  [
    'without a proven address',
    { created_date: yesterday, activate_date: null, email_verified: 0 },
    'email address.',
  ],
  [
    'activated once',
    { created_date: yesterday, activate_date: yesterday, email_verified: 0 },
    'be reviewed.',
  ],
  ['complete', complete, 'once you are live.'],
  ['complete and rejected', { ...complete, seller_role: '1' }, undefined],
  ['complete with two enquiries left', { ...complete, otp_order_balance: 2 }, undefined],
  ['live', { ...complete, is_visible: 1 }, undefined],
])('an artist %s', (_, fields, end) => {
  const notice = noticeFor({ seller_id: 1, is_visible: 0, progress_meter: 80, ...fields }, now);
  expect(notice?.slice(-(end?.length ?? 0))).toBe(end);
});

test.each<[came: unknown, must: boolean]>([
  [0, true],
  ['0', true],
  [1, false],
  [null, false],
  [undefined, false],
])('terms accepted: %j', (came, must) =>
  expect(mustAcceptTerms({ is_accepted_terms: came } as SellerDetails)).toBe(must),
);
