/*
 * Turns the two parameters a payout page can leave into a retrieval of the account or a question
 * about trying again. Its requests go through the parent's run, so they share the busy state of
 * the block's button.
 */
import { useRef, useState } from 'react';

import { useHandedBack } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import { Question } from '@/widgets';

import { handleStripeFailed, retrieveStripeApiCall } from './steps';
import type { Running } from './useBlock';

/** Takes what a payout page hands back to this screen. Each result counts once. */
export function ReturnFromStripe({ busy, run }: Running) {
  const [showFailedModal, setShowFailedModal] = useState(false);
  // A ref, since the failure handler only waits for it and nothing drawn depends on it.
  const retrieving = useRef<Promise<unknown>>(undefined);

  /** The page also returns whoever leaves it for later. */
  async function retrieve() {
    // Any other outcome, a failed request included, passes without a message.
    if ((await run(retrieveStripeApiCall)) === 'completed')
      ShowMessage.message('Stripe Connected Successfully');
  }
  useHandedBack<boolean>('callRetrieveStripeApi', (returned) => {
    setShowFailedModal(false);
    if (returned) retrieving.current = retrieve();
  });
  // Lets a retrieval that is under way finish before the question changes; with none begun the
  // wait ends at once.
  useHandedBack<boolean>('stripeConnectFailed', async (failed) => {
    await retrieving.current;
    setShowFailedModal(failed);
  });

  const close = () => setShowFailedModal(false);
  // Closes last, so the question stays up and shows its button as busy during the request.
  const tryAgain = async () => {
    await run(handleStripeFailed);
    close();
  };

  return (
    <Question
      visible={showFailedModal}
      onClose={close}
      title="Stripe Connection Failed"
      answers={[{ label: 'Cancel' }, { label: 'Try Again', busy, onPress: () => void tryAgain() }]}
    >
      Please click on try again button to re try connecting with stripe!
    </Question>
  );
}
