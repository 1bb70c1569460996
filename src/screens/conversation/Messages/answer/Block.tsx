import { Text } from 'react-native';

import type { OrderDetails } from '@/core/records';
import { layoutStyles } from '@/core/theme';
import { isArchived } from '@/domain/orderFacts';
import { leadOfOrder } from '@/domain/tiers';
import { AddCardDetails, BlockOrderDetails } from '@/screens/membership';
import { PayoutAccountNotice } from '@/screens/payments';
import { InPlaceNotice } from '@/widgets';

interface Gates {
  isStripeAccountCompleted: boolean;
  isOutsideMembership: boolean;
  needsCard: boolean;
}

/** Of several things that hold an order back, the seller is told about the first. */
export function blockOf(order: OrderDetails, gates: Gates) {
  if (isArchived(order)) {
    return (
      <InPlaceNotice title="Archived Order">
        <Text style={layoutStyles.connectStripeInfoTxt}>You have archived this order.</Text>
      </InPlaceNotice>
    );
  }
  if (!gates.isStripeAccountCompleted) return <PayoutAccountNotice source="orders-inquiries" />;
  if (gates.isOutsideMembership) return <BlockOrderDetails lead={leadOfOrder(order)} />;
  if (gates.needsCard) return <AddCardDetails id={order.order_id} pathname="/orders-inquiries" />;
  return null;
}
