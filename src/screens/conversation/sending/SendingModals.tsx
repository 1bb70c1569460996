import type { Id } from '@/core/api';
import type { OrderDetails } from '@/core/records';

import { SuspendAccountModal } from '../notices';

import { KeepOnPlatformModal } from './KeepOnPlatformModal';
import { SensitiveLinkModal } from './SensitiveLinkModal';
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
      emailsBlocked={sending.emailsBlocked}
      phoneNumberBlocked={sending.phoneNumberBlocked}
      artistEmail={artistEmail}
      orderId={orderId}
      path="/orders"
      sensitiveLinkOff={sending.sensitiveLinkOff}
    />
    {sending.showSuspendArtistModal && <SuspendAccountModal orderId={orderId} />}
  </>
);
