import type { PaymentPart } from '@/core/records';
import {
  amountText,
  compareMoney,
  money,
  moneyError,
  percentOf,
  readAmount,
  toCents,
  total as sum,
  typedMoney,
} from '@/domain/money';
import type { Money } from '@/domain/money';
import { isPaid } from '@/domain/payments';

import type { Kind } from './price';

/** One part of the payment, as it is written. All parts together make the total, to the cent. */
export interface PaymentRow {
  key: number;
  item: string;
  /** Whole cents. */
  amount: string;
  amountPercentage: number;
  /** What stands in the amount's field while it hasn't been taken over. */
  typed?: string;
  is_approved?: number | null;
  /** What only the server reads. */
  record: PaymentPart;
}

type Rows = PaymentRow[];

const amountsOf = (rows: Rows) => sum(rows.map(({ amount }) => amount));

/** A share in percent; nothing has a share in nothing. */
const shareIn = (total: Money, amount: string) =>
  total.eq(0) ? 0 : Number(money(amount).times(100).div(total));

const without = (rows: Rows, key: number) => rows.filter((row) => row.key !== key);

/** A half cent is left to the others. */
const partOf = (total: Money, percent: number) =>
  amountText(total.minus(toCents(total.minus(percentOf(total, percent)))));

const withShare = (row: PaymentRow, amountPercentage: number, total: Money): PaymentRow => ({
  ...row,
  amountPercentage,
  amount: partOf(total, amountPercentage),
  typed: undefined,
});

const withAmount = (row: PaymentRow, amount: Money, total: Money): PaymentRow => ({
  ...row,
  amount: amountText(amount),
  amountPercentage: shareIn(total, amountText(amount)),
  typed: undefined,
});

const cleared = (row: PaymentRow): PaymentRow => ({
  ...row,
  amount: '0.00',
  amountPercentage: 0,
  typed: undefined,
});

const paidSharesIn = (rows: Rows, total: Money) =>
  rows.map((row) => (isPaid(row) ? { ...row, amountPercentage: shareIn(total, row.amount) } : row));

/** Parts that were rounded one by one may miss a cent of the total. The last one that can takes it. */
function withOddCent(rows: Rows, total: Money) {
  const odd = total.minus(amountsOf(rows));
  const last = rows.findLast((row) => !isPaid(row) && row.amountPercentage > 0);
  if (!last || odd.eq(0) || odd.abs().times(200).gt(rows.length)) return rows;
  return rows.map((row) => (row === last ? { ...row, amount: amountText(odd.plus(row.amount)) } : row));
}

/** The whole percent that came to this amount, if there is one: half of 102.31 is 51.15, but still a half. */
function shareMeant(total: Money, amount: string) {
  const share = shareIn(total, amount);
  const whole = Math.round(share);
  return percentOf(total, whole).minus(amount).abs().lt('0.01') ? whole : share;
}

/** Of parts that the server has: it keeps no shares, and older ones may miss a cent. */
export function withShares(rows: Rows, price: Money) {
  const total = toCents(price);
  const shared = rows.map((row) => ({ ...row, amountPercentage: shareMeant(total, row.amount) }));
  return withOddCent(shared, total);
}

/** Of two parts the other one follows; of more, none may take what belongs to the others. */
export function setPercent(rows: Rows, key: number, percent: number, price: Money): Rows {
  const total = toCents(price);
  const others = without(rows, key);
  const taken = sum(others.map(({ amountPercentage }) => amountPercentage)).plus(percent);
  if (others.length > 1 && compareMoney(taken, 100) > 0) return rows;
  const set = rows.map((row) => {
    if (row.key === key) return withShare(row, percent, total);
    return others.length === 1 && !isPaid(row) ? withShare(row, 100 - percent, total) : row;
  });
  return withOddCent(set, total);
}

export const unequal = (kind: Kind) =>
  `Payment Instructions amount and total ${kind} amount must be the same!`;

const NO_AMOUNT = 'Please enter a valid amount';

/** What is typed in a document's currency, or why it can't be taken over. An empty field is nothing. */
export function readTyped(typed: string, currency: string): Money | string {
  if (!typed.trim()) return money(0);
  const amount = typedMoney(typed, currency);
  return readAmount(amount) ?? moneyError(amount, currency) ?? NO_AMOUNT;
}

interface Its {
  kind: Kind;
  currency: string;
}

/** Gives the reason when the amount can't be taken over. */
export function setAmount(
  rows: Rows,
  key: number,
  typed: string,
  price: Money,
  { kind, currency }: Its,
): Rows | string {
  const total = toCents(price);
  const amount = readTyped(typed, currency);
  if (typeof amount === 'string') return amount;
  if (amount.lt(0)) return NO_AMOUNT;
  // A single part of a quote or an invoice takes the whole by its percentage.
  const highest = kind === 'offer' || amount.eq(0) ? 0 : -1;
  if (compareMoney(amount, total) > highest) return 'Amount cannot be greater than total';
  const others = without(rows, key);
  if (others.length > 1 && compareMoney(amountsOf(others).plus(amount), total) > 0) {
    return kind === 'offer'
      ? 'Payment Instructions amount total and total offer amount must be the same!'
      : unequal(kind);
  }
  return rows.map((row) => {
    if (row.key === key) return withAmount(row, amount, total);
    return others.length === 1 && !isPaid(row) ? withAmount(row, total.minus(toCents(amount)), total) : row;
  });
}

/** After a change that leaves it to the seller to divide the total anew. */
export const clearPayments = (rows: Rows, price: Money) =>
  paidSharesIn(
    rows.map((row) => (isPaid(row) ? row : cleared(row))),
    toCents(price),
  );

/** Beside what was paid, a single part that is still open can only be the rest. */
function takingRest(rows: Rows, total: Money) {
  const [open, ...others] = rows.filter((row) => !isPaid(row));
  const left = total.minus(amountsOf(rows.filter(isPaid)));
  if (!open || others.length || left.lt(0)) return undefined;
  return paidSharesIn(
    rows.map((row) => (row === open ? withAmount(row, left, total) : row)),
    total,
  );
}

/** After a payment: where several parts are open, they stay as they are written. */
export function followPayment(rows: Rows, price: Money) {
  const total = toCents(price);
  return takingRest(rows, total) ?? paidSharesIn(rows, total);
}

/** After a change of the lines: shares stay, and so does what was paid. */
export function followTotal(rows: Rows, price: Money): Rows {
  const total = toCents(price);
  if (!rows.some(isPaid)) {
    return withOddCent(
      rows.map((row) => withShare(row, row.amountPercentage, total)),
      total,
    );
  }
  return takingRest(rows, total) ?? clearPayments(rows, total);
}

/** Whether the parts come to what the client is told to pay. */
export const makeTotal = (rows: Rows, price: Money) => compareMoney(amountsOf(rows), price) === 0;
