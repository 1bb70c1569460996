import type { PushPreferenceRow } from '@/core/records';

import { hasJobAlerts, subscriptionsOf, withJobAlerts } from './rules';

const row = (notification: string, push: unknown = 1, more = {}) =>
  ({ notification, email: 0, text: 0, push, ...more }) as PushPreferenceRow;

const added = (notification: string, push = 1) => ({
  notification,
  user_type: 'seller',
  email: 1,
  text: 1,
  push,
  seller_id: 7,
});

test.each([
  ['nothing was ever chosen', [], true, [added('job', 0), added('transactional'), added('project')]],
  [
    'one row',
    [row('job', 0, { id: 3 })],
    false,
    [row('job', 0, { id: 3 }), added('transactional'), added('project')],
  ],
  [
    'two rows',
    [row('project', 0), row('job')],
    true,
    [row('project', 0), row('job', 0), added('transactional')],
  ],
  [
    'two rows and none for jobs',
    [row('transactional', 0), row('project', 0)],
    true,
    [row('transactional', 0), row('project', 0), added('job', 0)],
  ],
  [
    'one row and none for jobs',
    [row('transactional', 0)],
    false,
    [row('transactional', 0), added('job', 0), added('project')],
  ],
  [
    'a flag that came as text',
    [row('project'), row('job', '1'), row('transactional')],
    false,
    [row('project'), row('job', 0), row('transactional')],
  ],
])('job alerts turned off: %s', (_, rows, wasOn, sent) => {
  expect(hasJobAlerts(rows)).toBe(wasOn);
  expect(withJobAlerts(rows, false, 7)).toEqual(sent);
  expect(hasJobAlerts(withJobAlerts(rows, true, 7))).toBe(true);
});

test.each([
  [
    { remainderEmail: { status: 'Engaged' }, transactionalEmail: [] },
    { transactional: true, reminders: true },
  ],
  [
    { remainderEmail: { status: 'engaged' }, transactionalEmail: [{}] },
    { transactional: false, reminders: false },
  ],
  [{ remainderEmail: '', transactionalEmail: '' }, { transactional: false }],
  [{ remainderEmail: null }, { transactional: false }],
])('e-mails by %j', (status, subscriptions) => {
  expect(subscriptionsOf(status)).toStrictEqual(subscriptions);
});
