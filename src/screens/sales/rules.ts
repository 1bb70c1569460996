import { listIn, returnFormattedAmount } from '@/core/helpers';
import {
  readJson,
  shippingAddress,
  type Amount,
  type BuyArtSale,
  type OrderDetails,
  type ServerText,
} from '@/core/records';
import { clientName } from '@/domain/clientName';
import { amountText } from '@/domain/money';
import { isCancelled, isPresent } from '@/domain/orderFacts';
import { isCompleted } from '@/domain/orderStatus';
import type { TrackedStep } from '@/widgets';

/** What the seller knows a sale by: its order, or the sale itself where there is none. */
export const numberOf = ({ id, order_id }: BuyArtSale) => order_id ?? id;

export const orderNumber = (sale: BuyArtSale) => `Order No: #${numberOf(sale)}`;

const trimmed = (text: ServerText | undefined) => (text ?? '').trim();

export const buyer = ({ first_name, last_name }: BuyArtSale) =>
  clientName(trimmed(first_name), last_name?.toUpperCase()).trim();

/** Whole amounts stand without cents, others with both. */
function shownAmount(amount: Amount | undefined) {
  if (!isPresent(amount) || amount === 0) return '';
  return returnFormattedAmount(
    typeof amount === 'number' && !Number.isInteger(amount) ? amountText(amount) : amount!,
  );
}

/** What the client paid; an empty text when nobody knows. */
export function priceOf({ amount, currency, currency_sign }: BuyArtSale, gap = ' ') {
  const shown = shownAmount(amount);
  return shown && [currency_sign || currency, shown].filter(Boolean).join(gap);
}

export const hasLeft = ({ status }: BuyArtSale) => status === 'Shipped' || status === 'Order Delivered';

export const CANCELLED = 'This sale was cancelled. There is nothing to ship.';

/** What has become of the client's money, and what the seller has to do for it. */
export const paymentNotice = (sale: BuyArtSale) =>
  isCancelled(sale)
    ? CANCELLED
    : [
        `We have received a ${[priceOf(sale), 'payment'].filter(Boolean).join(' ')} for this artwork purchase.`,
        !hasLeft(sale) && 'You are requested to ship the artwork to the mentioned address.',
        'Once the artwork is delivered to the customer, the payment will be released to you.',
      ]
        .filter(Boolean)
        .join(' ');

export const sizeOf = ({ width, height, unit }: BuyArtSale) =>
  `${width ?? ''}x${height ?? ''} ${unit ?? ''}`.trim();

/** "oil , wood panel" gives "Oil, Wood panel". */
export const listed = (names: ServerText | undefined) =>
  listIn(names)
    .map((name) => name.trim())
    .filter(Boolean)
    .map((name) => name.charAt(0).toUpperCase() + name.slice(1))
    .join(', ');

export const awaitsCompletion = (sale: BuyArtSale, order: OrderDetails) =>
  sale.status === 'Shipped' && sale.order_id === order.order_id && !isCompleted(order.order_status);

export const stepsOf = (sale: BuyArtSale): TrackedStep[] => [
  { label: 'Order Confirmed', done: true, date: sale.created_at },
  {
    label: 'Ready to Dispatch',
    done: hasLeft(sale) || sale.status === 'Ready to Dispatch',
    date: sale.dispatch_date,
  },
  { label: 'Shipped', done: hasLeft(sale), date: sale.shipped_date },
];

export type Line = [label: string, value: string];

export const known = (lines: [label: string, value: unknown][]) =>
  lines.filter(([, value]) => isPresent(value)).map(([label, value]): Line => [label, String(value)]);

/** Where the artwork goes, and what the client has to say about it; nothing without an address. */
export function deliveryOf(sale: BuyArtSale) {
  const address = readJson(shippingAddress, sale.shipping_address);
  if (!address) return undefined;
  const names = [trimmed(sale.first_name), trimmed(sale.last_name)];
  return {
    name: names.every(Boolean) ? names.join(' ') : '',
    lines: known([
      ['Address:', address.address],
      ['Apartment, suite, unit, building, floor etc:', address.apartment],
      ['City:', address.city],
      ['State:', address.area],
      ['Pin Code:', address.pincode],
      ['Country:', address.country],
      ['Message:', sale.message],
      ['Phone Number:', sale.receiver_mobile],
    ]),
  };
}
