import { Image, StyleSheet, Text } from 'react-native';

import { inOnePiece } from '@/core/helpers';
import { useStore } from '@/core/store';
import { layoutStyles, modalStyles } from '@/core/theme';
import { clientName } from '@/domain/clientName';
import { useOpenOrder } from '@/screens/openOrder';
import { Answers, CentredText, ModalCard } from '@/widgets';

import { dialsOut, hasMaskedNumbers, isCallingOpen } from '../rules';

import { LateHint } from './LateHint';
import { useCallNow } from './useCallNow';

const picture = require('@/assets/images/calling.png');

interface Props {
  callModalOff: () => void;
}

export function MakeCallModal({ callModalOff }: Props) {
  const { order, userFirst, userLast } = useOpenOrder();
  const seller = useStore((state) => state.sellerDetails[0]);
  const knowsNumber = useStore(dialsOut) && Boolean(order?.number_assigned);
  const { callNow, hideCallModal, busy } = useCallNow(callModalOff);
  const name = clientName(userFirst, userLast);

  if (!isCallingOpen(order, seller)) {
    return (
      <ModalCard visible onClose={hideCallModal} accessibilityLabel="Call">
        <CentredText style={[modalStyles.ModalInfoTxt, layoutStyles.my20]}>
          The phone call feature will be accessible upon the customer&apos;s request for a telephone
          conversation.
        </CentredText>
        <Answers answers={[{ label: 'Close' }]} onClose={hideCallModal} />
      </ModalCard>
    );
  }

  return (
    <ModalCard visible onClose={hideCallModal} accessibilityLabel="Call">
      <Image source={picture} style={styles.picture} />
      <CentredText
        accessibilityRole="header"
        style={knowsNumber ? modalStyles.modalSecondaryTitleTxt : modalStyles.modalPrimaryTitleTxt}
      >
        Press ‘Call Now’ to connect with {inOnePiece(name)}!
      </CentredText>
      {hasMaskedNumbers(seller) && (
        <>
          <CentredText style={modalStyles.ModalInfoTxt}>
            This number is exclusively valid for this customer.
          </CentredText>
          <Text style={[layoutStyles.connectStripeTxtWrap, layoutStyles.regularTxtSmall, layoutStyles.my10]}>
            Please note that the number will expire once the order is marked as completed, lost, or if the
            client hires another artist. You can reach out to {name} using this number.
          </Text>
        </>
      )}
      <LateHint firstName={userFirst} />
      {seller?.country_name?.toLowerCase() === 'singapore' && (
        <CentredText style={[modalStyles.ModalInfoTxt, styles.aside]}>
          Note: Call will be placed from an Australian number (+61)
        </CentredText>
      )}
      <Answers
        answers={[
          { label: 'Cancel' },
          { label: 'Call Now', busy, holds: false, onPress: () => void callNow() },
        ]}
        onClose={hideCallModal}
      />
      {hasMaskedNumbers(seller) && (
        <CentredText style={[modalStyles.ModalInfoTxt, styles.aside]}>
          Please call the client using your registered phone number {seller?.mobile}
        </CentredText>
      )}
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  picture: { width: 100, height: 100, alignSelf: 'center' },
  aside: { fontStyle: 'italic', marginVertical: 5 },
});
