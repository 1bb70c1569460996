/*
 * Describes offer, order, payment, sales, membership and review events as a table: an entry holds
 * the event's reported name, the types of its arguments and the properties to send. A property is
 * a fixed text or a function of the call's arguments and the stored seller. Arguments are picked
 * by position, and the compiler does not check a position against the tuple's labels, so the tuple
 * and the numbers must change together. Role and tier come from the stored seller, from a seller
 * record that is passed, or from arguments of their own.
 */
import type { SellerDetails } from '@/core/records';

import { event, type Tier, type Value } from '../event';
import {
  arg,
  field,
  orEmpty,
  passedRole,
  passedTier,
  quoted,
  raw,
  rawField,
  rawFieldOrEmpty,
  storedRole,
  storedTier,
  tier,
} from '../properties';

/**
 * Every field is optional, so an empty object is a valid sale. trackSalesDetails reads the fields
 * through helpers that take the name as a plain string, so renaming one here still compiles but
 * loses that property's value unless the string there changes too.
 */
interface Sale {
  /**
   * Sent as orderId in its own type; missing, null or 0 becomes an empty text.
   */
  id?: Value;
  /**
   * Sent as inquiryId, not as orderId, which carries the sale's id.
   */
  order_id?: Value;
  /**
   * A numeric status keeps its type, but 0 is falsy and goes out as an empty text: 2 stays 2, 0
   * becomes ''.
   */
  status?: Value;
  /**
   * Read without the fallback that the other three have, so a missing user stays undefined, and
   * null or 0 pass through unchanged.
   */
  user_id?: Value;
}

/**
 * The helper chosen decides how a missing value looks. arg turns null into 'null', orEmpty turns
 * any falsy value into '', and raw keeps the type: trackPayment(9, 0, null, '7-1', 'hold') sends
 * artist '9', orderId '', userId '' and offerId '7-1'. field and passedRole accept a record or a
 * list and read the list's first item, so an empty list gives artist 'undefined'. Tier fills two
 * argument places, which moves what follows it: in trackSalesPageVisit the role is argument 3.
 * quoted masks the digits in the free text of sellerExperience, while the rating and hours keep
 * theirs.
 */
export const paymentsEvents = {
  offerFromOfferView: event<[sellerId: Value, name: Value, orderId: Value, offerId: Value, action: string]>(
    'Offer',
    {
      artist: arg(1),
      artistName: arg(2),
      inquiryID: arg(3),
      offer_id: arg(4),
      action: arg(5),
      ...storedRole,
    },
  ),
  offerFromOfferList: event<
    [
      sellerId: Value,
      name: Value,
      email: Value,
      orderId: Value,
      orderStatus: Value,
      offerId: Value,
      action: string,
      source?: string,
    ]
  >('Offer', {
    artist: arg(1),
    artistName: arg(2),
    email: arg(3),
    inquiryID: arg(4),
    orderStatus: arg(5),
    offer_id: arg(6),
    action: arg(7),
    ...storedRole,
    source: arg(8),
  }),
  ordersTrack: event<
    [
      sellerId: Value,
      name: Value,
      email: Value,
      orderId: Value,
      orderStatus: Value,
      invoiceId: Value,
      action: string,
    ]
  >('Order', {
    artist: arg(1),
    artistName: arg(2),
    email: arg(3),
    inquiryID: arg(4),
    orderStatus: arg(5),
    invoice_id: arg(6),
    action: arg(7),
    ...storedRole,
  }),
  currencyChangeTrack: event<
    [
      sellerId: Value,
      name: Value,
      orderId: Value,
      offerId: Value,
      previousCurrency: Value,
      newCurrency: Value,
      sellerRole: Value,
      ...tier: Tier,
    ]
  >('Change Currency Offer', {
    artist: arg(1),
    artistName: arg(2),
    inquiryID: arg(3),
    offer_id: arg(4),
    previousCurrency: arg(5),
    newCurrency: arg(6),
    seller_role: arg(7),
    ...tier(8, 9),
  }),
  offerBudgetNudgeTrack: event<[sellers: SellerDetails[], orderId: Value, offerId: Value]>(
    'Offer Budget Low Nudge',
    { artist: field(1, 'seller_id'), inquiryID: arg(2), offer_id: arg(3), ...passedRole(1) },
  ),
  requestToReleasePayment: event<
    [sellerId: Value, email: Value, orderId: Value, invoiceId: Value, action: string]
  >('Request to release payment', {
    artist: arg(1),
    email: arg(2),
    inquiryID: arg(3),
    invoice_id: arg(4),
    action: arg(5),
    page: 'orders',
    pathname: '/order-inquiries',
    ...storedRole,
  }),
  trackPayment: event<[sellerId: Value, orderId: Value, userId: Value, offerId: Value, state: string]>(
    'Payment Tracking',
    {
      artist: arg(1),
      orderId: orEmpty(2),
      userId: orEmpty(3),
      offerId: arg(4),
      paymentOn: arg(5),
      pathname: '/orders-inquiries',
      ...storedTier,
    },
  ),
  stripe: event<
    [
      sellerId: Value,
      email: Value,
      country: Value,
      detailsSubmitted: Value,
      accountStatus: Value,
      request: string,
      pathname: string,
    ]
  >('Stripe', {
    artist: arg(1),
    email: arg(2),
    artistLocation: arg(3),
    stripe_details_submitted: arg(4),
    stripe_status: arg(5),
    API: arg(6),
    pathname: arg(7),
    ...storedRole,
  }),
  trackResetStripeModal: event<[sellerId: Value, action: string]>('Reset Connect Stripe Modal', {
    artist: arg(1),
    action: arg(2),
    pathname: '/dashboard',
    ...storedTier,
  }),
  restrictedStripe: event<[seller: SellerDetails | undefined, source: string]>('Restricted Stripe', {
    artist: rawField(1, 'seller_id'),
    pathname: '/dashboard',
    ...passedRole(1),
    source: raw(2),
  }),
  transactions: event('Transaction Details', { pathname: '/transactions', ...storedRole }),
  trackSalesPageVisit: event<[...tier: Tier, sellerRole: Value]>('Sales', {
    pathname: '/sales',
    seller_role: arg(3),
    ...tier(1, 2),
  }),
  trackSalesDetails: event<[sale: Sale, sellers: SellerDetails[], action: string, pathname: string]>(
    'Sold Items List',
    {
      orderId: rawFieldOrEmpty(1, 'id'),
      inquiryId: rawFieldOrEmpty(1, 'order_id'),
      orderStatus: rawFieldOrEmpty(1, 'status'),
      userId: rawField(1, 'user_id'),
      sellerId: rawField(2, 'seller_id'),
      action: raw(3),
      pathname: raw(4),
      ...passedRole(2),
    },
  ),
  sellerExperience: event<
    [sellerId: Value, email: Value, orderId: Value, experienceText: Value, rating: Value, hoursTaken: Value]
  >('Seller experience', {
    artist: arg(1),
    orderID: arg(3),
    experience: quoted(4),
    ratings: arg(5),
    email: arg(2),
    hoursTaken: arg(6),
    pathname: '/order-inquiries',
    ...storedRole,
  }),
  updateSellerExperience: event<[sellerId: Value, orderId: Value, email: Value, action: string]>(
    'Update Seller Experience',
    {
      artist: arg(1),
      orderID: arg(2),
      email: arg(3),
      action: arg(4),
      ...storedRole,
      pathname: '/orders-inquiries',
    },
  ),
  afterOrderCompletionPortfolio: event<[sellerId: Value, email: Value, orderId: Value]>(
    'Add image to portfolio',
    { artist: arg(1), orderId: arg(3), email: arg(2), pathname: '/order-inquiries', ...storedRole },
  ),
  trackTopArtistUpgradeModal: event<[sellerId: Value, action: string, sellerRole: Value, ...tier: Tier]>(
    'Gold Membership Upgrade',
    { artist: arg(1), action: arg(2), seller_role: arg(3), ...tier(4, 5), pathname: '/order-inquiries' },
  ),
  membershipUpgradeToProTrack: event<[sellerId: Value, action: string, sellerRole: Value, ...tier: Tier]>(
    'Silver Membership Upgrade',
    { artist: arg(1), action: arg(2), seller_role: arg(3), ...tier(4, 5), pathname: '/order-inquiries' },
  ),
  askForReview: event<[sellerId: Value, email: Value, orderId: Value]>('Ask for review', {
    artist: arg(1),
    email: arg(2),
    inquiryID: arg(3),
    pathname: '/order-inquiries',
    ...storedRole,
  }),
  appReview: event<[sellerId: Value, action: string, sellerRole: Value, ...tier: Tier]>('App Review', {
    artist: arg(1),
    action: arg(2),
    seller_role: arg(3),
    ...tier(4, 5),
    pathname: '/order-inquiries',
  }),
  reviews: event('Reviews', { pathname: '/reviews', ...storedRole }),
  reviewImageShare: event<[sellerId: Value, orderId: Value, userId: Value, action: string]>(
    'Review Image Share',
    {
      artist: arg(1),
      orderId: orEmpty(2),
      userId: orEmpty(3),
      action: arg(4),
      pathname: '/reviews',
      ...storedTier,
    },
  ),
  pricingCalculator: event<[sellers: SellerDetails[], action: string, orderId: Value]>('Pricing Calculator', {
    artist: field(1, 'seller_id'),
    action: raw(2),
    orderId: arg(3),
    pathname: '/pricing-calculator',
    ...passedTier(1),
  }),
};
