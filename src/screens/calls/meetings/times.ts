import { dayjs, type Dayjs } from '@/core/dates';
import type { OrderEvent, ServerDate } from '@/core/records';

const DAY = 'YYYY-MM-DD';
const MINUTE = 'YYYY-MM-DD HH:mm';

const quarters = Array.from({ length: 24 * 4 }, (_, quarter) =>
  dayjs
    .utc(0)
    .add(quarter * 15, 'minute')
    .format('HH:mm'),
);

const lengths: [minutes: number, label: string][] = [
  [15, '15 mins'],
  [30, '30 mins'],
  [45, '45 mins'],
  [60, '1 hr'],
  [90, '1.5 hrs'],
  [120, '2 hrs'],
];

/**
 * When a meeting can begin on a day, which may still be missing: not in the past, nor in the hour that clocks
 * leave out when they are put forward.
 */
export const startTimes = (day: string, now: Date) =>
  quarters
    .map((time) => ({ time, moment: dayjs(`${day || '2000-01-01'} ${time}`) }))
    .filter(({ time, moment }) => !day || (moment.isAfter(now) && moment.format('HH:mm') === time))
    .map(({ time }) => ({ value: time, label: dayjs.utc(`2000-01-01T${time}:00Z`).format('h:mm a') }));

interface Chosen {
  day: string;
  time: string;
  minutes: number;
}

/** What is left of a choice that was made a while ago, or for another day. */
export function stillAhead({ day, time, minutes }: Chosen, now: Date): Chosen {
  const isOffered = startTimes(day, now).some(({ value }) => value === time);
  return {
    day: day < dayjs(now).format(DAY) ? '' : day,
    time: isOffered ? time : '',
    minutes: isOffered ? minutes : 0,
  };
}

/** How long a meeting can take, with the time at which it would end. */
export function endTimes(day: string, time: string) {
  if (!day || !time) return [];
  const start = dayjs(`${day} ${time}`);
  return lengths.map(([minutes, length]) => {
    const end = start.add(minutes, 'minute');
    const shown = end.format(end.format(DAY) === day ? 'hh:mm a' : `${DAY} hh:mm a`);
    return { value: minutes, label: `${shown} (${length})` };
  });
}

/** The form in which calendars take a moment. */
const stampOf = (moment: Dayjs) => moment.utc().format('YYYYMMDD[T]HHmm[00Z]');

export function timesOf(day: string, time: string, minutes: number) {
  const start = dayjs(`${day} ${time}`);
  const end = start.add(minutes, 'minute');
  return {
    start_date: start.format(MINUTE),
    end_date: end.format(MINUTE),
    start_utc: stampOf(start),
    end_utc: stampOf(end),
  };
}

/** A meeting is shown at the time that was agreed on, wherever the phone is now: a zone in its text is left out. */
export function agreedTime(date: ServerDate | undefined) {
  const [, day, time] = /^(\d{4}-\d\d-\d\d)[T ](\d\d:\d\d)/.exec((date ?? '').trim()) ?? [];
  return day ? dayjs.utc(`${day}T${time}:00Z`) : undefined;
}

function momentOf(date: ServerDate | undefined, stamp: ServerDate | undefined) {
  const agreed = agreedTime(date)?.format(MINUTE);
  if (!agreed) return undefined;
  // Clocks that are put back show an hour twice: the stamp tells which of the two was meant.
  const stamped = dayjs.utc((stamp ?? '').replace('Z', '')).local();
  return stamped.format(MINUTE) === agreed ? stamped : dayjs(agreed);
}

/** When a meeting begins and ends, if both can be read. */
export function momentsOf({ start_date, start_utc, end_date, end_utc }: OrderEvent) {
  const start = momentOf(start_date, start_utc);
  const end = momentOf(end_date, end_utc);
  return start && end && { start, end, stamps: `${stampOf(start)}/${stampOf(end)}` };
}

export function minutesOf(meeting: OrderEvent) {
  const moments = momentsOf(meeting);
  return moments ? moments.end.diff(moments.start, 'minute') : 0;
}

/** The server may write the same time in another form. */
export const isSameMeeting = (one: OrderEvent, other: OrderEvent) =>
  (one.title ?? '') === (other.title ?? '') &&
  [one.start_date, one.end_date].map((date) => agreedTime(date)?.valueOf()).join() ===
    [other.start_date, other.end_date].map((date) => agreedTime(date)?.valueOf()).join();
