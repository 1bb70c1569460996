import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState, type ReactElement } from 'react';
import { Keyboard } from 'react-native';

import type { OrderSummary } from '@/core/records';
import { FlagModal, KeepPlace, PullToRefresh, trackFlag } from '@/widgets';

import { OrderBlock } from '../OrderBlock';

interface Props {
  rows: OrderSummary[];
  /** What the rows answer to: a group or a search. Another one starts at its top. */
  view: string | number;
  refreshing: boolean;
  onRefresh: () => void;
  /** Goes up when the seller has refreshed the list. */
  flag: number;
  onEndReached?: () => void;
  footer?: ReactElement;
}

export function OrderList({ rows, view, refreshing, onRefresh, flag, onEndReached, footer }: Props) {
  const list = useRef<FlashListRef<OrderSummary>>(null);
  const [flagged, setFlagged] = useState<OrderSummary>();

  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [view]);

  const explainFlag = (order: OrderSummary) => {
    setFlagged(order);
    trackFlag(order, order.seller_email);
  };

  return (
    <>
      <KeepPlace>
        <FlashList
          ref={list}
          data={rows}
          // A screenful at once: by itself the list begins with two rows at a time.
          overrideProps={{ initialDrawBatchSize: 10 }}
          keyExtractor={({ order_id }) => String(order_id)}
          renderItem={({ item }) => <OrderBlock item={item} flag={flag} onFlagPress={explainFlag} />}
          // A conversation that was read moves down by itself, not with the list.
          maintainVisibleContentPosition={{ disabled: true }}
          keyboardShouldPersistTaps="handled"
          onScrollBeginDrag={Keyboard.dismiss}
          refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />}
          onEndReached={onEndReached}
          ListFooterComponent={footer}
        />
      </KeepPlace>
      {flagged && (
        <FlagModal
          visible
          flagModalOff={() => setFlagged(undefined)}
          flagType={flagged.flag_type}
          sellerFirst={flagged.seller_first}
          orderId={flagged.order_id}
          firstName={flagged.user_first}
          lastName={flagged.user_last}
          data={flagged}
        />
      )}
    </>
  );
}
