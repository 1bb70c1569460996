import { useState } from 'react';

import { useOnCall } from '@/core/navigation';
import { useStore } from '@/core/store';
import { useOpenOrder } from '@/screens/openOrder';
import { layer, OverAnyScreen } from '@/widgets/overlay';

import { AddNotesModal } from './AddNotesModal';
import { CallReviewModal } from './CallReviewModal';
import { CallStatusModal } from './CallStatusModal';
import { MakeCallModal } from './MakeCallModal';
import { CalendarInviteModal } from './meetings';
import { useAfterCall } from './useAfterCall';

/** The calls, the note and the meetings of the open order, as the store asks for them. */
export function CallDialogs() {
  const { userId, dummyOrder, order } = useOpenOrder();
  const { callStautsModalOff, notesModalOff, callDisconnectedModalShown, showCallReviewModal, ...review } =
    useAfterCall();
  // The order's files, too, lead to a call, and what follows it is asked there.
  const [calledFrom, setCalledFrom] = useState<string>();
  const isCalling = useStore((state) => state.showCallingModal);
  const showsStatus = useStore((state) => state.showCallStatusModal);
  // Not before the note is known that the order has: an empty form would take its place.
  const showsNote = useStore((state) => state.showNotesModal) && !dummyOrder && order !== undefined;
  // An order that a link has opened tells only once it has been loaded who there is to meet.
  const showsMeetings = useStore((state) => state.showOrderEventsModal) && !dummyOrder && Boolean(userId);
  useOnCall('talk', showsStatus);
  useOnCall('note', callDisconnectedModalShown && showsNote);

  return (
    <>
      <OverAnyScreen value>
        {isCalling && <MakeCallModal callModalOff={() => setCalledFrom(layer.current().screen)} />}
      </OverAnyScreen>
      <OverAnyScreen value={calledFrom ?? false}>
        {showsStatus && <CallStatusModal callStautsModalOff={callStautsModalOff} />}
        {showsNote && !showsStatus && <AddNotesModal notesModalOff={notesModalOff} />}
        {showCallReviewModal && <CallReviewModal {...review} />}
      </OverAnyScreen>
      {showsMeetings && <CalendarInviteModal />}
    </>
  );
}
