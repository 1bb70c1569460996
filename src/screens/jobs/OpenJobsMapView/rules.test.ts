import type { Job } from '@/core/records';

import { placesOf } from './rules';

test('jobs at one place are spread by where they stand in the list', () => {
  const at = (id: number, lat: unknown, lng: unknown = 145) => ({ id, user_id: 1, lat, lng }) as Job;
  const jobs = [
    at(1, '-37.811'),
    at(2, null),
    at(3, -38),
    at(4, -37.809),
    at(5, ''),
    at(6, -37.81, 145.02),
    at(7, null),
  ];
  expect(placesOf(jobs).map(({ job, lat, lng }) => [job.id, lat, lng])).toEqual([
    [1, -37.811, 145],
    [3, -38, 145],
    [4, expect.closeTo(-37.806), expect.closeTo(145.005)],
    [6, -37.81, 145.02],
  ]);
});
