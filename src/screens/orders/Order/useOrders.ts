import { ApiCall, rowsOf } from '@/core/api';
import { useLoad, useLoadSteps } from '@/core/hooks';
import { refreshStatuses } from '@/core/refresh';
import { getState } from '@/core/store';

import { refreshRecords } from './load';

/** The seller's orders, all but the archived ones, as the server last sent them. */
export function useOrders({ when }: { when: boolean }) {
  const orders = useLoad(
    async () => {
      const rows = rowsOf(await ApiCall.getOrderBySeller());
      // Without them there are no statuses to choose from.
      if (rows && !getState().orderStatusList.length) void refreshStatuses();
      return rows;
    },
    { onFocus: true, when },
  );

  // The rows come first: on a slow line everything else would hold them up.
  useLoadSteps(refreshRecords, { when: orders.state !== 'loading' });

  return orders;
}
