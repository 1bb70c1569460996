import { ApiCall, rowsOf } from '@/core/api';
import { usePages } from '@/core/hooks';
import type { OrderSummary } from '@/core/records';

const LIMIT = 10;

export function useArchivedOrders() {
  const pages = usePages<OrderSummary>({
    fetchPage: async (page) => rowsOf(await ApiCall.getArchivedOrdersList({ page, limit: LIMIT })),
    size: LIMIT,
    idOf: ({ order_id }) => order_id,
  });

  /** Page one in place of whatever was there. */
  const restart = () => {
    pages.clear();
    return pages.restart();
  };

  return { ...pages, restart };
}
