import { useRoute, type RouteProp } from '@react-navigation/native';

import type { StackParams } from '@/core/navigation';

import { OrderScreen } from './OrderScreen';

/** Another order is another screen: nothing of the one before may reach it. */
export function OrderConversation() {
  const { params } = useRoute<RouteProp<StackParams, 'OrderConversation'>>();
  return <OrderScreen key={String(params.orderId)} params={params} />;
}
