import { useSeller, useStore } from '@/core/store';
import { OverAnyScreen } from '@/widgets/overlay';

import { embedded } from '../embedded';
import type { OpenOrder } from '../openOrder';

import { useAfterCall } from './useAfterCall';

interface Props {
  open: OpenOrder;
  isReporting: boolean;
  reportSpamModalOff: () => void;
}

/** What the header, the tabs and the screens above an order open through the store. */
export function Dialogs({ open, isReporting, reportSpamModalOff }: Props) {
  const { order, orderId, userFirst, userLast, dummyOrder, state } = open;
  const { callStautsModalOff, notesModalOff, showCallReviewModal, ...review } = useAfterCall();
  const sellerId = useSeller((seller) => seller?.seller_id);
  const isCalling = useStore((state) => state.showCallingModal);
  const showsStatus = useStore((state) => state.showCallStatusModal);
  const showsNote = useStore((state) => state.showNotesModal) && !dummyOrder;
  const showsMeetings = useStore((state) => state.showOrderEventsModal) && !dummyOrder;
  const { ReportSpamModal, MakeCallModal, AddNotesModal, CallStatusModal, CallReviewModal } = embedded;
  const { CalendarInviteModal } = embedded;

  return (
    <>
      {isReporting && ReportSpamModal && (
        <ReportSpamModal
          visible
          type="Order"
          sellerId={sellerId}
          id={orderId}
          reportSpamModalOff={reportSpamModalOff}
        />
      )}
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
