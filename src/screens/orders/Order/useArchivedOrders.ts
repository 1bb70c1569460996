import { useState } from 'react';

import { ApiCall, rowsOf } from '@/core/api';
import { usePages } from '@/core/hooks';

import { useOrderChanges } from '../changes';

const LIMIT = 10;

/** Loaded when they are first asked for, and from page one each time. */
export function useArchivedOrders() {
  const [asked, setAsked] = useState(0);
  const pages = usePages(
    async (page) => rowsOf(await ApiCall.getArchivedOrdersList({ page, limit: LIMIT })),
    { size: LIMIT, idOf: ({ order_id }) => order_id, of: asked, when: asked > 0 },
  );

  useOrderChanges(pages.change);

  const restart = () => setAsked((times) => times + 1);
  return { ...pages, restart };
}
