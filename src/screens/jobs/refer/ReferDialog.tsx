import { useEffect, useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import type { Job } from '@/core/records';
import { getState } from '@/core/store';
import { ModalCard } from '@/widgets';

import { ReferForm } from './ReferForm';
import { ReferralSent } from './ReferralSent';

interface Props {
  jobId: Job['id'];
  source: string;
  onClose: () => void;
}

/** There only while it is open, so that an answer that comes after that shows nothing. */
export function ReferDialog({ jobId, source, onClose }: Props) {
  const [isSent, setSent] = useState(false);

  useEffect(() => {
    MixPanelTrack.referJob(getState().sellerDetails, jobId, 'Button Click', source);
  }, [jobId, source]);

  return (
    <ModalCard
      visible
      onClose={onClose}
      title={isSent ? undefined : 'Referral Scheme: Refer This Job to Your Network!'}
      accessibilityLabel="Refer & Earn"
      view={isSent ? 'sent' : 'form'}
    >
      {isSent ? (
        <ReferralSent onClose={onClose} />
      ) : (
        <ReferForm
          jobId={jobId}
          onSend={() => MixPanelTrack.referJob(getState().sellerDetails, jobId, 'Form Submit', source)}
          onSent={() => setSent(true)}
        />
      )}
    </ModalCard>
  );
}
