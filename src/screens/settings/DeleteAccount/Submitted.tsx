import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { config } from '@/core/config';
import { openOrTell } from '@/core/helpers';
import { layoutStyles, modalStyles } from '@/core/theme';
import { CentredText, TextLink } from '@/widgets';

const picture = require('@/assets/images/DeleteAccount.png');

export const Submitted = () => (
  <>
    <Image source={picture} contentFit="contain" style={styles.picture} aria-hidden />
    <CentredText style={[modalStyles.ModalInfoTxt, modalStyles.modalDivisionGap]}>
      Thank you for using Quellary. Your account deletion request has been submitted successfully. If you wish
      you can cancel your account deletion within 7 days, by contacting us at{' '}
      <TextLink
        onPress={() => void openOrTell(`mailto:${config.operationsEmail}`)}
        style={layoutStyles.primaryBoldText}
      >
        {config.operationsEmail}
      </TextLink>
      {'\u00a0'}. Our team may get in touch with you for getting additional information.
    </CentredText>
  </>
);

const styles = StyleSheet.create({ picture: { alignSelf: 'center', width: 90, height: 200 } });
