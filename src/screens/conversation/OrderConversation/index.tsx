import { useRoute, type RouteProp } from '@react-navigation/native';
import { useDeferredValue } from 'react';

import type { StackParams } from '@/core/navigation';
import { OpenOrderProvider } from '@/screens/openOrder';

import { OrderScreen } from './OrderScreen';

/**
 * Another order is another screen: nothing of the one before may reach it. So is an order that the seller has
 * seen as the sample of the tour.
 */
export function OrderConversation() {
  const { params } = useRoute<RouteProp<StackParams, 'OrderConversation'>>();
  // The tap is answered at once by the header alone; everything below it takes longer to draw.
  const isAnswered = useDeferredValue(true, false);
  if (!isAnswered) return null;
  return (
    <OpenOrderProvider key={`${params.orderId}${params.dummyOrder ? ' as a sample' : ''}`} params={params}>
      <OrderScreen params={params} />
    </OpenOrderProvider>
  );
}
