import { useEffect } from 'react';

import type { OrderSummary } from '@/core/records';
import { actions, getState } from '@/core/store';

import { isUnread } from '../rules';

/** The tab counts the unread rows that this screen shows; an empty view says nothing about them. */
export function useUnreadBadge(rows: OrderSummary[]) {
  useEffect(() => {
    if (!rows.length) return;
    const unread = rows.filter(isUnread).length;
    if (unread !== getState().unreadOrdersCount) actions.setUnreadOrderCount(unread);
  }, [rows]);
}
