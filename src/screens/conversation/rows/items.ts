import type { ChatMessage } from '@/core/records';

/** Heads the rows of its calendar day. */
interface Day {
  type: 'day';
  id: string;
  /** "2024-03-05" */
  date: string;
}

export type Item = Day | ChatMessage;

export const isDay = (item: Item): item is Day => 'type' in item;

const dayOf = ({ created_date }: ChatMessage) => created_date.slice(0, 10);

/** The newest first, each day's rows followed by its header: the list is drawn from the bottom up. */
export function itemsOf(newestFirst: ChatMessage[]): Item[] {
  // Sorting keeps the order of rows with equal times, and a plain comparison is enough for such dates.
  const rows = [...newestFirst].sort(
    (a, b) => Number(a.created_date < b.created_date) - Number(a.created_date > b.created_date),
  );
  return rows.flatMap((row, place) => {
    const date = dayOf(row);
    const next = rows[place + 1];
    return next && dayOf(next) === date ? row : [row, { type: 'day', id: date, date }];
  });
}

type Kind = 'day' | 'call' | 'message' | 'offer' | 'notice';

export function kindOf(item: Item): Kind {
  if (isDay(item)) return 'day';
  if (item.call_id !== null && item.call_id !== undefined) return 'call';
  if (!item.notification_content || !item.notification_type) return 'message';
  return item.notification_type === 'offer-in-conversation' ? 'offer' : 'notice';
}
