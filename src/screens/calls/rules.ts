import type { Id } from '@/core/api';
import type { OrderDetails, SellerDetails } from '@/core/records';
import type { ListState } from '@/core/store';
import { SubscriptionRole } from '@/domain/tiers';

const DIALLING_COUNTRIES = ['united states', 'canada'];

/** The marketplace can give the orders of these sellers a phone number of their own. */
export const hasMaskedNumbers = (seller: SellerDetails | undefined) =>
  DIALLING_COUNTRIES.includes((seller?.country_name ?? '').toLowerCase()) &&
  seller?.subscription_role !== SubscriptionRole.payAsYouGo;

/** These sellers call through the phone itself: the app only learns that they have been at it. */
export const dialsOut = ({
  sellerDetails: [seller],
  testMode,
}: Pick<ListState, 'sellerDetails' | 'testMode'>) => hasMaskedNumbers(seller) && !testMode;

/** Whether the client has asked to be called, or the seller may call every client. */
export const isCallingOpen = (order: OrderDetails | undefined, seller: SellerDetails | undefined) =>
  Boolean(order?.call_flag) || seller?.call_flag === 1;

/** A message may lead to another order at any time: that one has a client and a number of its own. */
export const isStillOpen = (orderId: Id, { orderDetails: [order] }: Pick<ListState, 'orderDetails'>) =>
  String(order?.order_id) === String(orderId);

/** The hours of the phone's own clock at which a client may not want to be called. */
export const isLate = (hour: number) => hour > 16 || hour < 7;
