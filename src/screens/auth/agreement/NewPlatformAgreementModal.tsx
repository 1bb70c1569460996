import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import type { Id } from '@/core/api';
import type { SellerDetails } from '@/core/records';
import { getState } from '@/core/store';
import { modalStyles } from '@/core/theme';
import { hasSignedAgreement } from '@/domain/orderAccess';
import { BadgeCheckFilledIcon } from '@/icons';
import { BusyButton, CentredText, ModalCard } from '@/widgets';

import { AgreementText } from './AgreementText';
import { SignedAgreement } from './SignedAgreement';
import { SigningForm } from './SigningForm';

interface Props {
  /** The order that asks for the agreement; empty when the seller only looks at it. */
  orderId: Id;
  closeModal: () => void;
  /** Given by who wants to show the agreement of a seller who has signed it. */
  sellerDetails?: SellerDetails[];
}

/** Before working on an order with a high budget the seller signs to stay on the platform with it. */
export function NewPlatformAgreementModal({ orderId, closeModal, sellerDetails }: Props) {
  const [isSigned, setSigned] = useState(false);
  const signer = sellerDetails?.find(hasSignedAgreement);

  const track = (action: string) =>
    MixPanelTrack.newPlatformAgreement(getState().sellerDetails, orderId, action);
  const opened = useEffectEvent(() => track('view popup'));
  useEffect(() => opened(), []);

  return (
    <ModalCard
      visible
      onClose={closeModal}
      dismissable={signer !== undefined}
      queue={signer ? undefined : 'platformAgreement'}
      accessibilityLabel="Platform Agreement"
      style={styles.card}
    >
      {isSigned ? (
        <>
          <CentredText accessibilityRole="header" style={modalStyles.modalSecondaryTitleTxt}>
            Terms Accepted Successfully
          </CentredText>
          <View style={styles.picture}>
            <BadgeCheckFilledIcon width={70} height={70} />
          </View>
          <CentredText style={[modalStyles.ModalInfoTxt, modalStyles.modalDivisionGap]}>
            Terms have been successfully accepted. Kindly continue the conversation on this platform.
          </CentredText>
          <BusyButton label="Okay" onPress={closeModal} />
        </>
      ) : signer ? (
        <SignedAgreement seller={signer} close={closeModal} />
      ) : (
        <>
          <AgreementText />
          <SigningForm track={track} signed={() => setSigned(true)} />
        </>
      )}
    </ModalCard>
  );
}

const styles = StyleSheet.create({ card: { maxHeight: '80%' }, picture: { alignItems: 'center' } });
