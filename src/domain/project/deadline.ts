import { formatDate } from '@/core/dates';
import type { ServerDate, ServerText } from '@/core/records';

const lead: Record<string, string> = { on_date: 'On ', before_date: 'Before ' };

export function returnDeadlineDateTypeText(date: ServerDate | undefined, type: ServerText | undefined) {
  const day = formatDate(date, 'DD/MM/YYYY');
  if (!day || type === 'flexible') return 'No deadline';
  return (lead[type ?? ''] ?? '') + day;
}
