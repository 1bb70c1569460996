import { calendarDaysSince, daysSince, formatDate, serverDate } from './dates';

test.each([null, undefined, '', '0000-00-00 00:00:00', '0000-00-00', 'undefined', 'null'])(
  '%j is no date',
  (value) => {
    expect(serverDate(value)).toBeNull();
    expect(formatDate(value, 'DD-MM-YYYY')).toBe('');
  },
);

test.each([
  ['2022-08-23 00:00:00', new Date(2022, 7, 23)],
  ['2022-08-23T09:05:01', new Date(2022, 7, 23, 9, 5, 1)],
  ['2022-08-23', new Date(2022, 7, 23)],
  ['2022-08-23T00:00:00.000Z', new Date(Date.UTC(2022, 7, 23))],
  ['2022-08-23 10:00:00+10:00', new Date(Date.UTC(2022, 7, 23))],
])('%s is read in the phone’s time unless it names a zone', (value, expected) => {
  expect(serverDate(value)?.toDate()).toEqual(expected);
});

test.each([
  ['2023-03-10 23:59:00', new Date(2023, 2, 11, 0, 1), 0, 1],
  ['2023-03-10 12:00:00', new Date(2023, 2, 11, 12, 0), 1, 1],
  ['2023-03-10 12:00:00', new Date(2023, 2, 10, 23, 0), 0, 0],
  ['2023-03-12 12:00:00', new Date(2023, 2, 10, 11, 0), -2, -2],
])('from %s to %s: %i whole days, %i on the calendar', (value, now, whole, calendar) => {
  const date = serverDate(value)!;
  expect(daysSince(date, now)).toBe(whole);
  expect(calendarDaysSince(date, now)).toBe(calendar);
});
