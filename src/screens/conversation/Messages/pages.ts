import type { ChatMessage } from '@/core/records';

export const PAGE_SIZE = 20;

/** What has been loaded of a conversation, the newest message first. */
export interface Pages {
  rows: ChatMessage[];
  /** The next older page. */
  next: number;
  /** The first message of the order is among the rows. */
  complete: boolean;
}

export const noPages: Pages = { rows: [], next: 1, complete: false };

/** Calls, notices and messages are counted apart. */
export const keyOf = ({ id, call_id, notification_id }: ChatMessage) =>
  `${id}/${call_id ?? ''}/${notification_id ?? ''}`;

/** Without the rows that came in an earlier page: new messages push the older ones down a page. */
function unknownTo(rows: ChatMessage[], page: ChatMessage[]) {
  const known = new Set(rows.map(keyOf));
  return page.filter((row) => !known.has(keyOf(row)));
}

/**
 * Puts the newest page, loaded again, in its place. Older rows stay as long as they follow on it without a
 * gap, so that whoever is reading back isn't thrown to the end.
 */
export function withNewest({ rows, next, complete }: Pages, page: ChatMessage[]): Pages {
  const ended = page.length < PAGE_SIZE;
  const oldest = page.at(-1);
  const joint = oldest ? rows.findIndex((row) => keyOf(row) === keyOf(oldest)) : -1;
  if (ended || joint < 0) return { rows: page, next: 2, complete: ended };
  return { rows: [...page, ...unknownTo(page, rows.slice(joint + 1))], next, complete };
}

export const withOlder = ({ rows, next }: Pages, page: ChatMessage[]): Pages => ({
  rows: [...rows, ...unknownTo(rows, page)],
  next: next + 1,
  complete: page.length < PAGE_SIZE,
});
