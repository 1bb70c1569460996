const MINUTE = 60;
const HOUR = 60 * MINUTE;

/** How long a call has lasted: 05:07, and from an hour on 01:02:05. */
export function callTime(seconds: number) {
  const parts = [Math.floor((seconds % HOUR) / MINUTE), Math.floor(seconds % MINUTE)];
  if (seconds >= HOUR) parts.unshift(Math.floor(seconds / HOUR));
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}
