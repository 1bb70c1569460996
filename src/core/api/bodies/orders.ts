import type { OtpCounterEntry, SaleStatus, Shipping } from '@/core/records';

import type { Id } from '../operation';

/** What the seller says about an order that went quiet. */
export interface OffPlatformAnswer {
  order_id: Id;
  counter_option: OtpCounterEntry['counter_option'];
  comment: string;
  /** File links joined by commas. */
  attachments: string;
  /** "YYYY-MM-DD", only of what is deferred. */
  deferred_date?: string;
}

/** The seller's report about a finished order. */
export interface ExperienceBody {
  seller_id: Id;
  user_id: Id;
  order_id: Id;
  experience: string;
  /** The client's, as the next. */
  first_name: string;
  last_name: string;
  /** From 1 to 5. */
  ratings: number;
  /** File links joined by commas. */
  uploaded_img: string;
  hours_taken: string;
}

/** Either is sent with the time of the step. */
export interface ShippingUpdate extends Shipping {
  status: Extract<SaleStatus, 'Ready to Dispatch' | 'Shipped'>;
  dispatch_date?: string;
}

export interface BankTransferRequest {
  order_id: Id;
  user_id: Id;
  invoice_count: Id;
  remaining_amount: number | string;
  currency: string;
  seller_notes: string;
}
