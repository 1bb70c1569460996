import { useEffect, useEffectEvent, useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
import { dial } from '@/core/helpers';
import { useSend } from '@/core/hooks';
import { useIsOpen } from '@/core/navigation';
import { actions, getState, useStore } from '@/core/store';
import { useOpenOrder } from '@/screens/openOrder';

import { dialsOut, isStillOpen } from '../rules';

import { callInApp } from './callInApp';

/** Who calls how: by the order's own number where sellers get one, and within the app everywhere else. */
export function useCallNow(callModalOff: () => void) {
  const { orderId, order, userId, userFirst, userLast, changeOrder } = useOpenOrder();
  const seller = useStore((state) => state.sellerDetails[0]);
  const [isAssigned, setAssigned] = useState(false);
  const [send, busy] = useSend(`phone number of order ${orderId}`);
  const isOpen = useIsOpen();

  const trackCall = (action: string) =>
    MixPanelTrack.voiceCallPopUp(
      seller?.seller_id,
      action,
      order?.order_id,
      seller?.subscription_role ?? '',
      seller?.subscribed ?? '',
    );

  const onView = useEffectEvent(() => trackCall('view popup'));
  useEffect(() => onView(), []);

  function close() {
    callModalOff();
    actions.showCallingModal({ displayCallingModal: false });
    trackCall('close popup');
  }

  /** Whoever may have called with the phone itself has something to note down. */
  function hideCallModal() {
    close();
    if (isAssigned || dialsOut(getState()))
      actions.addNotesModalVisibility({ showNotesModal: true, reloadOrderDetails: isAssigned });
  }

  async function callNumber() {
    close();
    const client = { orderId, userId, name: `${userFirst} ${userLast}` };
    await callInApp(client, () => trackCall('In App Call'));
  }

  function openDialPad(number: string) {
    trackCall('Call Number');
    return dial(number);
  }

  async function requestNumber() {
    if (!order || !seller) return undefined;
    trackCall('request number');
    const reply = await ApiCall.requestVoiceCallNumber({
      seller_id: seller.seller_id,
      order_id: order.order_id,
      user_id: order.user_id,
      country_code: seller.country_abbra_name,
    });
    const { success, result } = reply?.data ?? {};
    trackCall(success ? 'number assigned' : 'number assign failed');
    return { number: success && result ? result.number_assigned : undefined };
  }

  /**
   * The server says null where the order can still get a number, and nothing where it can't. Only its request is
   * waited for: the phone may ask for a permission, and never tell what came of it.
   */
  async function callNow() {
    const known = order?.number_assigned;
    if (!dialsOut(getState()) || known === undefined || known === '') return callNumber();
    if (known !== null) return openDialPad(known);
    const assigned = await send(requestNumber);
    if (!assigned || !isStillOpen(orderId, getState())) return;
    const { number } = assigned;
    if (number) {
      setAssigned(true);
      changeOrder({ number_assigned: number });
    }
    // Whoever has left meanwhile doesn't want to call any more.
    if (!isOpen()) return;
    return number ? openDialPad(number) : callNumber();
  }

  return { callNow, hideCallModal, busy };
}
