import { StyleSheet, Text, View } from 'react-native';

import { modalStyles } from '@/core/theme';
import { CheckFilledRoundIcon } from '@/icons';
import { BusyButton } from '@/widgets';

export const ReportSent = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.body}>
    <CheckFilledRoundIcon width={80} height={80} />
    <Text style={[modalStyles.ModalInfoTxt, styles.text]}>
      Thank you for contacting us, we will look into your report shortly.
    </Text>
    <BusyButton label="Okay" onPress={onClose} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  body: { alignItems: 'center' },
  text: { marginVertical: 15 },
  button: { width: '48%', marginVertical: 0 },
});
