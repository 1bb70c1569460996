import { timeAgo } from './timeAgo';

const at = '2026-03-20 10:00:00';

test.each([
  [-40, '0 sec'],
  [59.9, '59 sec'],
  [60, '1 min'],
  [3599.9, '59 min'],
  [3600, '1 hr'],
  [86400, '24 hr'],
  [86400.5, 'Yesterday'],
  [172800, 'Yesterday'],
  [172800.5, '2d'],
  [1296000, '15d'],
  [1296000.5, '20/03/2026'],
])('%p seconds ago reads "%s"', (seconds, label) => {
  expect(timeAgo(at, new Date(new Date(2026, 2, 20, 10).getTime() + seconds * 1000))).toBe(label);
});

test('no date has no label', () => {
  expect(
    ['', null, undefined, '0000-00-00 00:00:00', 'soon'].map((none) => timeAgo(none, new Date())),
  ).toEqual(Array(5).fill(''));
});
