import { useState } from 'react';

import type { OrderDetails } from '@/core/records';
import { Sheet } from '@/widgets/sheet';

import { NotificationAlert } from './NotificationAlert';

interface Payload {
  /** The order whose conversation asks; empty when the app itself does. */
  orderDatail: OrderDetails[];
}

/** Opened by id, from the shell and from order conversations. Without a payload it asks as it did last. */
export function NotificationAlertActionSheet() {
  const [last, setLast] = useState<OrderDetails[]>([]);

  return (
    <Sheet<Payload | undefined>
      id="notification_alert_actionsheet"
      label="Notifications"
      queue="notificationsOff"
    >
      {(payload, hide) => (
        <NotificationAlert orders={payload?.orderDatail ?? last} onShown={setLast} hide={hide} />
      )}
    </Sheet>
  );
}
