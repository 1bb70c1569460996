import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, rowsOf } from '@/core/api';
import { lastNotice, ShowMessage, takeBack } from '@/core/notices';
import type { QuietOtpOrder } from '@/core/records';
import { refreshSeller } from '@/core/refresh';
import { getSeller, useSeller } from '@/core/store';

import { countOf } from '../rules';

import { areNews, stillNews } from './news';

/** The seller has seen what the marketplace had to say about these orders. */
async function markRead(orders: QuietOtpOrder[]) {
  const unread = orders.filter(({ is_cs_message_read }) => is_cs_message_read === 0);
  const replies = await Promise.all(
    unread.map(({ order_id }) => ApiCall.markCSMessageAsRead(order_id, { is_cs_message_read: 1 })),
  );
  // Their record counts the messages that are left.
  if (replies.some((reply) => reply?.data?.success)) void refreshSeller();
}

export type Host = 'dashboard' | 'order-inquiries';
type Action = 'Button Click' | 'Popup Visible' | 'Popup Close';

function track(source: Host, action: Action) {
  const seller = getSeller();
  MixPanelTrack.quietOTP(
    seller?.seller_id,
    `/${source}`,
    action,
    seller?.subscription_role || '',
    seller?.subscribed || '',
    seller?.artist_type,
  );
}

type List = 'limited' | 'artworks';

const fetchOrders = async (list: List) =>
  rowsOf(await (list === 'artworks' ? ApiCall.getCanvasOTPOrderList() : ApiCall.getQuiteOTPOrdersList()));

interface Options {
  /** The list may open by itself for a message of the marketplace. */
  opensItself: boolean;
}

export type QuietList = ReturnType<typeof useQuietOrders>;

/**
 * The seller's orders that went quiet: `OTPOrderCount` opens their list, and `QuietOrders`, which stays on the
 * screen, draws it.
 */
export function useQuietOrders(source: Host, { opensItself }: Options) {
  /** Nothing while the list is closed. */
  const [shown, setShown] = useState<{ list: List; orders: QuietOtpOrder[]; openedItself: boolean }>();
  const [isLoading, setLoading] = useState(false);
  /** Closing the list ends its run, too. */
  const run = useRef(0);
  /** The notice with which the last try ended. */
  const failure = useRef<number>(undefined);

  /** False when nothing came. */
  function load(list: List, openedItself = false) {
    const own = ++run.current;
    if (!shown) track(source, 'Button Click');
    return fetchOrders(list).then((orders) => {
      if (own !== run.current) return true;
      setLoading(false);
      if (orders) setShown({ list, orders, openedItself });
      return orders !== undefined;
    });
  }

  async function show(list: List = 'limited') {
    setLoading(true);
    if (await load(list)) return takeBack(failure.current);
    ShowMessage.message('Some Error has occured. Please try again.');
    failure.current = lastNotice();
  }

  const focused = useIsFocused();
  const unread = useSeller((seller) => seller?.cs_message_read_count ?? 0);
  const look = useEffectEvent(async () => {
    // Asked even while the list is open: by the next message those in it have been read.
    if (!areNews(unread)) return;
    if (shown || isLoading || !(await load('limited', true))) stillNews();
  });
  useEffect(() => {
    if (focused && opensItself) void look();
  }, [focused, opensItself, unread]);

  return {
    source,
    orders: shown?.orders,
    isLoading,
    openedItself: shown?.openedItself,
    show,
    /** As its count says. */
    open: () => void show(countOf(getSeller())?.list),
    wasSeen() {
      track(source, 'Popup Visible');
      if (shown?.list === 'limited') void markRead(shown.orders);
    },
    close() {
      run.current += 1;
      setLoading(false);
      setShown(undefined);
      track(source, 'Popup Close');
    },
  };
}
