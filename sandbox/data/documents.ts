import { cents, decimal, sum } from '../money';

/** A line or a payment part of an offer, a quote or an invoice. */
export interface DocumentPart {
  invoice_detail_id: number | null;
  item: string;
  amount: number | string;
  is_deleted?: number;
  [field: string]: unknown;
}

/** What the three kinds have in common; the count and the lists carry the kind in their names. */
interface OrderDocument {
  id: number;
  order_id: number;
  seller_id: number;
  user_id: number;
  currency: string;
  seller_commission: number | string;
  seller_country: string;
  is_seller_gst_register: 0 | 1;
  tax: number;
  tax_type: string;
}

export interface Offer extends OrderDocument {
  offer_count: number;
  offer_to: string;
  offer_date: string;
  offer_items: DocumentPart[];
  offer_deposits: DocumentPart[];
  draft: 0 | 1;
  invoice_master_id: number;
  quote_master_id: number;
  stripe_version_method: string | null;
  commission_set_by_admin: 0 | 1;
}

export interface Quote extends OrderDocument {
  quote_count: number;
  quote_to: string;
  created_at: string;
  quote_items: DocumentPart[];
  quote_deposits: DocumentPart[];
}

export interface Invoice extends OrderDocument {
  invoice_count: number;
  invoice_to: string;
  created_at: string;
  invoice_items: DocumentPart[];
  invoice_deposits: DocumentPart[];
  stripe_version_method: string | null;
}

/** What the client pays, what the marketplace keeps and what is left for the artist. */
export function totals(document: OrderDocument, items: DocumentPart[]) {
  const subtotal = sum(items.filter(({ is_deleted }) => !is_deleted).map(({ amount }) => amount));
  const rate = decimal(document.seller_commission).div(100);
  const gst = document.tax_type === 'GST' ? decimal(document.tax).div(100) : decimal(0);
  const registered = document.is_seller_gst_register === 1;
  const tax = registered ? subtotal.times(gst) : subtotal.times(rate).times(gst);
  const total = subtotal.plus(tax);
  const cut = registered ? total.times(rate) : subtotal.times(rate).plus(tax);
  return { total: cents(total), qly_total: cents(cut), artist_total: cents(total.minus(cut)) };
}
