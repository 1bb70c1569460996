import type { DocumentName, InvoiceRecord, Offer, PaymentPart } from '@/core/records';
import { amountText, money, percentOf, toCents, total, type Money } from '@/domain/money';
import { isHeld, paymentsOf } from '@/domain/payments';

/** What the client pays for: an offer or, on older orders, an invoice. */
export type Billed = Offer & Partial<Pick<InvoiceRecord, 'id' | 'invoice_count' | 'invoice_details'>>;

export const isOffer = ({ offer_count }: Billed) => offer_count !== undefined;

const countOf = (billed: Billed) => (isOffer(billed) ? billed.offer_count : billed.invoice_count) ?? '';

export const keyOf = (billed: Billed) => ({
  invoice_master_id: (isOffer(billed) ? billed.invoice_master_id : billed.id) ?? '',
  invoice_count: countOf(billed),
});

export const documentName = (billed: Billed): DocumentName => ({
  kind: isOffer(billed) ? 'offer' : 'invoice',
  count: countOf(billed) || 0,
});

/** How reports name it. */
export const referenceOf = (billed: Billed) => `${billed.order_id}-${countOf(billed)}`;

const partsOf = (billed: Billed) => (isOffer(billed) ? billed.offer_deposits : billed.invoice_details) ?? [];

export const heldParts = (billed: Billed) => partsOf(billed).filter(isHeld);

/** What the client still has to pay. */
export const remainingBalance = (billed: Billed) =>
  amountText(money(billed.total).minus(toCents(total(paymentsOf(billed).map(({ amount }) => amount)))));

/** Whether the client still has the same to pay and to release. */
export function isUnchanged(billed: Billed, documents: Billed[]) {
  const now = documents.find((each) => referenceOf(each) === referenceOf(billed));
  const owed = (its: Billed) =>
    JSON.stringify([
      remainingBalance(its),
      partsOf(its).map((part) => [part.invoice_detail_id, amountText(part.amount), part.is_approved]),
    ]);
  return now !== undefined && owed(now) === owed(billed);
}

const GST = 10;

/** Australians who aren't registered for GST pay it on the commission, and ask the client for that much more. */
const gstOnCommission = ({ seller_country, is_seller_gst_register, tax }: Billed) =>
  seller_country === 'australia' && is_seller_gst_register === 0 ? money(tax ?? GST) : money(0);

/** What a part of the price leaves for the seller. */
export function netOf({ amount }: PaymentPart, billed: Billed): Money {
  const commission = percentOf(amount, billed.seller_commission);
  const gst = gstOnCommission(billed);
  if (gst.eq(0)) return money(amount).minus(toCents(commission));
  const added = percentOf(percentOf(1, billed.seller_commission), gst);
  return money(amount).minus(commission).div(added.plus(1));
}
