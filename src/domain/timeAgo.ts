import { serverDate, type Dayjs } from '@/core/dates';
import type { ServerDate } from '@/core/records';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** A phone whose clock is slow mustn't read "-40 sec". */
const secondsSince = (date: Dayjs, now: Date) => Math.max(0, (now.getTime() - date.valueOf()) / 1000);

/** How long ago something happened, short enough for a list: "5 min", "Yesterday", "4d" or a date. */
export function timeAgo(at: ServerDate | undefined, now: Date) {
  const date = serverDate(at);
  if (!date) return '';
  const seconds = secondsSince(date, now);
  if (seconds < MINUTE) return `${Math.floor(seconds)} sec`;
  if (seconds < HOUR) return `${Math.floor(seconds / MINUTE)} min`;
  if (seconds <= DAY) return `${Math.floor(seconds / HOUR)} hr`;
  if (seconds <= 2 * DAY) return 'Yesterday';
  if (seconds <= 15 * DAY) return `${Math.floor(seconds / DAY)}d`;
  return date.format('DD/MM/YYYY');
}

/** How long ago a job was posted: "5min ago", "3d ago" or a date. */
export function postedAgo(at: ServerDate | undefined, now: Date) {
  const date = serverDate(at);
  if (!date) return '';
  const seconds = secondsSince(date, now);
  if (seconds > 15 * DAY) return date.format('DD/MM/YYYY');
  const count = (size: number, unit: string) => `${Math.floor(seconds / size)}${unit} ago`;
  if (seconds < MINUTE) return count(1, 'sec');
  if (seconds < HOUR) return count(MINUTE, 'min');
  return seconds <= DAY ? count(HOUR, 'hr') : count(DAY, 'd');
}
