import { StyleSheet } from 'react-native';

import { colors, layoutStyles, modalStyles } from '@/core/theme';
import { BusyButton, CentredText } from '@/widgets';

import { ReferPicture } from './ReferPicture';

export const ReferralSent = ({ onClose }: { onClose: () => void }) => (
  <>
    <ReferPicture file="Group+35119.png" />
    <CentredText accessibilityRole="header" style={styles.title}>
      Success! Referral Sent
    </CentredText>
    <CentredText style={styles.text}>Thank you for referring a talented artist to Quellary!</CentredText>
    <CentredText style={styles.text}>
      Your referral link has been successfully sent. Once the artist completes a project, you’ll earn 5%
      commission directly to your wallet.
    </CentredText>
    <CentredText style={styles.text}>Stay tuned for updates, and happy earning!</CentredText>
    <BusyButton label="Okay" onPress={onClose} />
  </>
);

const styles = StyleSheet.create({
  title: { ...modalStyles.modalSecondaryTitleTxt, color: colors.green },
  text: { ...layoutStyles.regularTxtSmall, marginBottom: 12, textAlign: 'center' },
});
