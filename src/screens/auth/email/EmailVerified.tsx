import { StyleSheet, Text, View } from 'react-native';

import { colors, modalStyles } from '@/core/theme';
import { CheckOutileRoundIcon } from '@/icons';
import { BusyButton } from '@/widgets';

export const EmailVerified = ({ close }: { close: () => void }) => (
  <>
    <View style={styles.mark}>
      <CheckOutileRoundIcon width={60} height={60} filledColor={colors.black} />
    </View>
    <Text accessibilityRole="header" style={modalStyles.modalSecondaryTitleTxt}>
      Email Verification Successful!
    </Text>
    <Text style={[modalStyles.ModalInfoTxt, styles.text]}>
      Thank you for successfully verifying your email address with us.
    </Text>
    <BusyButton label="Okay" onPress={close} />
  </>
);

const styles = StyleSheet.create({
  mark: { alignItems: 'center', marginTop: 10 },
  text: { marginBottom: 10 },
});
