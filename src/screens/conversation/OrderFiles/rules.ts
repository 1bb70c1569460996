import type { OrderDetails, SellerDetails } from '@/core/records';
import { orderNeedsCard } from '@/domain/cardOnFile';
import { isArchived } from '@/domain/orderFacts';

/** Whether the order can be acted on from here. A seller record that doesn't tell of a card asks for none. */
export const hasShortcuts = (
  order: OrderDetails | undefined,
  seller: SellerDetails | undefined,
  suspended: boolean,
) =>
  !isArchived(order) &&
  !suspended &&
  !(seller?.credit_card_customer_id !== undefined && orderNeedsCard(seller, order));
