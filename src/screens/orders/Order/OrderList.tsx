import { useState, type ComponentProps } from 'react';

import type { OrderSummary } from '@/core/records';
import { EmptyState, FlagModal, ListScreen, trackFlag } from '@/widgets';

import { OrderBlock } from '../OrderBlock';
import { OrderBlockSkeletonLoader } from '../OrderBlock/OrderBlockSkeletonLoader';

interface Props extends Omit<ComponentProps<typeof ListScreen<OrderSummary>>, 'idOf' | 'render' | 'empty'> {
  /** Goes up when the seller has refreshed the list. */
  flag: number;
}

export function OrderList({ flag, ...list }: Props) {
  const [flagged, setFlagged] = useState<OrderSummary>();

  const explainFlag = (order: OrderSummary) => {
    setFlagged(order);
    trackFlag(order, order.seller_email);
  };

  return (
    <>
      <ListScreen
        {...list}
        idOf={({ order_id }) => order_id}
        render={(order, place) => (
          <OrderBlock item={order} isFirst={place === 0} flag={flag} onFlagPress={explainFlag} />
        )}
        empty={
          <EmptyState
            title="Oops! No Data Found."
            text="Adjust your filter to find what you’re looking for."
          />
        }
        failed="Your orders could not be loaded."
        placeholder={
          <>
            <OrderBlockSkeletonLoader />
            <OrderBlockSkeletonLoader />
          </>
        }
        restPlaceholder={<OrderBlockSkeletonLoader />}
      />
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
