import type { BuyArtSale, ChatMessage, Offer, OrderDetails, SellerDetails } from '@/core/records';
import { CategoryId } from '@/domain/categories';
import { readsAnyJob } from '@/domain/jobFacts';
import { isArchived, isCancelled, isPresent, masked, usesOffers } from '@/domain/orderFacts';
import { StatusId } from '@/domain/orderStatus';
import { plainText } from '@/domain/project';
import { isMessage } from '@/domain/sentMessages';
import { isPartlyPaid } from '@/screens/openOrder';

import { enquiryTitle } from '../project/rules';

export function projectTitle(order: OrderDetails, seller: SellerDetails | undefined, blocked: boolean) {
  const { project_name: name } = order;
  if (!name) return enquiryTitle(order, blocked);
  return blocked && !readsAnyJob(seller) ? masked(name) : plainText(name);
}

/** The newest message of either side: notices and calls don't count. */
export const lastMessageOf = (rows: ChatMessage[]) => rows.find(isMessage);

const NEW_OR_IN_CONVERSATION: number[] = [StatusId.new, StatusId.inConversation];

/** A client who hasn't had a price yet can be sent one right here. */
export const canStartOffer = (order: OrderDetails) =>
  usesOffers(order.created_date) && !isArchived(order) && NEW_OR_IN_CONVERSATION.includes(order.order_status);

const isOf = ({ category_id, job_category_id }: OrderDetails, category: number) =>
  category_id === category || job_category_id === category;

/** Whether the client waits for the seller to say how the artwork travels. `paid` is what they have paid something for. */
export function awaitsShipping(order: OrderDetails, sale: BuyArtSale | undefined, paid: Offer[]) {
  if (paid.some(isPartlyPaid)) return false;
  if (!isPresent(order.sold_product_id) || !sale) {
    return isOf(order, CategoryId.canvas) && paid.length > 0 && order.tracking_details === null;
  }
  if (isCancelled(sale)) return false;
  const isAccepted = order.is_wc_order !== 1 || sale.order_accept_date !== null;
  return sale.shipped_date === null && isAccepted;
}
