import { rowsOf } from '@/core/api';
import { offerCalls } from '@/domain/offerCalls';
import { useOpenOrder } from '@/screens/openOrder';

/** Fetches the offers of the open order alone, after one of them has changed. Nothing when that failed. */
export function useOfferList() {
  const { order, offers } = useOpenOrder();
  return async function refetchOfferList() {
    const listed = order && rowsOf(await offerCalls(order).list(order.order_id));
    if (listed) offers.change(() => listed);
    return listed;
  };
}
