import type { Amount, InvoiceRecord, QuoteRecord } from '@/core/records';
import { amountText, money, toCents, total } from '@/domain/money';
import { isPresent } from '@/domain/orderFacts';
import {
  clientRows,
  isHeld,
  isThroughEscrow,
  paymentsOf,
  payoutRows,
  payoutsOf,
  unpaidParts,
} from '@/domain/payments';
import type { DocumentFacts } from '@/screens/documents';
import type { PaymentRequest } from '@/screens/openOrder';

const shown = (amount: Amount | undefined) => (isPresent(amount) ? amountText(amount) : '');

/** A cent too much comes from rounding. One that is left counts, and can be asked for. */
function balanceOf(amount: Parameters<typeof money>[0], paid: { amount?: Amount }[]) {
  const left = toCents(money(amount).minus(total(paid.map((payment) => payment.amount))));
  return left.lte(0) && left.gte('-0.01') ? money(0) : left;
}

const clientBalance = (invoice: InvoiceRecord) => balanceOf(invoice.total, paymentsOf(invoice));

const figuresOf = (document: QuoteRecord | InvoiceRecord, sellerCurrency: string) => ({
  currency: document.currency || sellerCurrency,
  total: shown(document.total),
  cut: shown(document.qly_total),
  payable: shown(document.artist_total),
});

export const quoteFacts = (quote: QuoteRecord, sellerCurrency: string): DocumentFacts => ({
  title: `Quote Id - ${quote.order_id}-${quote.quote_count}`,
  ...figuresOf(quote, sellerCurrency),
});

export const invoiceFacts = (invoice: InvoiceRecord, sellerCurrency: string): DocumentFacts => ({
  title: `Invoice Id - ${invoice.invoice_number}-${invoice.invoice_count}`,
  ...figuresOf(invoice, sellerCurrency),
  payments: {
    isPaid: paymentsOf(invoice).length > 0,
    client: clientRows(invoice, invoice.invoice_details),
    clientBalance: amountText(clientBalance(invoice)),
    payouts: payoutRows(invoice),
    artistBalance: amountText(
      balanceOf(money(invoice.total).minus(money(invoice.qly_total)), payoutsOf(invoice)),
    ),
  },
});

/** Money that has come or gone ties an invoice down. */
export const isSettled = (invoice: InvoiceRecord) =>
  paymentsOf(invoice).length > 0 || payoutsOf(invoice).length > 0;

/** What the client can be asked for. */
export function requestsFor(invoice: InvoiceRecord): { release?: PaymentRequest; balance?: PaymentRequest } {
  const payments = paymentsOf(invoice);
  if (!payments.length) return {};
  const parts = invoice.invoice_details ?? [];
  const balance = clientBalance(invoice);
  const unpaid = unpaidParts(parts, balance);
  const isOpen = balance.gt(0) && payments.some(isThroughEscrow) && unpaid.length > 0;
  return {
    release: parts.some(isHeld) ? { kind: 'release', offer: invoice, paymentPending: [] } : undefined,
    balance: isOpen ? { kind: 'stripe', offer: invoice, paymentPending: unpaid } : undefined,
  };
}
