import type { BuyerPayment, Offer } from '@/core/records';
import { addsGst } from '@/domain/gst';
import { paymentsOf } from '@/domain/payments';
import { SubscriptionRole } from '@/domain/tiers';
import type { Around, DocumentTerms } from '@/screens/documents';

import { nextCount, offerByCount } from '../../counts';

export interface Listed {
  offers: Offer[];
}

export type Records = Around & Listed;

export interface OfferTerms extends DocumentTerms {
  edited?: Offer;
  /** Further offers of an order take after its first. */
  first?: Offer;
  /** With which the seller begins. */
  currency: string;
  /** What the client has paid for it. */
  payments: BuyerPayment[];
}

/** `count` is the number of the offer to edit. */
export function termsOf({ order, offers, seller, summary }: Records, count?: number): OfferTerms {
  const edited = count === undefined ? undefined : offerByCount(offers, count);
  const first = offers[0] as Offer | undefined;
  const isSetByAdmin = order.commission_set_by_admin === 1 || edited?.commission_set_by_admin === 1;
  const followsPrice =
    order.has_old_invoice === 0 && !isSetByAdmin && seller.subscription_role !== SubscriptionRole.payAsYouGo;
  const ofOrder = summary.commission ?? 20;
  const fixed = edited?.seller_commission ?? ofOrder;
  const ofFirst = order.has_old_invoice === 1 ? first?.commission : undefined;
  return {
    kind: 'offer',
    number: count ?? nextCount(offers),
    edited,
    first,
    currency: (edited ?? first)?.currency || summary.currency || seller.currency || '',
    payments: edited ? paymentsOf(edited) : [],
    isGstAvailable: addsGst(seller),
    taxPercent: edited?.tax ?? 10,
    commission: followsPrice ? ofOrder : (ofFirst ?? fixed),
    followsPrice,
  };
}
