import { StyleSheet, View } from 'react-native';

import { modalStyles } from '@/core/theme';
import { CheckFilledRoundIcon } from '@/icons';
import { BusyButton, CentredText } from '@/widgets';

export const ReportSent = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.body}>
    <CheckFilledRoundIcon width={80} height={80} />
    <CentredText style={[modalStyles.ModalInfoTxt, styles.text]}>
      Thank you for contacting us, we will look into your report shortly.
    </CentredText>
    <BusyButton label="Okay" onPress={onClose} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  body: { alignItems: 'center' },
  text: { marginVertical: 15 },
  button: { width: '48%', marginVertical: 0 },
});
