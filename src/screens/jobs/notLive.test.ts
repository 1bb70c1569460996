import type { SellerDetails } from '@/core/records';

import { noticeAbove, noticeBelow, whyNotYet } from './notLive';

const newcomer: SellerDetails = {
  seller_id: 1,
  is_visible: 0,
  progress_meter: 80,
  activate_date: null,
  email_verified: 0,
  otp_order_balance: null,
  canvas_otp_count: 0,
  artist_type: 'non_mural',
};

const usedUp = { otp_order_balance: 0 };
const canvas = { canvas_otp_count: 2 };
const conversations = /Quiet Off-Platform conversations\.$/;
const threshold = /having reached the threshold\.$/;

test.each<[string, Partial<SellerDetails>, ...(RegExp | undefined)[]]>([
  ['a profile to complete', {}, undefined, undefined, /^Ready to join.*, and verify your email address\.$/],
  ['with its address verified', { email_verified: 1 }, undefined, undefined, /to your portfolio\.$/],
  ['once live before', { activate_date: '2026-01-01' }, undefined, undefined, /^Your profile is pending!/],
  ['complete', { progress_meter: 100 }, /^Owing/, /^Owing/, /^Owing.*once you're live on our platform\.$/],
  ['no conversations left', { ...usedUp, progress_meter: 100 }, threshold, threshold, threshold],
  ['conversations about canvases', canvas, conversations, conversations, conversations],
  ['the same of a muralist', { ...canvas, artist_type: 'mural' }, undefined, undefined, /^Ready/],
  ['both', { ...usedUp, ...canvas }, conversations, threshold, conversations],
])('%s', (_, more, above, below, pressed) => {
  const seller = { ...newcomer, ...more };
  const said = [noticeAbove(seller), noticeBelow(seller), whyNotYet(seller)];
  [above, below, pressed].forEach((expected, place) =>
    expected ? expect(said[place]).toMatch(expected) : expect(said[place]).toBeUndefined(),
  );
});
