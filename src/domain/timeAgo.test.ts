/*
 * Pins the wording of `timeAgo` and `postedAgo` on both sides of each threshold, with the clock
 * passed in.
 */
import { postedAgo, timeAgo } from './timeAgo';

const at = '2026-03-20 10:00:00';

// The clock 40 seconds behind counts as 0. Exactly 86400 seconds is still "24 hr"; half a second
// more is "Yesterday".
test.each([
  [-40, '0 sec', '0sec ago'],
  [59.9, '59 sec', '59sec ago'],
  [60, '1 min', '1min ago'],
  [3599.9, '59 min', '59min ago'],
  [3600, '1 hr', '1hr ago'],
  [86400, '24 hr', '24hr ago'],
  [86400.5, 'Yesterday', '1d ago'],
  [172800, 'Yesterday', '2d ago'],
  [172800.5, '2d', '2d ago'],
  [1296000, '15d', '15d ago'],
  [1296000.5, '20/03/2026', '20/03/2026'],
])('%p seconds ago reads "%s" in a list and "%s" on a job', (seconds, label, posted) => {
  // Month 2 is March, because Date counts months from zero.
  const now = new Date(new Date(2026, 2, 20, 10).getTime() + seconds * 1000);
  expect([timeAgo(at, now), postedAgo(at, now)]).toEqual([label, posted]);
});

test('no date has no label', () => {
  expect(
    ['', null, undefined, '0000-00-00 00:00:00', 'soon'].map(
      (none) => timeAgo(none, new Date()) + postedAgo(none, new Date()),
    ),
  ).toEqual(Array(5).fill(''));
});
