import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { formatDate } from '@/core/dates';
import type { SellerDetails } from '@/core/records';
import { layoutStyles, modalStyles } from '@/core/theme';
import { BusyButton, CentredText, QlyImage } from '@/widgets';

import { AgreementText } from './AgreementText';

interface Props {
  seller: SellerDetails;
  close: () => void;
}

const body = [modalStyles.modalTxtLinkWrapTxt, layoutStyles.my5];

/** For looking at what was signed. */
export function SignedAgreement({ seller, close }: Props) {
  const [viewing, setViewing] = useState(false);
  const signature = seller.new_platform_agreement_signature;
  const date = formatDate(seller.new_platform_agreement_date, 'MMM D, YYYY');

  if (!viewing) {
    return (
      <>
        <CentredText accessibilityRole="header" style={modalStyles.modalSecondaryTitleTxt}>
          Active Personal Agreement
        </CentredText>
        <Text style={body}>Hi {seller.first_name}</Text>
        <Text style={body}>
          The agreement you previously signed is still binding for any future high-budget enquiries on the
          Quellary platform.
        </Text>
        <Text style={body}>
          These terms ensure that you remain compliant with Quellary’s conditions and legal requirements.
        </Text>
        <Text style={body}>
          You can review the signed agreement at any time by clicking the button below.
        </Text>
        <BusyButton label="View Signed Agreement" onPress={() => setViewing(true)} />
      </>
    );
  }
  return (
    <>
      <AgreementText />
      {signature && <QlyImage url={signature} passedFrom="AttachmentModal" style={styles.signature} />}
      {date && <Text style={body}>Agreement Signed on {date}</Text>}
      <BusyButton label="Okay" onPress={close} />
    </>
  );
}

const styles = StyleSheet.create({ signature: { width: 250, height: 250, alignSelf: 'center' } });
