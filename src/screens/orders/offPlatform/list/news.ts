import { sessionNumber } from '@/core/session';

const none = { session: 0, count: 0 };
let shown = none;

/**
 * Whether there are more unread messages of the marketplace than when the list last opened for them. Two
 * screens ask, and a message that can't be marked as read is still no news the second time.
 */
export function areNews(unread: number) {
  const session = sessionNumber();
  const before = shown.session === session ? shown.count : 0;
  shown = { session, count: unread };
  return unread > before;
}

/** The list couldn't be shown after all. */
export const stillNews = () => void (shown = none);
