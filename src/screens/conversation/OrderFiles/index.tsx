import { useRoute, type RouteProp } from '@react-navigation/native';

import type { StackParams } from '@/core/navigation';
import { useStore } from '@/core/store';
import { isPayoutAccountReady } from '@/domain/payoutAccount';
import { OrderAttachments } from '@/screens/attachments';

import { hasShortcuts } from './rules';
import { Shortcuts } from './Shortcuts';

/** The files of an order, over its conversation. */
export function OrderFiles() {
  const { params } = useRoute<RouteProp<StackParams, 'OrderAttachments'>>();
  const showsShortcuts = useStore(({ orderDetails, sellerDetails, suspendOrderActions }) =>
    hasShortcuts(orderDetails[0], sellerDetails[0], suspendOrderActions),
  );
  // Not as the conversation knew it: whoever comes by a link may be here before their order is.
  const canCall = useStore(isPayoutAccountReady('orders'));
  return (
    <OrderAttachments orderId={params.orderId}>
      {showsShortcuts && <Shortcuts canCall={canCall} />}
    </OrderAttachments>
  );
}
