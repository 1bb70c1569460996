import { stamp } from './clock';
import type { Data } from './data';
import { messageOf } from './data/orders/addOrder';
import { paymentNotice, wayOf, type Payment } from './data/payments';
import type { World } from './world';

/** What the client of an order can do about its offers, or about its invoices if it is an older one. */
export const deeds = ['card', 'transfer', 'release'] as const;
export type Deed = (typeof deeds)[number];

/** What the client has got to pay, in parts, each with what was paid for it. */
export const partsFor = ({ offers, invoices, payments }: Data, orderId: number) =>
  [
    ...offers
      .filter(({ draft }) => !draft)
      .map((offer) => ({ document: offer, count: offer.offer_count, parts: offer.offer_deposits })),
    ...invoices.map((invoice) => ({
      document: invoice,
      count: invoice.invoice_count,
      parts: invoice.invoice_deposits,
    })),
  ]
    .filter(({ document }) => document.order_id === orderId)
    .flatMap(({ document, count, parts }) =>
      parts.map((part) => ({
        document,
        count,
        part,
        payment: payments.find(({ invoice_detail_id }) => invoice_detail_id === part.invoice_detail_id),
      })),
    );

type Due = ReturnType<typeof partsFor>[number];

const isPossible = (deed: Deed, { payment }: Due) =>
  deed === 'release' ? payment?.is_approved === 0 : payment === undefined;

function pay(data: Data, { document, count, part }: Due, byCard: boolean, now: string): Payment {
  const { order_id, seller_id, currency } = document;
  const payment: Payment = {
    id: data.nextId(),
    order_id,
    seller_id,
    count,
    invoice_detail_id: part.invoice_detail_id!,
    item: part.item ?? '',
    amount: Number(part.amount),
    currency: currency ?? '',
    ...wayOf(data, byCard, `${order_id}-${count}_${part.invoice_detail_id}`),
    is_approved: byCard ? 0 : null,
    payment_date: now,
    approved_at: null,
  };
  data.payments.push(payment);
  return payment;
}

/** Does it for the given part, or for the next one that it is possible for, and says so in the conversation. */
export function actAsClient({ data, clock }: World, orderId: number, deed: Deed, partId?: number) {
  const order = data.orders.find(({ order_id }) => order_id === orderId);
  const due = partsFor(data, orderId).find(
    (each) =>
      isPossible(deed, each) && (partId ?? each.part.invoice_detail_id) === each.part.invoice_detail_id,
  );
  if (!due) return undefined;

  const now = stamp(clock.now());
  const payment =
    deed === 'release'
      ? Object.assign(due.payment!, { is_approved: 1, approved_at: now })
      : pay(data, due, deed === 'card', now);
  const notice = paymentNotice(order?.first_name, payment);
  data.messages.push(messageOf(data.nextId(), orderId, [0, ...notice], now));
  return payment;
}
