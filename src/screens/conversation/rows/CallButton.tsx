import { useStore } from '@/core/store';
import { PhoneIcon } from '@/icons';

import { useOpenOrder } from '../openOrder';

import { SmallButton } from './SmallButton';

/** Beneath the words with which a client asks for a call, as long as one is possible. */
export function CallButton() {
  const { order, showCallModal } = useOpenOrder();
  const canCall = useStore((state) => state.displayNumber) && Boolean(order?.mobile);
  if (!showCallModal || !canCall) return null;
  return (
    <SmallButton
      label="Click to call"
      icon={<PhoneIcon width={14} height={14} filledColor="black" />}
      width={150}
      onPress={showCallModal}
    />
  );
}
