import { Question } from '@/widgets';
import type { SelfOpened } from '@/widgets/overlay';

interface Props {
  visible: boolean;
  queue?: SelfOpened;
  onClose: () => void;
}

export const OfferSubmittedModal = (card: Props) => (
  <Question {...card} title="Offer Sent" answers={[{ label: 'Okay' }]}>
    We have sent your offer to the customer. They will be able to download the offer from their inbox. If they
    do not receive it, you can reattach it.
  </Question>
);
