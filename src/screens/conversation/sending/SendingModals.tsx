import type { Id } from '@/core/api';
import type { OrderDetails } from '@/core/records';
import { SensitiveLinkModal } from '@/widgets/writing';

import { SuspendAccountModal } from '../notices';

import { KeepOnPlatformModal } from './KeepOnPlatformModal';
import { RelayOffer } from './RelayOffer';
import type { Sending } from './useSendMessage';

interface Props {
  sending: Sending;
  orderId: Id;
  order: OrderDetails | undefined;
  /** The seller's own `relayAddress` of this order. */
  artistEmail: string;
}

/** Everything that can come up between a press on send and the message going out. */
export const SendingModals = ({ sending, orderId, order, artistEmail }: Props) => (
  <>
    <KeepOnPlatformModal sending={sending} order={order} />
    <SensitiveLinkModal
      visible={sending.sensitiveLink}
      linksBlocked={sending.linksBlocked}
      phoneNumberBlocked={sending.phoneNumberBlocked}
      path="/orders"
      sensitiveLinkOff={sending.sensitiveLinkOff}
    >
      {sending.emailsBlocked.length > 0 && <RelayOffer artistEmail={artistEmail} orderId={orderId} />}
    </SensitiveLinkModal>
    {sending.showSuspendArtistModal && <SuspendAccountModal orderId={orderId} />}
  </>
);
