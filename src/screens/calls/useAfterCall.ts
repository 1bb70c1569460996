import { useState } from 'react';

import { config } from '@/core/config';
import { useRemembered } from '@/core/hooks';
import { open } from '@/core/navigation';
import { actions, getState } from '@/core/store';

import { dialsOut } from './rules';

const RATED = 'hasRatedCallFeature';

/** After a call the seller can note something down, and is then asked how the call was. */
export function useAfterCall() {
  const [rated, setRated] = useRemembered(RATED);
  const hasRated = rated === 'true';
  const [showCallReviewModal, showReview] = useState(false);
  const [callDisconnectedModalShown, setCallDisconnectedModalShown] = useState(false);

  return {
    callDisconnectedModalShown,
    showCallReviewModal,
    callStautsModalOff() {
      // Whoever dials out is owed the note at any rate: the call within the app only took the dialler's place.
      const takesNote = Number(getState().callDuration) > 0 || dialsOut(getState());
      actions.showCallStatusModal({ showCallStatusModal: false, callDuration: '', callError: '' });
      setCallDisconnectedModalShown(takesNote);
      if (takesNote) actions.addNotesModalVisibility({ showNotesModal: true, reloadOrderDetails: false });
      else showReview(!hasRated);
    },
    notesModalOff(saved: boolean) {
      actions.addNotesModalVisibility({ showNotesModal: false, reloadOrderDetails: saved });
      const calledFromPhone = dialsOut(getState());
      showReview(calledFromPhone || (callDisconnectedModalShown && !hasRated));
      setCallDisconnectedModalShown(false);
    },
    callReviewModalOff: () => showReview(false),
    navigateToCallReview() {
      showReview(false);
      void setRated('true');
      open('WebViewScreen', { link: `${config.surveyUrl}/voice-call`, title: 'Voice Call Feedback' });
    },
  };
}
