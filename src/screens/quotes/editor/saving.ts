import { dayjs } from '@/core/dates';
import { makeTotal, missingIn, priceOf, unequal, type Price, type Written } from '@/screens/documents/rules';

import { kinds, type OlderKind, type Sent } from '../kinds';

import type { OlderTerms, Records } from './terms';

/** What keeps a document from being saved. */
export function problemOf(written: Written, { total }: Price, kind: OlderKind) {
  if (missingIn(written).length) return `Please Fill in all the fields to save ${kinds[kind].title}`;
  return makeTotal(written.payments, total) ? undefined : unequal(kind);
}

interface Save {
  written: Written;
  terms: OlderTerms;
  records: Records;
  now: Date;
}

/** What the server is sent. The phone's own date marks what is new. */
export function documentOf({ written, terms, records, now }: Save): Sent {
  const { kind, number, isGstAvailable, taxPercent } = terms;
  const { order, summary, listed } = records;
  const added = kinds[kind].numbered(number, dayjs(now).format('YYYY-MM-DD'));
  return {
    count: number,
    first: listed[0]?.id ?? '',
    common: {
      order_id: order.order_id,
      seller_id: order.seller_id,
      user_id: summary.user_id,
      is_seller_gst_register: isGstAvailable && written.isGstRegistered ? 'yes' : 'no',
      seller_commission: terms.commission,
    },
    fixed: {
      currency: written.currency,
      seller_country: (summary.seller_country ?? '').toLowerCase(),
      tax: isGstAvailable ? taxPercent : 0,
      tax_type: priceOf(written, terms).hasGst ? 'GST' : 'none',
    },
    date: now.toISOString(),
    to: written.to,
    items: written.lines.map(({ record, item, amount }) => ({ ...added, ...record, item, amount })),
    payments: written.payments.map(({ record, item, amount, amountPercentage }) => ({
      ...added,
      ...record,
      item,
      amount,
      amountPercentage,
    })),
  };
}
