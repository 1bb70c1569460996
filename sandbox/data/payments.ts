import type { Tip as TipRecord } from '../../src/core/records';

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
  release_requested_at?: string;
}

export interface Tip extends TipRecord {
  id: number;
  order_id: number;
}
