import type { SellerDetails } from '@/core/records';
import { messenger } from '@/device/messenger';
import { storage } from '@/device/storage';
import { reminderIsDue } from '@/domain/reminderIsDue';

import { compareVersion } from './appVersion';
import { carouselFor, congratulate } from './carousel';
import { afterRefresh } from './quizGate';

test.each([
  [45, 46, 40, 'may be updated'],
  [39, 46, 40, 'must be updated'],
  [46, 46, 40, 'is up to date'],
  [9, 10, 1, 'may be updated'],
  [45, 0, 46, 'is up to date'],
  [45, 46, undefined, 'is up to date'],
])('build %s, with %s out and %s the oldest allowed, %s', (build, current, minimum, verdict) => {
  const record = { current_version_code: current, minimum_version_code: minimum };
  expect(compareVersion(String(build), record)).toEqual({
    needsUpdate: verdict !== 'is up to date',
    needsForceUpdate: verdict === 'must be updated',
  });
});

test('a build that is too old stays so, whatever a later check says', () => {
  const tooOld = { needsUpdate: true, needsForceUpdate: true };
  expect(compareVersion('45', { current_version_code: 45, minimum_version_code: 1 }, tooOld)).toEqual(tooOld);
  expect(compareVersion('45', undefined, tooOld)).toEqual(tooOld);
});

test.each([
  { tier: '4', superArtist: '0', now: [1, 0], shows: 'membership' },
  { tier: '3', superArtist: '0', now: [1, 1], shows: 'topArtist' },
  { tier: '4', superArtist: '1', now: [1, 1], shows: 'membership' },
  { tier: '1', superArtist: '0', now: [1, 1], shows: 'topArtist' },
  { tier: '1', superArtist: '1', now: [1, 1], shows: undefined },
  { tier: '1', superArtist: '0', now: [4, 1], shows: undefined },
])('from tier $tier, top artist $superArtist, to $now: $shows', ({ now, shows, ...before }) => {
  const [subscription_role, super_artist] = now;
  expect(carouselFor(before, { subscription_role, super_artist } as SellerDetails)).toBe(shows);
});

test('congratulates once when the new record arrives twice', async () => {
  const shown = jest.spyOn(messenger, 'presentCarousel').mockResolvedValue();
  await storage.set('superArtist', '0');
  await storage.set('subscriptionRole', '4');
  const seller = { subscription_role: 1, super_artist: 0 } as SellerDetails;
  await Promise.all([congratulate(seller), congratulate(seller)]);
  expect(shown).toHaveBeenCalledTimes(1);
});

test.each([
  [null, true],
  ['no date', true],
  ['2026-03-01T12:00:01Z', false],
  ['2026-03-01T12:00:00Z', true],
])('a reminder closed on %s is due on the 8th at noon: %s', (closed, due) => {
  expect(reminderIsDue(closed, new Date('2026-03-08T12:00:00Z'))).toBe(due);
});

const quizOpen = { showQuizModal: true, passedQuiz: false };
const quizShut = { showQuizModal: false, passedQuiz: false };

test.each([
  { before: quizShut, is_visible: 0, quiz: 'start', opens: true },
  { before: quizShut, is_visible: 0, quiz: 'failed', opens: true },
  { before: quizShut, is_visible: 1, quiz: 'start', opens: false },
  { before: quizShut, is_visible: 0, quiz: 'passed', opens: false },
  { before: quizShut, is_visible: 0, quiz: null, opens: false },
  { before: quizOpen, is_visible: 0, quiz: 'passed', opens: false },
  { before: { ...quizOpen, passedQuiz: true }, is_visible: 1, quiz: 'passed', opens: true },
] as const)('after $before, visible $is_visible and quiz $quiz: $opens', ({ before, opens, ...seller }) => {
  expect(afterRefresh(before, seller).showQuizModal).toBe(opens);
});
