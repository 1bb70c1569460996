import { useEffect, useEffectEvent } from 'react';

import { lookBack, useSend, type Task } from '@/core/hooks';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import type { QuoteRecord } from '@/core/records';
import { getSeller } from '@/core/store';
import { trackOrder, whatIsSent } from '@/screens/documents';
import { ofOrder, useOpenOrder } from '@/screens/openOrder';

import { countOf } from '../counts';
import { kinds } from '../kinds';

import { invoiceFrom } from './conversion';

/** Makes an invoice of a quote, which stays. */
export function useConversion(quote: QuoteRecord, onConverted: () => void) {
  const { orderId, order } = useOpenOrder();
  const what = `conversion of quote ${orderId}-${quote.quote_count}`;
  const [send, busy, named] = useSend(what, {
    ...ofOrder(orderId),
    // Each invoice of an order gets the number after the last.
    record: whatIsSent('invoice', orderId),
  });

  async function hasArrived(count: number) {
    const listed = await kinds.invoice.list(orderId);
    return listed?.some((row) => countOf('invoice', row) === count);
  }
  // Whoever sees the invoice and presses again wants another one.
  const seen = useEffectEvent(() => void lookBack(what, { hasArrived }));
  useEffect(() => seen(), []);

  const convert: Task = async (once) => {
    const { invoice } = kinds;
    const [quotes, invoices, known] = await Promise.all([
      kinds.quote.details(orderId),
      invoice.list(orderId),
      invoice.details(orderId),
    ]);
    const details = quotes?.[0];
    const seller = getSeller();
    if (!order || !seller || !details || !invoices || (invoices.length && !known?.[0])) {
      return ShowMessage.message(COMMON_FAILURE);
    }
    const first = invoices.length ? known?.[0].id : undefined;
    const document = invoiceFrom(quote, { orderId, seller, details, invoices, first });
    const { count, items } = document;
    if (!items.length) return ShowMessage.message(COMMON_FAILURE);
    trackOrder(order, 'Convert to Invoice', { quote_id: `${orderId}-${count}` });
    const made = await once({
      content: quote,
      trace: count,
      write: () => invoice.make(document),
      hasArrived,
    });
    if (!made) return;
    // Has the server make the paper, which nobody waits for.
    void invoice.paper(orderId, count);
    ShowMessage.message(named('Quote Converted to Invoice Successfully'));
    onConverted();
  };

  return { convert: () => void send(convert), busy };
}
