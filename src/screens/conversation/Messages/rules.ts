import type { ChatMessage, OrderDetails, SellerDetails } from '@/core/records';
import { readsAnyJob } from '@/domain/jobFacts';
import { isArchived, masked, usesOffers } from '@/domain/orderFacts';
import { StatusId } from '@/domain/orderStatus';
import { plainText } from '@/domain/project';

import { enquiryTitle } from '../project/rules';

export function projectTitle(order: OrderDetails, seller: SellerDetails | undefined, blocked: boolean) {
  const { project_name: name } = order;
  if (!name) return enquiryTitle(order, blocked);
  return blocked && !readsAnyJob(seller) ? masked(name) : plainText(name);
}

/** The newest message of either side: notices and calls don't count. */
export const lastMessageOf = (rows: ChatMessage[]) =>
  rows.find(({ notification_id, call_id }) => (notification_id ?? call_id ?? null) === null);

const NEW_OR_IN_CONVERSATION: number[] = [StatusId.new, StatusId.inConversation];

/** A client who hasn't had a price yet can be sent one right here. */
export const canStartOffer = (order: OrderDetails, orderStatus: number | null) =>
  usesOffers(order.created_date) && !isArchived(order) && NEW_OR_IN_CONVERSATION.includes(orderStatus ?? 0);
