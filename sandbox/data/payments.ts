import type { Tip as TipRecord } from '../../src/core/records';
import { written } from '../money';

import type { Data } from '.';

/** Money that a client paid for one part of an offer or an invoice. */
export interface Payment {
  id: number;
  order_id: number;
  seller_id: number;
  /** The number of the offer or invoice within its order. */
  count: number;
  invoice_detail_id: number | null;
  item: string;
  amount: number;
  currency: string;
  /** 0 is held in escrow, 1 is released; null came by bank transfer, outside of both. */
  is_approved: 0 | 1 | null;
  is_payout_payment: 0 | 1;
  balance_transaction_id: string | null;
  file_url: string;
  payment_date: string;
  approved_at: string | null;
}

/** Escrow follows a payment under a key; a bank writes a receipt. */
export const wayOf = ({ file }: Pick<Data, 'file'>, throughEscrow: boolean, key: string) => ({
  is_payout_payment: throughEscrow ? (1 as const) : (0 as const),
  balance_transaction_id: throughEscrow ? `txn_${key}` : null,
  file_url: throughEscrow ? '' : file(`documents/Receipt ${key}.pdf`),
});

/** What the artist asked the client for: to release these parts, or to pay them. */
export interface PaymentRequest {
  id: number;
  order_id: number;
  count: number;
  wish: 'release' | 'pay';
  parts: number[];
}

/** What the conversation says when money arrives in escrow, and when it has left it or came without. */
export function paymentNotice(client: string | null | undefined, { item, amount, currency, ...of }: Payment) {
  const sum = `${currency} ${written(amount)}`;
  const about = { offer_id: `${of.order_id}-${of.count}` };
  return of.is_approved === 0
    ? (['payment-hold', `${client} paid ${sum} (${item}). Quellary Pay holds it in escrow.`, about] as const)
    : (['payment-completed', `${client}'s payment of ${sum} is complete.`, about] as const);
}

export interface Tip extends TipRecord {
  id: number;
  order_id: number;
}
