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

const isDate = (date: unknown) => typeof date === 'string' && /^[1-9]\d{3}-\d\d-\d\d/.test(date);

/** A row without a date stands with the one that the server has put it next to. */
function withDates(rows: ChatMessage[]) {
  let last = rows.find(({ created_date }) => isDate(created_date))?.created_date ?? '';
  return rows.map((row) => {
    if (isDate(row.created_date)) last = row.created_date;
    return { row, date: last };
  });
}

/** The newest first, each day's rows followed by its header: the list is drawn from the bottom up. */
export function itemsOf(newestFirst: ChatMessage[]): Item[] {
  // Sorting keeps the order of rows with equal times, and a plain comparison is enough for such dates.
  const rows = withDates(newestFirst).sort((a, b) => Number(a.date < b.date) - Number(a.date > b.date));
  return rows.flatMap(({ row, date }, place) => {
    const day = date.slice(0, 10);
    const isLast = rows[place + 1]?.date.slice(0, 10) !== day;
    return isLast ? [row, { type: 'day', id: day, date: day }] : row;
  });
}

type Kind = 'day' | 'call' | 'message' | 'offer' | 'notice';

export function kindOf(item: Item): Kind {
  if (isDay(item)) return 'day';
  if (item.call_id !== null && item.call_id !== undefined) return 'call';
  if (!item.notification_content || !item.notification_type) return 'message';
  return item.notification_type === 'offer-in-conversation' ? 'offer' : 'notice';
}
