import type { SellerDetails } from '@/core/records';

import { badgesOf } from './badges';

const now = new Date('2026-06-01T12:00:00');

const many = {
  super_artist: 1,
  completed_first_commission: 1,
  top_rated: 1,
  jack_of_all_trades: 1,
  rising_talent: 1,
  mural_master: 1,
  canvas_conqueror: 1,
  workshop_warrior: 1,
} as const;

test.each<[string, Partial<SellerDetails>, 'dashboard' | 'portfolio', string[], number]>([
  ['new for 89 days', { new: 1, activate_date: '2026-03-04 12:00:00' }, 'dashboard', ['New Member'], 0],
  ['for 90 days no longer', { new: 1, activate_date: '2026-03-03 12:00:00' }, 'dashboard', [], 0],
  ['new and not live yet', { new: 1, activate_date: null }, 'dashboard', ['New Member'], 0],
  [
    'clients see four, and none that only the seller should see',
    many,
    'portfolio',
    ['First Commission', 'Jack of All Trades', 'Rising Talent', 'Mural Master'],
    2,
  ],
])('%s', (_, seller, source, names, more) => {
  const badges = badgesOf({ seller_id: 1, ...seller }, source, now);
  expect([badges.shown.map(({ tooltip }) => tooltip), badges.more]).toEqual([names, more]);
});
