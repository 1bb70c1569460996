/*
 * Gives the row shapes of offers, quotes and invoices, and splits a document's price between
 * seller and marketplace. The split depends on whether the seller is registered for GST.
 */
import type {
  DocumentFigures,
  DocumentItem,
  DocumentPaymentPart,
  InvoiceDetails,
  InvoiceRecord,
  Offer as OfferRecord,
  OfferItem,
  PaymentPart,
  QuoteDetails,
  QuoteRecord,
} from '../../src/core/records';
import { cents, decimal, sum } from '../money';

interface Parties {
  seller_id: number;
  user_id: number;
}

/** A line or a payment part, whichever. */
export type DocumentRow = DocumentItem | DocumentPaymentPart;

export type Offer = OfferRecord &
  Parties & {
    id: number;
    order_id: number;
    offer_count: number;
    offer_items: OfferItem[];
    offer_deposits: PaymentPart[];
    draft: 0 | 1;
    invoice_master_id: number;
    quote_master_id: number;
  };

export type Quote = QuoteRecord & QuoteDetails & Parties;

export type Invoice = InvoiceRecord & InvoiceDetails & Parties;

/** What the client pays, what the marketplace keeps and what is left for the artist. */
export function totals(document: DocumentFigures, items: OfferItem[]) {
  const subtotal = sum(items.filter(({ is_deleted }) => !is_deleted).map(({ amount }) => amount));
  const rate = decimal(document.seller_commission).div(100);
  const gst = document.tax_type === 'GST' ? decimal(document.tax).div(100) : decimal(0);
  const registered = document.is_seller_gst_register === 1;
  // A registered seller adds GST to the whole price, any other only to the commission. At 20%
  // commission and 10% GST, a registered 2400 gives tax 240, total 2640, cut 528 and 2112 for the
  // artist. An unregistered 6600 gives tax 132, total 6732, cut 1452 and 5280.
  const tax = registered ? subtotal.times(gst) : subtotal.times(rate).times(gst);
  const total = subtotal.plus(tax);
  const cut = registered ? total.times(rate) : subtotal.times(rate).plus(tax);
  return { total: cents(total), qly_total: cents(cut), artist_total: cents(total.minus(cut)) };
}
