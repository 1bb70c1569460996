import type { Id } from '@/core/api';
import type { QuoteRecord, SellerDetails } from '@/core/records';
import { addsGst } from '@/domain/gst';

import { countOf, nextCount, ownRows } from '../counts';
import { kinds, type Details, type Row, type Sent } from '../kinds';

interface Around {
  orderId: Id;
  seller: SellerDetails;
  /** The lines and parts of the order's quotes. */
  details: Details;
  invoices: Row[];
  /** The id under which the order's invoices are kept; missing while there are none. */
  first: Id | undefined;
}

/** The invoice that comes of a quote, line by line. It keeps its GST, wherever the client lives. */
export function invoiceFrom(quote: QuoteRecord, { orderId, seller, details, invoices, first }: Around): Sent {
  const count = nextCount('invoice', invoices);
  const { items, payments } = ownRows('quote', details, countOf('quote', quote));
  const asInvoice = <Its extends (typeof items)[number]>(row: Its): Its => ({
    ...row,
    ...kinds.invoice.numbered(count, row.detail_quote_date ?? ''),
    err: {},
  });
  const hasGst = addsGst(seller);
  return {
    count,
    first,
    common: {
      order_id: orderId,
      seller_id: quote.seller_id,
      user_id: quote.user_id,
      is_seller_gst_register: quote.is_seller_gst_register ? 'yes' : 'no',
      seller_commission: quote.seller_commission,
    },
    fixed: {
      currency: quote.currency ?? '',
      seller_country: (quote.seller_country ?? '').toLowerCase(),
      tax: hasGst ? (quote.tax ?? 0) : 0,
      tax_type: hasGst ? (quote.tax_type ?? 'none').toUpperCase() : 'none',
    },
    date: quote.created_at,
    to: quote.quote_to ?? '',
    items: items.map(asInvoice),
    payments: payments.map(asInvoice),
  };
}
