import { Question } from '@/widgets';

interface Props {
  visible: boolean;
  /** The offer is on its way. */
  busy?: boolean;
  onClose: () => void;
  onSubmit: () => void;
}

export const OfferConfirmationModal = ({ busy, onSubmit, ...card }: Props) => (
  <Question
    {...card}
    title="Are you sure you want to submit?"
    answers={[{ label: 'Cancel' }, { label: 'Yes', onPress: onSubmit, busy }]}
  >
    Once you submit your offer the customer will be notified.
  </Question>
);
