import { useState } from 'react';

import { ApiCall, resultOf } from '@/core/api';
import { useLoad, useRecords } from '@/core/hooks';
import type { OrderDetails } from '@/core/records';
import { isCompleted } from '@/domain/orderStatus';
import type { Billed } from '@/screens/payments';
import { Answers, ModalCard, Question } from '@/widgets';

import { Celebration } from '../Celebration';
import { AddToPortfolioModal } from '../prompts/AddToPortfolioModal';
import { UpgradeModal } from '../prompts/UpgradeModal';
import { storedReport } from '../storedReviews';

import { Confirmation } from './Confirmation';
import { EaselPicture } from './EaselPicture';
import type { Report } from './report';
import { ReportForm } from './ReportForm';
import { isMural, projectType } from './rules';
import { useCompleting, type Outcome } from './useCompleting';

interface Props {
  /** The one to complete. Its panel and its sale can both ask for that. */
  order: OrderDetails;
  /** The client is reminded to pay what is left of these, once the job is complete. */
  billed?: Billed[];
  /** The job has been completed on the server. It is waited for. */
  experienceFormSubmitSuccess: () => unknown;
  /** There is nothing left to ask: the host takes it away. */
  closeExperienceModal: () => void;
}

type Step = 'question' | 'reported' | 'report' | 'congratulations' | 'upgrade' | 'portfolio';

/** Takes the seller from "is it done?" to a completed job, and to what that brings. */
export function OrderCompleteModal({
  order,
  billed = [],
  experienceFormSubmitSuccess,
  closeExperienceModal: end,
}: Props) {
  const { order_id } = order;
  const isDone = isCompleted(order.order_status);
  /** The client may have completed the job before the seller's report was sent. */
  const [isLate] = useState(isDone);
  const [step, setStep] = useState<Step>(isLate ? 'report' : 'question');
  const [{ level, pictures }, setOutcome] = useState<Outcome>({ pictures: [] });
  const { complete, busy } = useCompleting(order, experienceFormSubmitSuccess);
  // One may still be on its way from before this was closed and opened again.
  const report = useLoad(() => storedReport(order_id), { when: step === 'question' && !busy });
  // A sale doesn't need the statuses, but the seller is told the new one by its name.
  useRecords('statuses');
  // As it was before this one.
  const counts = useLoad(async () => resultOf(await ApiCall.getDashboardKpiCount()));

  async function submit(told?: Report) {
    const outcome = await complete(told);
    if (outcome === 'reported') setStep('reported');
    else if (outcome) {
      setOutcome(outcome);
      setStep('congratulations');
    }
    return outcome !== undefined;
  }

  // Known in time, it needn't be written again. Otherwise whoever submits another one is told.
  const isReported = step === 'reported' || (step === 'question' && Boolean(report.data));

  const offerPortfolio = () => (pictures.length ? setStep('portfolio') : end());

  if (step === 'congratulations') {
    return (
      <Celebration
        onClose={end}
        closeControl={false}
        picture={<EaselPicture finished />}
        text="This project is officially complete. We can’t wait to see what you create next."
      >
        <Answers
          onClose={end}
          answers={[{ label: 'Done', onPress: () => (level ? setStep('upgrade') : offerPortfolio()) }]}
        />
      </Celebration>
    );
  }
  // Whoever looks at the memberships first finds the portfolio's question when they come back.
  if (step === 'upgrade' && level) return <UpgradeModal level={level} onClose={offerPortfolio} />;
  if (step === 'portfolio') {
    return (
      <AddToPortfolioModal
        pictures={pictures}
        projectType={projectType(order)}
        orderId={order_id}
        isFirstJob={!counts.data?.completedCount}
        onClose={end}
      />
    );
  }
  // The client may have completed the job, or the seller before this was opened again.
  if (isDone && isReported && !busy) {
    return (
      <Question visible onClose={end} title="Your report has been saved." answers={[{ label: 'Done' }]} />
    );
  }
  return (
    <ModalCard
      visible
      onClose={end}
      title={isLate ? 'Finish Your Report' : 'Mark Project As Complete'}
      view={step}
    >
      {step === 'report' ? (
        <ReportForm
          orderId={order_id}
          isMural={isMural(order)}
          busy={busy}
          onSubmit={submit}
          onCancel={end}
        />
      ) : (
        <Confirmation
          isReported={isReported}
          billed={billed}
          busy={busy}
          onYes={() => (isReported ? void submit() : setStep('report'))}
          onNo={end}
        />
      )}
    </ModalCard>
  );
}
