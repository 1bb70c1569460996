import { useState } from 'react';

import { ApiCall, resultOf } from '@/core/api';
import { useLoad, useRecords, useTurn } from '@/core/hooks';
import type { OrderDetails } from '@/core/records';
import { isCompleted } from '@/domain/orderStatus';
import { Answers, ModalCard } from '@/widgets';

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
  /** The job has been completed on the server. It is waited for. */
  experienceFormSubmitSuccess: () => unknown;
  /** There is nothing left to ask: the host takes it away. */
  closeExperienceModal: () => void;
}

type Step = 'question' | 'report' | 'congratulations' | 'upgrade' | 'portfolio';

/** Takes the seller from "is it done?" to a completed job, and to what that brings. */
export function OrderCompleteModal({ order, experienceFormSubmitSuccess, closeExperienceModal: end }: Props) {
  const { order_id } = order;
  const [step, setStep] = useState<Step>('question');
  const [{ level, pictures }, setOutcome] = useState<Outcome>({ pictures: [] });
  const { complete, busy } = useCompleting(order, experienceFormSubmitSuccess);
  // Asked anew after each sending, also one from before this was closed and opened again.
  const report = useLoad(() => storedReport(order_id), { when: !busy });
  // A sale doesn't need the statuses, but the seller is told the new one by its name.
  useRecords('statuses');
  // As it was before this one.
  const counts = useLoad(async () => resultOf(await ApiCall.getDashboardKpiCount()));

  async function submit(told?: Report) {
    // Whoever closed this while it was being sent, and opened it again, has nothing left to send.
    if (isCompleted(order.order_status)) return end();
    const outcome = await complete(told);
    if (!outcome) return;
    setOutcome(outcome);
    setStep('congratulations');
  }

  // A report that has arrived before needn't be written again, so that has to be known first.
  const [isSure, setSure] = useState(false);
  useTurn(isSure && report.state !== 'loading', () => {
    setSure(false);
    if (report.data) void submit();
    else setStep('report');
  });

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
        isFirstJob={!Number(counts.data?.completedCount)}
        onClose={end}
      />
    );
  }
  return (
    <ModalCard visible onClose={end} title="Mark Project As Complete" view={step}>
      {step === 'report' ? (
        <ReportForm
          orderId={order_id}
          isMural={isMural(order)}
          busy={busy}
          onSubmit={(told) => void submit(told)}
          onCancel={end}
        />
      ) : (
        <Confirmation busy={busy || isSure} onYes={() => setSure(true)} onNo={end} />
      )}
    </ModalCard>
  );
}
