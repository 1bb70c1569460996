import { sites } from '@/core/config';
import type { OrderDetails, SellerDetails } from '@/core/records';
import type { Found } from '@/domain/contactFilter';
import { isRejected } from '@/domain/isRejected';
import { StatusId } from '@/domain/orderStatus';
import { SubscriptionRole } from '@/domain/tiers';

type Seller = SellerDetails | undefined;

/** The path of a seller's page on the marketplace's own site. */
const PROFILE_PAGE = 'artist/artist-for-hire';

const COMPLETED_OR_LOST: number[] = [StatusId.completedByAdmin, StatusId.completed, StatusId.lost];

/** A rejected seller writes without the filter. */
export const checkSellerRole = (seller: Seller) => !isRejected(seller);

/** The client's own contact details are open to who bought the lead, and top members may write anything. */
export const isExempt = (seller: Seller, order: Pick<OrderDetails, 'purchased'> | undefined) =>
  order?.purchased === 'true' ||
  (seller?.subscription_role === SubscriptionRole.six && seller.subscribed === 'active');

/** A seller who never priced anything may not give a phone number. */
export const mayNotGiveNumber = (seller: Seller) =>
  seller?.total_invoice_created === 0 && seller.total_quote_created === 0;

/** With the quiet off-platform limit used up, a blocked message goes out, marked for the marketplace's staff. */
export function isPastQuietLimit(seller: Seller, order: OrderDetails | undefined, paid: boolean) {
  const balance = seller?.otp_order_balance ?? 1;
  return balance <= 0 && !paid && !COMPLETED_OR_LOST.includes(order?.order_status ?? 0);
}

/** The text as the conversation keeps it. */
export const preparedText = (text: string) =>
  text
    .trim()
    .replace(/\r\n|\r|\n/g, ' <br>')
    .replace(/ {2,}/g, ' ');

export function verdictOn(found: Found, text: string, blockPhone: boolean) {
  const { links, phoneNumbers, allowedLinks, word } = found;
  if (links.length || (blockPhone && phoneNumbers.length)) return 'blocked';
  // Whoever shares work, or their own page here, may name other places beside it.
  const leadsAway = word && !allowedLinks.length && !text.includes(PROFILE_PAGE);
  return leadsAway || phoneNumbers.length ? 'warned' : 'fine';
}

/** The address under which one side of an order gets the other's mail; none without a first name. */
export function relayAddress(firstName: string | null | undefined, orderId: number | string) {
  if (!firstName) return '';
  const name = firstName.trim().split(' ').at(-1)!.toLowerCase();
  return `${name}${orderId}@order.${sites.relayMailDomain}`;
}
