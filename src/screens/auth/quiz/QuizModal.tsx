import { useState } from 'react';

import type { SellerDetails } from '@/core/records';
import { Overlay } from '@/widgets/overlay';

import { Quiz } from './Quiz';

interface Props {
  /** Read once: the quiz goes only with its host. */
  isModalVisible: boolean;
  sellerDetails: SellerDetails;
  /** Called by "Done" after a pass, the only way out. */
  handleQuizModal: () => void;
}

function stayOpen() {}

/** Before their profile goes live, sellers show that they know the marketplace's rules. */
export function QuizModal({ isModalVisible, sellerDetails, handleQuizModal }: Props) {
  const [visible] = useState(isModalVisible);
  return (
    <Overlay visible={visible} onClose={stayOpen} queue="quiz">
      <Quiz sellerDetails={sellerDetails} done={handleQuizModal} />
    </Overlay>
  );
}
