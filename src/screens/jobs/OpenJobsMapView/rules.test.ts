import type { Job } from '@/core/records';

import { placesOf } from './rules';

const at = (id: number, lat: unknown, lng: unknown = 145) => ({ id, user_id: 1, lat, lng }) as Job;

test('only jobs that share a place are moved, and none without a position is shown', () => {
  const jobs = [
    at(1, -37.811),
    at(2, null),
    at(3, -38),
    at(4, -37.809),
    at(5, undefined),
    at(6, -37.81, 145.02),
  ];
  const places = placesOf(jobs).map(({ job, lat, lng }) => [job.id, lat, lng]);
  expect(places).toEqual([
    [1, -37.811, 145],
    [3, -38, 145],
    [4, expect.closeTo(-37.80974, 5), expect.closeTo(145.00113, 5)],
    [6, -37.81, 145.02],
  ]);
});

test('hundreds of jobs at one place stay near it, and each can be pressed', () => {
  const places = placesOf(Array.from({ length: 400 }, (_, id) => at(id, -37.81)));
  const distances = places.flatMap(({ lat, lng }, index) =>
    places.slice(0, index).map((other) => Math.hypot(lat - other.lat, (lng - other.lng) * 0.6) * 1000),
  );
  expect(Math.min(...distances)).toBeGreaterThan(0.9);
  expect(Math.max(...places.map(({ lat }) => Math.abs(lat + 37.81)))).toBeLessThan(0.021);
});
