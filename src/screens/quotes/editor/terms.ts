import { addsGst } from '@/domain/gst';
import type { Around, DocumentTerms } from '@/screens/documents';

import { addresseeOf, countOf, nextCount, ownRows } from '../counts';
import type { Details, OlderKind, Row } from '../kinds';

export interface Listed {
  /** The order's documents of the kind. */
  listed: Row[];
  /** Their lines and parts; missing where there are none. */
  details?: Details;
}

export type Records = Around & Listed;

export interface OlderTerms extends DocumentTerms {
  kind: OlderKind;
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
export function termsOf(kind: OlderKind, records: Records, count?: number): OlderTerms {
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
