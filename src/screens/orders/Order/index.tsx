import { startTransition, useState } from 'react';

import { MixPanelTrack, sellerFacts } from '@/core/analytics';
import { useOnTrue } from '@/core/hooks';
import { open } from '@/core/navigation';
import type { OrderSummary } from '@/core/records';
import { getState } from '@/core/store';
import { OrdersTour, useOrdersTour } from '@/screens/tour';

import { useOrderChanges } from '../changes';
import { QuietOrders, useQuietOrders } from '../offPlatform';
import { conversationParams } from '../preview';
import { ordersIn, renewed, searchOrders, unreadFirst, type Group } from '../rules';

import { Header } from './Header';
import { OrderList } from './OrderList';
import { OrderSkeletonLoader } from './OrderSkeletonLoader';
import { OrderTypesSheet } from './OrderTypesSheet';
import { SearchHeader } from './SearchHeader';
import { useArchivedOrders } from './useArchivedOrders';
import { useGroup } from './useGroup';
import { useOrders } from './useOrders';
import { useUnreadBadge } from './useUnreadBadge';

interface Search {
  text: string;
  /** Nothing while no text is typed: then the group shows. */
  found?: OrderSummary[];
}

/** The Orders tab: the seller's client conversations, those with unread messages first. */
export function Order() {
  const [search, setSearch] = useState<Search>();
  const [group, choose] = useGroup({ onRequest: () => setSearch(undefined) });
  const showsArchived = group.key === 'Archived';
  const orders = useOrders({ when: !showsArchived });
  const archived = useArchivedOrders();
  const [flag, setFlag] = useState(0);

  // Else what a search has found stays until its text changes.
  useOrderChanges((next) => setSearch((open) => (open?.found ? { ...open, found: next(open.found) } : open)));

  const quiet = useQuietOrders('order-inquiries', { opensItself: !search && !showsArchived });
  // By its key it stays while the screen's content changes, and with it what is being written there.
  const quietOrders = <QuietOrders key="quiet orders" {...quiet} />;

  const all = orders.data ?? none;
  const listed = search?.found ? renewed(search.found, all) : ordersIn(all, group.key);
  const shown = showsArchived ? archived : orders;
  const rows = unreadFirst(showsArchived ? (archived.data ?? none) : listed);
  useUnreadBadge(rows);

  const tour = useOrdersTour({
    isLoaded: orders.state !== 'loading',
    openSample() {
      // As the server sent them: the lit row may be another one.
      const [first] = showsArchived ? (archived.data ?? none) : ordersIn(all, group.key);
      if (!first) return false;
      const params = conversationParams(first, getState().orderStatusList);
      open('OrderConversation', { ...params, dummyOrder: true });
      return true;
    },
  });

  const isToured = tour.shown === 'statusBar' || tour.shown === 'newLead';
  // It explains what a search has taken the place of.
  useOnTrue(isToured, () => setSearch(undefined));

  const show = (next: Group) => {
    choose(next);
    if (next.key === 'Archived') {
      MixPanelTrack.trackArchiveOrderList(...sellerFacts());
      archived.restart();
    }
  };

  const find = (text: string) => {
    const found = text.trim() ? searchOrders(all, text) : undefined;
    startTransition(() => setSearch((open) => open && { text, found }));
  };

  const refresh = async () => {
    if (showsArchived) archived.restart();
    else await orders.refresh();
    setFlag((count) => count + 1);
  };

  if (orders.state === 'loading') {
    return (
      <>
        <OrderSkeletonLoader />
        {quietOrders}
      </>
    );
  }
  return (
    <>
      {search ? (
        <SearchHeader onSearch={find} onClose={() => setSearch(undefined)} />
      ) : (
        <Header
          heading={group.heading}
          quietOrders={showsArchived ? undefined : quiet}
          onTour={showsArchived ? undefined : tour.triggerTourStartModal}
          onSearch={showsArchived || orders.state === 'failed' ? undefined : () => setSearch({ text: '' })}
        />
      )}
      <OrderList
        {...shown}
        data={shown.data && rows}
        // The first row may be scrolled away.
        view={isToured ? 'tour' : search?.text || group.key}
        lit={isToured ? rows[0]?.order_id : undefined}
        refresh={rows.length ? refresh : undefined}
        flag={flag}
        isFiltered={Boolean(search?.text) || group.key !== 'All'}
      />
      <OrderTypesSheet orders={all} shown={group} onChoose={show} />
      {quietOrders}
      <OrdersTour {...tour} />
    </>
  );
}

const none: OrderSummary[] = [];
