import type { OrderDetails } from '@/core/records';
import { useSeller } from '@/core/store';
import { CommissionChip } from '@/widgets/project';

import { reducedCommission } from './rules';

/** Shown only for clients for whom the seller pays less than for others. */
export const OrderCommission = ({ order }: { order: OrderDetails }) => (
  <CommissionChip percent={useSeller((seller) => reducedCommission(order.order_commission, seller))} />
);
