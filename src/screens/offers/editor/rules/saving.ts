import type { OfferBody } from '@/core/api';
import { dayjs } from '@/core/dates';
import type { OfferItem, PaymentPart } from '@/core/records';
import { compareMoney, total } from '@/domain/money';
import { isPaid, isThroughEscrow } from '@/domain/payments';
import {
  makeTotal,
  missingIn,
  priceOf,
  unequal,
  type Changed,
  type Written,
} from '@/screens/documents/rules';

import { isDraft } from '../../isDraft';

import { withPaid } from './open';
import type { OfferTerms, Records } from './terms';

const UNEQUAL = unequal('offer');
export const FILL_IN = 'Please Fill in all the fields to save Offer';

const amountOf = (rows: { amount: string }[]) => total(rows.map(({ amount }) => amount));

/** What keeps an offer from being saved. */
export function problemOf(written: Written, price: ReturnType<typeof priceOf>) {
  const { lines, payments } = written;
  if (amountOf(lines.filter(({ item }) => item)).lte(0)) return 'Please make sure offer amount is not zero.';
  // No other answer could make up for it.
  if (compareMoney(amountOf(payments.filter(isPaid)), price.total) > 0) return UNEQUAL;
  if (missingIn(written).length) return FILL_IN;
  return makeTotal(payments, price.total) ? undefined : UNEQUAL;
}

const PAID_MEANWHILE =
  'Your client has made a payment meanwhile. Please check the offer before you save it again.';
const WITH_CLIENT = 'Your client has this offer by now, so it can’t become a draft again.';

/**
 * What is sent of a changed offer, now that the newest of it is known. Sent as it is, it could change what the client
 * has paid, or take back what they have been sent.
 */
export function changeOf(written: Written, newest: OfferTerms, terms: OfferTerms): Changed {
  const { edited, payments } = newest;
  if (written.isDraft && !isDraft(edited!)) return WITH_CLIENT;
  const isPaid = payments.length > terms.payments.length || withPaid(written, newest) !== written;
  return isPaid ? PAID_MEANWHILE : written;
}

interface Save {
  written: Written;
  terms: OfferTerms;
  records: Records;
  now: Date;
}

/** What the server is sent. The phone's own date marks what is new. */
export function bodyOf({ written, terms, records, now }: Save): OfferBody {
  const { order, summary, offers } = records;
  const { edited, number, isGstAvailable, taxPercent } = terms;
  const { commissionPercent, hasGst } = priceOf(written, terms);
  const master = edited ?? offers[0];
  const common = (row: OfferItem | PaymentPart, before: OfferItem | PaymentPart | undefined) => ({
    offer_count: number,
    detail_offer_date: row.detail_offer_date ?? before?.detail_offer_date ?? dayjs(now).format('YYYY-MM-DD'),
    invoice_detail_id: row.invoice_detail_id ?? null,
  });
  const sendsRemoved = edited !== undefined && order.has_old_invoice !== 1;
  return {
    seller_id: order.seller_id,
    user_id: order.user_id,
    order_id: order.order_id,
    offer_date: edited ? edited.offer_date : now.toISOString(),
    offer_to: written.to,
    tax: isGstAvailable ? taxPercent : 0,
    tax_type: hasGst ? 'GST' : 'none',
    seller_commission: commissionPercent,
    currency: written.currency,
    is_seller_gst_register: isGstAvailable && written.isGstRegistered ? 'yes' : 'no',
    offer_items: [
      ...written.lines.map(({ record, item, amount }) => ({
        amount_total: 0,
        ...record,
        ...common(record, edited?.offer_items?.[0]),
        item,
        amount,
      })),
      ...(sendsRemoved ? written.removedLines : []),
    ],
    offer_deposits: [
      ...written.payments.map(({ record, item, amount, amountPercentage, is_approved }, index) => ({
        ...record,
        ...common(record, edited?.offer_deposits?.[0]),
        item,
        amount,
        amountPercentage,
        is_approved: is_approved ?? null,
        deposit_order: index + 1,
      })),
      ...(sendsRemoved ? written.removedPayments : []),
    ],
    seller_country: (summary.seller_country ?? '').toLowerCase(),
    draft: written.isDraft ? 1 : 0,
    is_make_an_offer: 1,
    is_currency_change: written.currency !== terms.currency,
    ...(master && { invoice_master_id: master.invoice_master_id, quote_master_id: master.quote_master_id }),
    ...(edited && { offer_no: order.order_id }),
    ...(edited && terms.payments.some(isThroughEscrow) && { paid: true }),
  };
}
