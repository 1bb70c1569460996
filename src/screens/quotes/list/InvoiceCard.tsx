import type { InvoiceRecord } from '@/core/records';
import { useSeller } from '@/core/store';
import { trackRelease } from '@/screens/documents';
import { useOpenOrder } from '@/screens/openOrder';

import { invoiceFacts, isSettled, requestsFor } from './facts';
import { OlderCard, type CardProps } from './OlderCard';

export function InvoiceCard({ invoice, ...card }: CardProps & { invoice: InvoiceRecord }) {
  const currency = useSeller((seller) => seller?.currency) ?? '';
  const { requestPayment } = useOpenOrder();
  const { release, balance } = requestsFor(invoice);

  function requestRelease() {
    trackRelease(card.order, `${invoice.order_id}-${invoice.invoice_count}`);
    requestPayment(release);
  }
  const requests = [
    release && { label: 'Request to Release Payment', onPress: requestRelease },
    balance && { label: 'Request Balance', onPress: () => requestPayment(balance) },
  ].filter((request) => request !== undefined);

  return (
    <OlderCard
      {...card}
      kind="invoice"
      row={invoice}
      facts={invoiceFacts(invoice, currency)}
      requests={requests}
      number={invoice.invoice_number}
      isSettled={isSettled(invoice)}
    />
  );
}
