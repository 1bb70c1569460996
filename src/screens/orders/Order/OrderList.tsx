import { useState, type ComponentProps } from 'react';

import type { Id } from '@/core/api';
import type { OrderSummary } from '@/core/records';
import { EmptyState, FlagModal, ListScreen, trackFlag } from '@/widgets';

import { OrderBlock } from '../OrderBlock';
import { OrderBlockSkeletonLoader } from '../OrderBlock/OrderBlockSkeletonLoader';

interface Props extends Omit<ComponentProps<typeof ListScreen<OrderSummary>>, 'idOf' | 'render' | 'empty'> {
  /** Goes up when the seller has refreshed the list. */
  flag: number;
  /** The order that the tour points at. */
  lit?: Id;
  /** A group or a search leaves some of the orders out. */
  isFiltered: boolean;
}

export function OrderList({ flag, lit, isFiltered, ...list }: Props) {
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
        render={(order) => (
          <OrderBlock item={order} isLit={order.order_id === lit} flag={flag} onFlagPress={explainFlag} />
        )}
        empty={
          isFiltered ? (
            <EmptyState
              title="Oops! No Data Found."
              text="Adjust your filter to find what you’re looking for."
            />
          ) : (
            <EmptyState title="No enquiries yet" text="Enquiries from clients will appear here." />
          )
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
