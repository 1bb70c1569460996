import { StyleSheet, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { getSeller } from '@/core/store';
import { modalStyles } from '@/core/theme';
import { CentredText, ModalCard } from '@/widgets';
import { WhenSeen } from '@/widgets/overlay';

import { ConnectStripe } from '../ConnectStripe';

interface Props {
  visible: boolean;
  onSeen: () => void;
  closeModal: () => void;
}

/** Opens by itself when the payment service has restricted the seller's account. */
export function RestrictedStripeModal({ visible, onSeen, closeModal }: Props) {
  function seen() {
    MixPanelTrack.restrictedStripe(getSeller(), 'topbar');
    onSeen();
  }

  return (
    <ModalCard visible={visible} onClose={closeModal} title="Details Missing" queue="accountRestricted">
      <WhenSeen run={seen} />
      <CentredText style={modalStyles.ModalInfoTxt}>
        Your Stripe account needs some additional details. Please click the button below to be redirected to
        Stripe and complete the required information to prevent any payment disruptions.
      </CentredText>
      <View style={styles.button}>
        <ConnectStripe source="restricted_modal" closeStripeModal={closeModal} />
      </View>
    </ModalCard>
  );
}

const styles = StyleSheet.create({ button: { alignItems: 'center', marginTop: 10 } });
