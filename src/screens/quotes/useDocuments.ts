import { useLoad, useShownNow } from '@/core/hooks';
import type { InvoiceRecord, QuoteRecord } from '@/core/records';
import { usesOffers } from '@/domain/orderFacts';
import { useOpenOrder, useReturn, type Loaded } from '@/screens/openOrder';

import { kinds } from './kinds';

/** What an older order has in place of offers. */
export interface Documents {
  quote: Loaded<QuoteRecord>;
  invoice: Loaded<InvoiceRecord>;
}

export function useDocuments(): Documents {
  const { orderId, order, invoices } = useOpenOrder();
  const isOlder = order !== undefined && !usesOffers(order.created_date);
  const quotes = useLoad(async () => (await kinds.quote.list(orderId)) as QuoteRecord[] | undefined, {
    onFocus: true,
    when: isOlder,
  });
  useReturn(() => void quotes.reload());
  const now = useShownNow(`quotes of order ${orderId}`, quotes);
  return {
    quote: { ...quotes, reload: async () => now()?.reload(), change: (next) => now()?.change(next) },
    invoice: invoices,
  };
}
