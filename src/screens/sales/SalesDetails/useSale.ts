import { useState } from 'react';

import { ApiCall, rowsOf, type ShippingUpdate } from '@/core/api';
import { useComeBack, useLoad, useShownNow } from '@/core/hooks';
import type { BuyArtSale } from '@/core/records';
import { fetchOrder } from '@/domain/fetchOrder';
import { isPresent } from '@/domain/orderFacts';
import { StatusId } from '@/domain/orderStatus';

/** A sale as the list had it, and from then on as the server tells it; with its order, if it has one. */
export function useSale(listed: BuyArtSale) {
  const { id, order_id } = listed;
  const [known, setKnown] = useState(listed);
  const sales = useLoad(async () => rowsOf(await ApiCall.getSalesDetails())?.find((sale) => sale.id === id), {
    onFocus: true,
    of: id,
  });
  const orders = useLoad(() => fetchOrder(order_id!), {
    onFocus: true,
    of: order_id,
    when: isPresent(order_id),
  });
  useComeBack(sales.reload);
  const now = useShownNow(`sale ${id}`, {
    reload: () => Promise.all([sales.reload(), orders.reload()]),
    /** Shown also where a bad line doesn't let the server tell it: nobody should ship an artwork twice. */
    markSaved(update: ShippingUpdate) {
      setKnown((sale) => ({ ...sale, ...update }));
      sales.change((sale) => ({ ...sale, ...update }));
    },
    /** Known at once, so that the order isn't offered for completion again on a bad line. */
    markCompleted: () => orders.change((order) => ({ ...order, order_status: StatusId.completed })),
  });
  return {
    sale: sales.data ?? known,
    order: orders.data,
    reload: async () => now()?.reload(),
    markSaved: (update: ShippingUpdate) => now()?.markSaved(update),
    markCompleted: () => now()?.markCompleted(),
  };
}
