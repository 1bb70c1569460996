/*
 * Shows a dialog with a single answer about a payment that is still pending, and reports to
 * analytics when it comes up and when it is closed. Both reports go through one helper, which
 * takes the order and the seller from the props.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { MixPanelTrack, roleName } from '@/core/analytics';
import type { Id } from '@/core/api';
import type { SellerDetails } from '@/core/records';
import { modalStyles } from '@/core/theme';
import { CanvasReminderOrderIcon } from '@/icons';
import { CentredText, Question } from '@/widgets';

interface Props {
  modalVisible: boolean;
  closeModal: () => void;
  orderId: Id;
  /**
   * Only the first entry is read. The list may be empty: the subscription fields are then sent as
   * empty strings and the seller's id as undefined.
   */
  sellerDetails: SellerDetails[];
}

/** Reminds the seller not to ship an artwork that isn't fully paid. */
export function CanvasOrderModal({ modalVisible, closeModal, orderId, sellerDetails: [seller] }: Props) {
  function track(action: string) {
    MixPanelTrack.canvasOrderAlert(
      seller?.seller_id,
      orderId,
      action,
      roleName(seller?.seller_role),
      seller?.subscription_role ?? '',
      seller?.subscribed ?? '',
    );
  }

  // An effect event sees the current props without being a dependency, so the view is counted once
  // per mount and not again when the seller's details change. It follows mounting, not
  // `modalVisible`, so mount the dialog only when it is to be seen.
  const opened = useEffectEvent(() => track('View Popup'));
  useEffect(() => opened(), []);

  function close() {
    track('Close Popup');
    closeModal();
  }

  return (
    <Question
      visible={modalVisible}
      onClose={close}
      queue="pendingPayment"
      title="Pending Payment"
      answers={[{ label: 'Okay' }]}
    >
      <View style={modalStyles.modalImgContainer}>
        <CanvasReminderOrderIcon width={152} height={140} />
      </View>
      <CentredText style={[modalStyles.ModalInfoTxt, modalStyles.modalDivisionGap]}>
        Please be reminded that payment is still pending from the client&apos;s end. Proceed with artwork
        shipment once the final payment is received from the customer.
      </CentredText>
    </Question>
  );
}
