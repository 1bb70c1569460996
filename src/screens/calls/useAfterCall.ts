import { useEffect, useState } from 'react';

import { config } from '@/core/config';
import { open } from '@/core/navigation';
import { actions, getState } from '@/core/store';
import { storage } from '@/device/storage';

import { dialsOut } from './rules';

const RATED = 'hasRatedCallFeature';

/** After a call the seller can note something down, and is then asked how the call was. */
export function useAfterCall() {
  const [hasRated, setHasRated] = useState(false);
  const [showCallReviewModal, showReview] = useState(false);
  const [callDisconnectedModalShown, setCallDisconnectedModalShown] = useState(false);

  useEffect(() => {
    void storage.get(RATED).then((rated) => setHasRated(rated === 'true'));
  }, []);

  return {
    showCallReviewModal,
    callStautsModalOff() {
      const hasTalked = Number(getState().callDuration) > 0;
      actions.showCallStatusModal({ showCallStatusModal: false, callDuration: '', callError: '' });
      setCallDisconnectedModalShown(hasTalked);
      if (hasTalked) actions.addNotesModalVisibility({ showNotesModal: true, reloadOrderDetails: false });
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
      setHasRated(true);
      void storage.set(RATED, 'true');
      open('WebViewScreen', { link: `${config.surveyUrl}/voice-call`, title: 'Voice Call Feedback' });
    },
  };
}
