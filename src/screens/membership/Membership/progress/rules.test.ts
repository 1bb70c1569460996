/*
 * Checks that response times are cut down to whole hours: '1:90:00' is two and a half and gives 2.
 */
import { responseHours } from './rules';

test.each([
  ['30:15:40', 30],
  ['00:59:59', 0],
  ['1:90:00', 2],
  ['', undefined],
])('a response rate of "%s" is %s hours', (response_rate, hours) =>
  expect(responseHours({ seller_id: 1, response_rate })).toBe(hours),
);
