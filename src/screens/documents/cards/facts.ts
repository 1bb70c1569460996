import type { BuyerPayment, Offer, PaymentDetail, PaymentPart } from '@/core/records';

/** What a card tells of an offer, a quote or an invoice, ready to be drawn. */
export interface DocumentFacts {
  title: string;
  isDraft?: boolean;
  /** The whole payout waits for the end of the project. */
  isOnHold?: boolean;
  /** A code, or an empty text. */
  currency: string;
  total: string;
  cut: string;
  payable: string;
  /** Quotes have none. */
  payments?: {
    isPaid: boolean;
    client: (PaymentPart | BuyerPayment)[];
    clientBalance: string;
    payouts: PaymentDetail[];
    artistBalance: string;
    /** Whose payments can be followed to the bank. */
    offer?: Offer;
  };
}
