import { dayjs } from '@/core/dates';
import type { ScanEvent } from '@/core/records';

import { groupByDayFormatted, stepsOf } from './rules';

const scan = (eventType: string, date: string, city?: string): ScanEvent => ({
  eventType,
  date: `2024-05-${date}`,
  scanLocation: { city, countryCode: 'AU', countryName: 'Australia' },
});

const shown = (newestFirst: ScanEvent[]) => {
  const { steps, progress } = stepsOf(newestFirst);
  const lines = steps.map(({ scan: seen, active, place }) =>
    [active ? '>' : '-', seen?.date?.slice(8), place].filter(Boolean).join(' '),
  );
  return [progress, ...lines];
};

test('a parcel on its way shows its latest scan there, and its earliest where it began', () => {
  expect(
    shown([
      scan('DP', '04T09:00', 'Sydney'),
      scan('XX', '04T08:00', 'Nowhere'),
      scan('AR', '03T22:00', 'Albury'),
      scan('OC', '02T11:00', 'Perth'),
      scan('IP', '02T10:00', 'Fremantle'),
    ]),
  ).toEqual([40, '> 02T10:00 Fremantle, Australia', '-', '> 04T09:00 Sydney, Australia', '-', '-']);
});

test('a delivered parcel shows every place; one without a city is that of the pick-up', () => {
  expect(
    shown([
      scan('DL', '05T12:00'),
      scan('OD', '05T08:00', 'Sydney'),
      scan('IT', '04T08:00', 'Albury'),
      scan('PU', '03T08:00', 'Perth'),
      scan('OC', '02T08:00', 'Fremantle'),
    ]),
  ).toEqual([
    100,
    '- 02T08:00 Fremantle, Australia',
    '- 03T08:00 Perth, Australia',
    '- 04T08:00 Albury, Australia',
    '- 05T08:00 Sydney, Australia',
    '> 05T12:00 Perth, Australia',
  ]);
});

test('days are those of the phone, wherever the parcel was scanned, and the list that came stays as it was', () => {
  const at = (moment: string, zone: number) => scan('AR', dayjs(moment).utcOffset(zone).format().slice(8));
  const newest = at('2024-05-04T02:00', -600);
  const late = at('2024-05-03T23:30', 600);
  const early = at('2024-05-03T01:00', -600);
  const list = Object.freeze([newest, late, early]) as ScanEvent[];
  expect(groupByDayFormatted(list)).toEqual([
    { name: 'Friday, 03-05-2024', events: [early, late] },
    { name: 'Saturday, 04-05-2024', events: [newest] },
  ]);
});
