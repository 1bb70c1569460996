const DAY = 24 * 60 * 60 * 1000;

/** Who has notifications off is reminded of them again a week after closing the reminder. */
export function reminderIsDue(closedOn: string | null, now: Date) {
  const closed = Date.parse(closedOn ?? '');
  return Number.isNaN(closed) || Math.trunc((now.getTime() - closed) / DAY) >= 7;
}
