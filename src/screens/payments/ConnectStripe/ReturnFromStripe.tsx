import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useHandedBack } from '@/core/navigation';
import { buttonStyles, modalStyles } from '@/core/theme';
import { BusyButton, ModalCard } from '@/widgets';

import { handleStripeFailed, retrieveStripeApiCall } from './steps';
import type { Running } from './useBlock';

/** Takes what a payout page hands back to this screen. Each result counts once. */
export function ReturnFromStripe({ busy, run }: Running) {
  const [showFailedModal, setShowFailedModal] = useState(false);
  const retrieving = useRef<Promise<unknown>>(undefined);

  useHandedBack<boolean>('callRetrieveStripeApi', (returned) => {
    setShowFailedModal(false);
    if (returned) retrieving.current = run(retrieveStripeApiCall);
  });
  useHandedBack<boolean>('stripeConnectFailed', async (failed) => {
    await retrieving.current;
    setShowFailedModal(failed);
  });

  const close = () => setShowFailedModal(false);
  const tryAgain = async () => {
    await run(handleStripeFailed);
    close();
  };

  return (
    <ModalCard visible={showFailedModal} onClose={close} title="Stripe Connection Failed">
      <Text style={modalStyles.ModalInfoTxt}>
        Please click on try again button to re try connecting with stripe!
      </Text>
      <View style={styles.buttons}>
        <BusyButton label="Cancel" variant="btnSecondary" onPress={close} style={buttonStyles.modalHalfbtn} />
        <BusyButton
          label="Try Again"
          busy={busy}
          onPress={() => void tryAgain()}
          style={buttonStyles.modalHalfbtn}
        />
      </View>
    </ModalCard>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', marginTop: 10 } });
