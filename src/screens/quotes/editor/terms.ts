import type { OrderDetails, OrderForInvoice, SellerDetails } from '@/core/records';
import { addsGst } from '@/domain/gst';
import type { Terms } from '@/screens/documents';

import { addresseeOf, countOf, nextCount, ownRows } from '../counts';
import type { Details, OlderKind, Row } from '../kinds';

/** What a quote or an invoice is made from. Without any of them it would go out wrong. */
export interface Records {
  order: OrderDetails;
  seller: SellerDetails;
  summary: OrderForInvoice;
  /** The order's documents of the kind. */
  listed: Row[];
  /** Their lines and parts; missing where there is nothing to read of them. */
  details?: Details;
}

export interface DocumentTerms extends Terms {
  kind: OlderKind;
  /** The document's number within the order. */
  number: number;
  /** The document as the server has it, when it isn't a new one. */
  edited?: Omit<Details, 'id'>;
}

/** The server tells of the addressee and the GST of an order once; only some of its rows know better. */
function storedOf(kind: OlderKind, { listed, details }: Records, count: number) {
  const row = listed.find((each) => countOf(kind, each) === count);
  if (!row || !details) return undefined;
  return {
    ...ownRows(kind, details, count),
    to: addresseeOf(kind, row) ?? details.to,
    tax: row.tax ?? details.tax,
    is_seller_gst_register: (row.is_seller_gst_register ?? details.is_seller_gst_register) === 1 ? 1 : 0,
  } as const;
}

/** `count` is the number of the document to change. These keep to the commission of their order. */
export function termsOf(kind: OlderKind, records: Records, count?: number): DocumentTerms {
  const edited = count === undefined ? undefined : storedOf(kind, records, count);
  return {
    kind,
    number: count ?? nextCount(kind, records.listed),
    edited,
    isGstAvailable: addsGst(records.seller),
    taxPercent: edited?.tax ?? 10,
    commission: records.summary.commission ?? 20,
    followsPrice: false,
  };
}
