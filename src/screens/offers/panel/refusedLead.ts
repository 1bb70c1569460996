import { ApiCall, rowsOf, type Id } from '@/core/api';
import { useSettled } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import { isArchived } from '@/domain/orderFacts';
import { ofOrder, useOpenOrder } from '@/screens/openOrder';
import { tellOrderGone } from '@/screens/orders';

/** As for `useSend`. Under this name its reason is kept, too. */
export const refusalOf = (orderId: Id) => `refusal of order ${orderId}`;

/** Nothing when nobody can tell. */
export async function isRefused(orderId: Id) {
  // Whoever asks has it open: where the server refuses to give it, it needn't have gone.
  const orders = rowsOf(await ApiCall.getOrderDetails(orderId), [orderId]);
  return orders && (!orders.length || isArchived(orders[0]));
}

/** A lead may be turned down although no answer came and the seller has given that up. */
export function useLateRefusal(isAsked: boolean) {
  const { orderId, reload } = useOpenOrder();
  function onArrival() {
    tellOrderGone(orderId);
    const { title, isHere } = ofOrder(orderId);
    const news = 'Your client has been told after all that this isn’t for you, and the order is archived.';
    ShowMessage.message(isHere() ? news : `${title}: ${news}`);
    void reload();
  }
  const late = { what: refusalOf(orderId), hasArrived: () => isRefused(orderId), onArrival };
  useSettled(isAsked ? [] : [late]);
}
