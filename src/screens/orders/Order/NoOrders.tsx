import { ScrollView } from 'react-native';

import { EmptyState } from '@/widgets';

import { OrderBlockSkeletonLoader } from '../OrderBlock/OrderBlockSkeletonLoader';

interface Props {
  state: string;
  onRetry: () => void;
}

/** No orders, orders still to come, and orders that didn't come are different news. */
export function NoOrders({ state, onRetry }: Props) {
  if (state === 'loading') {
    return (
      <>
        <OrderBlockSkeletonLoader />
        <OrderBlockSkeletonLoader />
      </>
    );
  }
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      {state === 'failed' ? (
        <EmptyState
          title="Your orders could not be loaded."
          text="Check your connection and try again."
          onRetry={onRetry}
        />
      ) : (
        <EmptyState title="Oops! No Data Found." text="Adjust your filter to find what you’re looking for." />
      )}
    </ScrollView>
  );
}
