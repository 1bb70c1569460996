import { useState } from 'react';

import { ModalCard } from '@/widgets';

import { ReportForm, type Reported } from './ReportForm';
import { ReportSent } from './ReportSent';

interface Props extends Reported {
  visible: boolean;
  reportSpamModalOff: () => void;
}

/** Tells the marketplace about a job, or about the client of an order. */
export function ReportSpamModal({ visible, reportSpamModalOff, ...reported }: Props) {
  const [isFormSubmitted, setFormSubmitted] = useState(false);

  function closeModal() {
    setFormSubmitted(false);
    reportSpamModalOff();
  }

  return (
    <ModalCard
      visible={visible}
      onClose={closeModal}
      view={isFormSubmitted ? 'sent' : 'form'}
      title={isFormSubmitted ? 'Report Successfully Submitted' : 'What would you like to report?'}
    >
      {isFormSubmitted ? (
        <ReportSent onClose={closeModal} />
      ) : (
        <ReportForm {...reported} onClose={closeModal} onSent={() => setFormSubmitted(true)} />
      )}
    </ModalCard>
  );
}
