import type { SellerDetails } from '@/core/records';

import { event, type Tier, type Value } from '../event';
import { arg, field, orEmpty, passedTier, storedTier, text, tier } from '../properties';

export const membershipEvents = {
  trackMembershipPage: event('Membership', { pathname: '/membership', ...storedTier }),
  silverMembershipTrack: event<[seller: SellerDetails | undefined]>('Silver Membership Track Progress', {
    artist: field(1, 'seller_id'),
    pathname: '/membership',
    ...passedTier(1),
  }),
  trackReviewMembership: event<[sellerId: Value, ...tier: Tier, pathname: string, source: string]>(
    'Review Membership',
    { artist: arg(1), ...tier(2, 3), pathname: arg(4), source: arg(5) },
  ),
  trackSelectMembership: event<[sellerId: Value, ...tier: Tier, chosenRole: Value, action: string]>(
    'Select Membership',
    { artist: arg(1), ...tier(2, 3), pathname: '/membership', newSubscriptionRole: arg(4), action: arg(5) },
  ),
  trackCustomerPortal: event<[sellerId: Value, ...tier: Tier]>('Customer Portal', {
    artist: arg(1),
    ...tier(2, 3),
    pathname: '/settings',
  }),
  trackPayg: event<
    [sellerId: Value, ...tier: Tier, id: Value, type: Value, action: string, pathname: string]
  >('PAYG', { artist: arg(1), ...tier(2, 3), id: arg(4), type: arg(5), action: arg(6), pathname: arg(7) }),
  trackAddCard: event<[sellerId: Value, id: Value, action: string, pathname: string]>('Credit Card Details', {
    artist: arg(1),
    id: orEmpty(2),
    action: arg(3),
    pathname: arg(4),
    ...storedTier,
  }),
  orderMembershipBlock: event<
    [sellerId: Value, orderId: Value, sellerRole: Value, ...tier: Tier, blockType: Value]
  >('Order Membership Block', {
    artist: arg(1),
    orderId: arg(2),
    seller_role: arg(3),
    ...tier(4, 5),
    type: arg(6),
    pathname: '/order-inquiries',
  }),
  badges: event('Badges', { pathname: '/badges', ...storedTier }),
  superArtistProgress: event<
    [
      sellerId: Value,
      reviewFigure: Value,
      completedJobs: Value,
      hours: Value,
      termsFigure: Value,
      ...tier: Tier,
    ]
  >('Top Artist Badge Track Progress', {
    artist: arg(1),
    averageReview: arg(2),
    jobsCompleted: arg(3),
    responseInHours: ([, , , hours]) => `${text(hours)} hours`,
    termsViolation: arg(5),
    pathname: '/badges',
    ...tier(6, 7),
  }),
  topArtistDetailsModal: event<[sellerId: Value, ...tier: Tier]>('Top Artist Badge Popup', {
    artist: arg(1),
    pathname: '/badges',
    ...tier(2, 3),
  }),
};
