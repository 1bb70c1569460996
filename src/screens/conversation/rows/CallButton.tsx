import { PhoneIcon } from '@/icons';

import { useCall } from '../useCall';

import { SmallButton } from './SmallButton';

/** Beneath the words with which a client asks for a call, as long as one is possible. */
export function CallButton() {
  const { canCall, showCallModal } = useCall();
  if (!canCall) return null;
  return (
    <SmallButton
      label="Click to call"
      icon={<PhoneIcon width={14} height={14} filledColor="black" />}
      width={150}
      onPress={showCallModal}
    />
  );
}
