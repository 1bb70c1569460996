import { useEffect, useEffectEvent } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import type { Id } from '@/core/api';
import { useSend } from '@/core/hooks';
import { leave, removeToken, serveNobody } from '@/core/session';
import { getSeller, getState } from '@/core/store';
import { storage } from '@/device/storage';
import { Question } from '@/widgets';

/** Signs out, but keeps what the device remembers of the seller: the account may be opened again. */
const leavePausedAccount = () =>
  leave({
    services: serveNobody,
    token: () => removeToken(),
    storage: async () => {
      await storage.remove('jobsFilter');
      if (getState().testMode) await storage.remove('accountReviewSubmittedDate');
    },
  });

/** The account has been paused while the seller was writing: the only way on is out. */
export function SuspendAccountModal({ orderId }: { orderId: Id }) {
  const [send, leaving] = useSend('sign-out');
  const leave = () => void send(leavePausedAccount);

  const opened = useEffectEvent(() => {
    const seller = getSeller();
    MixPanelTrack.suspendAccountModal(
      seller?.seller_id,
      orderId,
      seller?.subscription_role ?? '',
      seller?.subscribed ?? '',
    );
  });
  useEffect(() => opened(), []);

  return (
    <Question
      visible
      waits
      closeControl={false}
      onClose={leave}
      title="Account Paused"
      answers={[{ label: 'Okay', busy: leaving }]}
    >
      Your account has been paused by system for failing to adhere to our terms &amp; conditions
    </Question>
  );
}
