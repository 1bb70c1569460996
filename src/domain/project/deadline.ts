/*
 * Words a deadline as a day with a lead such as "On ", or as "No deadline" if it is flexible or
 * has no day; a type without a lead leaves the bare day.
 */
import { dayText } from '@/core/dates';
import type { ServerDate, ServerText } from '@/core/records';

const lead: Record<string, string> = { on_date: 'On ', before_date: 'Before ' };

export function returnDeadlineDateTypeText(date: ServerDate | undefined, type: ServerText | undefined) {
  const day = dayText(date);
  return day && type !== 'flexible' ? (lead[type ?? ''] ?? '') + day : 'No deadline';
}
