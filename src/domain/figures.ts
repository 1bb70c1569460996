import type { Amount } from '@/core/records';

import { money, percentOf, type Money } from './money';

/** The GST on what an Australian seller offers. Missing where there is none. */
export interface Gst {
  percent: Amount;
  isRegistered: boolean;
}

/**
 * What a price comes to. None of it is rounded until it is shown, so that shown figures may miss a cent of each
 * other.
 */
export interface Figures {
  subTotal: Money;
  gst: Money;
  /** What the client pays. */
  total: Money;
  /** What the marketplace keeps, with the GST on it. */
  commission: Money;
  /** What is left for the seller. */
  payable: Money;
}

/**
 * Registered sellers charge GST on their whole price, and the marketplace takes its part of that too. The
 * others charge it only on the marketplace's part, which it keeps.
 */
export function figuresOf(price: Amount | Money, commissionPercent: Amount, gst?: Gst): Figures {
  const subTotal = money(price);
  const cut = percentOf(subTotal, commissionPercent);
  const added = percentOf(gst?.isRegistered ? subTotal : cut, gst?.percent);
  const total = subTotal.plus(added);
  const commission = gst?.isRegistered ? percentOf(total, commissionPercent) : cut.plus(added);
  return { subTotal, gst: added, total, commission, payable: total.minus(commission) };
}
