import { runInThisContext } from 'node:vm';

import {
  agreedTime,
  endTimes,
  isSameMeeting,
  minutesOf,
  momentsOf,
  startTimes,
  stillAhead,
  timesOf,
} from './times';

/** Where the phone is. The tests have their own environment; the clock follows that of the process. */
const travelTo = (zone: string) => runInThisContext(`process.env.TZ = '${zone}'`);

const home = process.env.TZ ?? 'UTC';
afterAll(() => travelTo(home));

const labels = (options: { label: string }[]) => options.map(({ label }) => label);

test.each([
  ['before a day is chosen', 'UTC', '', '2024-03-15T10:07:00Z', 96, '12:00 am'],
  ['today', 'UTC', '2024-03-15', '2024-03-15T10:07:00Z', 55, '10:15 am'],
  ['on the very minute', 'UTC', '2024-03-15', '2024-03-15T10:15:00Z', 54, '10:30 am'],
  ['at the end of the day', 'UTC', '2024-03-15', '2024-03-15T23:45:00Z', 0, undefined],
  ['tomorrow', 'UTC', '2024-03-16', '2024-03-15T23:45:00Z', 96, '12:00 am'],
  ['in the morning far away', 'Australia/Melbourne', '2024-03-16', '2024-03-15T20:00:00Z', 67, '7:15 am'],
  ['as clocks go forward', 'Australia/Melbourne', '2024-10-06', '2024-10-01T00:00:00Z', 92, '12:00 am'],
  ['at midnight, too', 'Africa/Cairo', '2024-04-26', '2024-04-01T00:00:00Z', 92, '1:00 am'],
])('when a meeting can begin: %s', (_, zone, day, now, count, first) => {
  travelTo(zone);
  const times = labels(startTimes(day, new Date(now)));
  expect([times.length, times[0]]).toEqual([count, first]);
});

test.each([
  ['tomorrow', '2024-03-16', '09:15', ['2024-03-16', '09:15', 60]],
  ['later today', '2024-03-15', '10:15', ['2024-03-15', '10:15', 60]],
  ['earlier today', '2024-03-15', '09:15', ['2024-03-15', '', 0]],
  ['yesterday', '2024-03-14', '10:15', ['', '', 0]],
  ['no day yet', '', '09:15', ['', '09:15', 60]],
])('what is left of a time that was chosen before: %s', (_, day, time, left) => {
  travelTo(home);
  const ahead = stillAhead({ day, time, minutes: 60 }, new Date(2024, 2, 15, 10, 7));
  expect([ahead.day, ahead.time, ahead.minutes]).toEqual(left);
});

test('the choice of lengths tells when each ends, with the day where that is another', () => {
  travelTo('UTC');
  expect(labels(endTimes('2024-03-15', '21:15'))).toEqual([
    '09:30 pm (15 mins)',
    '09:45 pm (30 mins)',
    '10:00 pm (45 mins)',
    '10:15 pm (1 hr)',
    '10:45 pm (1.5 hrs)',
    '11:15 pm (2 hrs)',
  ]);
  expect(labels(endTimes('2024-03-15', '23:45')).slice(0, 2)).toEqual([
    '2024-03-16 12:00 am (15 mins)',
    '2024-03-16 12:15 am (30 mins)',
  ]);
  expect(endTimes('2024-03-15', '')).toEqual([]);
});

test.each([
  ['Australia/Melbourne', '2024-03-15', '09:15', 60, '2024-03-15 10:15', '20240314T221500Z/20240314T231500Z'],
  ['UTC', '2024-03-15', '23:45', 15, '2024-03-16 00:00', '20240315T234500Z/20240316T000000Z'],
  ['America/New_York', '2024-12-31', '23:45', 30, '2025-01-01 00:15', '20250101T044500Z/20250101T051500Z'],
  // Clocks go from 2 to 3 am.
  ['Australia/Melbourne', '2024-10-06', '01:45', 30, '2024-10-06 03:15', '20241005T154500Z/20241005T161500Z'],
  // And from 3 back to 2 am.
  ['Australia/Melbourne', '2024-04-07', '02:45', 30, '2024-04-07 02:15', '20240406T154500Z/20240406T161500Z'],
  ['Australia/Melbourne', '2024-04-07', '02:15', 90, '2024-04-07 02:45', '20240406T151500Z/20240406T164500Z'],
])('in %s on %s at %s for %i minutes', (zone, day, time, minutes, end_date, stamps) => {
  travelTo(zone);
  const times = timesOf(day, time, minutes);
  expect(times).toMatchObject({ start_date: `${day} ${time}`, end_date });
  expect(`${times.start_utc}/${times.end_utc}`).toBe(stamps);
  expect(momentsOf(times)?.stamps).toBe(stamps);
  expect(minutesOf(times)).toBe(minutes);
});

test('a stored meeting keeps its time of day, and reaches the calendar in the zone of the phone', () => {
  const meeting = { start_date: '2024-03-15T09:15:00+05:30', end_date: '2024-03-15 10:00' };
  const stored = { ...meeting, start_utc: '20240315T034500Z', end_utc: '20240315T043000Z' };
  for (const [zone, stamps] of [
    ['UTC', '20240315T091500Z/20240315T100000Z'],
    ['Australia/Melbourne', '20240314T221500Z/20240314T230000Z'],
  ]) {
    travelTo(zone);
    expect(agreedTime(meeting.start_date)?.format('dddd, DD-MMM-YYYY - hh:mm A')).toBe(
      'Friday, 15-Mar-2024 - 09:15 AM',
    );
    expect([meeting, stored].map((its) => momentsOf(its)?.stamps)).toEqual([stamps, stamps]);
  }
  expect(momentsOf({ ...meeting, end_date: 'soon' })).toBeUndefined();
});

test('a meeting is known again by its title and times, however the server writes them', () => {
  const meeting = { title: 'Site visit', start_date: '2024-03-15 09:15', end_date: '2024-03-15 10:00' };
  const listed = { ...meeting, start_date: '2024-03-15T09:15:00.000Z', end_date: '2024-03-15 10:00:00' };
  expect(isSameMeeting(meeting, listed)).toBe(true);
  expect(isSameMeeting(meeting, { ...listed, title: 'Sketches' })).toBe(false);
  expect(isSameMeeting(meeting, { ...listed, end_date: '2024-03-15 10:15' })).toBe(false);
});
