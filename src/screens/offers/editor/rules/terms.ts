import type { BuyerPayment, Offer, OrderDetails, OrderForInvoice, SellerDetails } from '@/core/records';
import { addsGst } from '@/domain/gst';
import { SubscriptionRole } from '@/domain/tiers';
import type { Terms } from '@/screens/documents';
import { paymentsOf } from '@/screens/openOrder';

import { nextCount, offerByCount } from '../../counts';

/** What an offer is made from. Without any of them it would go out wrong. */
export interface Records {
  order: OrderDetails;
  offers: Offer[];
  seller: SellerDetails;
  orderForInvoice: OrderForInvoice;
}

export interface OfferTerms extends Terms {
  /** The offer's number within the order. */
  number: number;
  /** The offer as the server has it, when it isn't a new one. */
  edited?: Offer;
  /** Further offers of an order take after its first. */
  first?: Offer;
  /** With which the seller begins. */
  currency: string;
  /** What the client has paid for it. */
  payments: BuyerPayment[];
}

/** The client hasn't been sent it. */
export const isDraft = ({ offer_deposits, offer_items }: Offer) =>
  (offer_deposits?.[0] ?? offer_items?.[0])?.draft !== 0;

/** `count` is the number of the offer to edit. */
export function termsOf({ order, offers, seller, orderForInvoice }: Records, count?: number): OfferTerms {
  const edited = count === undefined ? undefined : offerByCount(offers, count);
  const first = offers[0] as Offer | undefined;
  const isSetByAdmin = order.commission_set_by_admin === 1 || edited?.commission_set_by_admin === 1;
  const followsPrice =
    order.has_old_invoice === 0 && !isSetByAdmin && seller.subscription_role !== SubscriptionRole.payAsYouGo;
  const ofOrder = orderForInvoice.commission ?? 20;
  const fixed = edited?.seller_commission ?? ofOrder;
  const ofFirst = order.has_old_invoice === 1 ? first?.commission : undefined;
  return {
    kind: 'offer',
    number: count ?? nextCount(offers),
    edited,
    first,
    currency: (edited ?? first)?.currency || orderForInvoice.currency || seller.currency || '',
    payments: edited ? paymentsOf(edited) : [],
    isGstAvailable: addsGst(seller),
    taxPercent: edited?.tax ?? 10,
    commission: followsPrice ? ofOrder : (ofFirst ?? fixed),
    followsPrice,
  };
}
