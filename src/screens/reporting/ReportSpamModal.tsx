import { useState } from 'react';

import { ModalCard } from '@/widgets';

import { ReportForm, type Reported } from './ReportForm';
import { ReportSent } from './ReportSent';

interface Props extends Reported {
  reportSpamModalOff: () => void;
}

/** Tells the marketplace about a job, or about the client of an order. */
export const ReportSpamModal = ({ visible, ...report }: Props & { visible: boolean }) =>
  visible && <Dialog {...report} />;

/** There only while it is open: what one has sent says nothing about the next. */
function Dialog({ reportSpamModalOff: close, ...reported }: Props) {
  const [isSent, setSent] = useState(false);
  return (
    <ModalCard
      visible
      onClose={close}
      view={isSent ? 'sent' : 'form'}
      title={isSent ? 'Report Successfully Submitted' : 'What would you like to report?'}
    >
      {isSent ? (
        <ReportSent onClose={close} />
      ) : (
        <ReportForm {...reported} onClose={close} onSent={() => setSent(true)} />
      )}
    </ModalCard>
  );
}
