import { formatDate } from '@/core/dates';
import type { ServerDate, ServerText } from '@/core/records';

const lead: Record<string, string> = { on_date: 'On ', before_date: 'Before ' };

/** For screens that write the day in their own way. */
export const deadlineText = (day: string, type: ServerText | undefined) =>
  type === 'flexible' ? 'No deadline' : (lead[type ?? ''] ?? '') + day;

export function returnDeadlineDateTypeText(date: ServerDate | undefined, type: ServerText | undefined) {
  const day = formatDate(date, 'DD/MM/YYYY');
  return day ? deadlineText(day, type) : 'No deadline';
}
