import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ApiCall, resultOf } from '@/core/api';
import { useLoad, useTurn } from '@/core/hooks';
import type { OrderDetails } from '@/core/records';
import { layoutStyles, modalStyles } from '@/core/theme';
import { isCompleted } from '@/domain/orderStatus';
import { Answers, BusyButton, ModalCard } from '@/widgets';

import { Celebration } from '../Celebration';
import { AddToPortfolioModal } from '../prompts/AddToPortfolioModal';
import { UpgradeModal } from '../prompts/UpgradeModal';
import { storedReport } from '../storedReviews';

import { EaselPicture } from './EaselPicture';
import type { Report } from './report';
import { ReportForm } from './ReportForm';
import { isMural, projectType } from './rules';
import { useCompleting } from './useCompleting';

interface Props {
  /** The one to complete. Its panel and its sale can both ask for that. */
  order: OrderDetails;
  /** The job has been completed on the server. It is waited for. */
  experienceFormSubmitSuccess: () => unknown;
  /** There is nothing left to ask: the host takes it away. */
  closeExperienceModal: () => void;
}

type Step = 'question' | 'report' | 'congratulations' | 'upgrade' | 'portfolio';
type Outcome = NonNullable<Awaited<ReturnType<ReturnType<typeof useCompleting>['complete']>>>;

/** Takes the seller from "is it done?" to a completed job, and to what that brings. */
export function OrderCompleteModal({ order, experienceFormSubmitSuccess, closeExperienceModal: end }: Props) {
  const { order_id } = order;
  const [step, setStep] = useState<Step>('question');
  const [{ level, pictures }, setOutcome] = useState<Outcome>({ level: undefined, pictures: [] });
  const { complete, busy } = useCompleting(order, experienceFormSubmitSuccess);
  const report = useLoad(() => storedReport(order_id));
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
        <BusyButton label="Done" onPress={() => (level ? setStep('upgrade') : offerPortfolio())} />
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
  return (
    <ModalCard visible onClose={end} title="Mark Project As Complete" view={step}>
      {step === 'report' ? (
        <ReportForm
          isMural={isMural(order)}
          busy={busy}
          onSubmit={(told) => void submit(told)}
          onCancel={end}
        />
      ) : (
        <>
          <EaselPicture />
          <Text style={[modalStyles.ModalInfoTxt, styles.question]}>
            Are you sure you want to mark this project as Complete?
          </Text>
          <Text style={[layoutStyles.regularTxtSmall, layoutStyles.redTxt, layoutStyles.textCenter]}>
            Once you change the status to complete, you cannot change it back. A payment reminder and a review
            email will also be sent to the client.
          </Text>
          <Answers
            onClose={end}
            answers={[
              { label: 'No', anytime: true },
              { label: 'Yes', busy: busy || isSure, onPress: () => setSure(true) },
            ]}
          />
        </>
      )}
    </ModalCard>
  );
}

const styles = StyleSheet.create({ question: { marginVertical: 15 } });
