export interface Clock {
  now(): Date;
  /** Goes on from the given moment, or from the machine's own time. */
  set(now?: string): void;
}

export function createClock(): Clock {
  let ahead = 0;
  return {
    now: () => new Date(Date.now() + ahead),
    set: (now) => {
      const wanted = now ? new Date(now).getTime() : Date.now();
      if (Number.isNaN(wanted)) throw new Error(`Not a date: ${now}`);
      ahead = wanted - Date.now();
    },
  };
}

const two = (value: number) => String(value).padStart(2, '0');

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The marketplace's own form of a date, which the app reads as local time. */
export function stamp(date: Date | number) {
  const at = new Date(date);
  return `${day(at)} ${two(at.getHours())}:${two(at.getMinutes())}:${two(at.getSeconds())}`;
}

export type Ago = (days: number) => string;

/** How the marketplace writes the moment so many days before. */
export const daysBefore =
  (now: Date): Ago =>
  (days) =>
    stamp(now.getTime() - days * DAY);

function day(date: Date | number) {
  const at = new Date(date);
  return `${at.getFullYear()}-${two(at.getMonth() + 1)}-${two(at.getDate())}`;
}
