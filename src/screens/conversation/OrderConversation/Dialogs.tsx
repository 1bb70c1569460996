import { useStore } from '@/core/store';
import { NewPlatformAgreementModal } from '@/screens/auth';
import {
  AddNotesModal,
  CalendarInviteModal,
  CallReviewModal,
  CallStatusModal,
  MakeCallModal,
} from '@/screens/calls';
import { useOpenOrder } from '@/screens/openOrder';
import { RequestPaymentModal } from '@/screens/payments';
import { ReportSpamModal } from '@/screens/reporting';
import { OverAnyScreen } from '@/widgets/overlay';

import { useAfterCall } from './useAfterCall';

interface Props {
  isReporting: boolean;
  reportSpamModalOff: () => void;
}

/** What comes up over an order, whatever its tab: the header, the tabs and the screens above it open it. */
export function Dialogs({ isReporting, reportSpamModalOff }: Props) {
  const { order, orderId, userFirst, userLast, dummyOrder, state, ...requests } = useOpenOrder();
  const { callStautsModalOff, notesModalOff, showCallReviewModal, ...review } = useAfterCall();
  const isCalling = useStore((state) => state.showCallingModal);
  const showsStatus = useStore((state) => state.showCallStatusModal);
  const showsNote = useStore((state) => state.showNotesModal) && !dummyOrder;
  const showsMeetings = useStore((state) => state.showOrderEventsModal) && !dummyOrder;

  return (
    <>
      {order && state.mustSign && (
        <NewPlatformAgreementModal orderId={order.order_id} closeModal={state.closeAgreement} />
      )}
      {order && requests.paymentRequest && (
        <RequestPaymentModal
          request={requests.paymentRequest}
          closeRequestModal={() => requests.requestPayment(undefined)}
        />
      )}
      <ReportSpamModal
        visible={isReporting}
        type="Order"
        id={orderId}
        reportSpamModalOff={reportSpamModalOff}
      />
      {isCalling && MakeCallModal && (
        <OverAnyScreen value>
          <MakeCallModal orderDetails={order ? [order] : []} />
        </OverAnyScreen>
      )}
      {showsNote && AddNotesModal && (
        <AddNotesModal
          visible
          orderId={orderId}
          notes={order?.seller_notes ?? null}
          notesModalOff={notesModalOff}
        />
      )}
      {showsStatus && CallStatusModal && (
        <CallStatusModal visible userFirst={userFirst} callStautsModalOff={callStautsModalOff} />
      )}
      {showCallReviewModal && CallReviewModal && <CallReviewModal visible {...review} />}
      {showsMeetings && CalendarInviteModal && order && (
        <CalendarInviteModal
          visible
          userFirst={userFirst}
          userLast={userLast}
          orderId={orderId}
          userId={order.user_id}
          showCreditCardBlock={state.showCreditCardBlock}
        />
      )}
    </>
  );
}
