import { StyleSheet, View } from 'react-native';

import { colors, modalStyles } from '@/core/theme';
import { CheckOutileRoundIcon } from '@/icons';
import { BusyButton, CentredText } from '@/widgets';

export const EmailVerified = ({ close }: { close: () => void }) => (
  <>
    <View style={styles.mark}>
      <CheckOutileRoundIcon width={60} height={60} filledColor={colors.black} />
    </View>
    <CentredText accessibilityRole="header" style={modalStyles.modalSecondaryTitleTxt}>
      Email Verification Successful!
    </CentredText>
    <CentredText style={[modalStyles.ModalInfoTxt, styles.text]}>
      Thank you for successfully verifying your email address with us.
    </CentredText>
    <BusyButton label="Okay" onPress={close} />
  </>
);

const styles = StyleSheet.create({
  mark: { alignItems: 'center', marginTop: 10 },
  text: { marginBottom: 10 },
});
