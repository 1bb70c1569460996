import { StyleSheet, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { PayoutOnHold } from '@/screens/payments';

export const HoldNote = () => (
  <View style={styles.box}>
    <PayoutOnHold style={layoutStyles.boldTxt} />
  </View>
);

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: colors.black, borderRadius: 5, padding: 10, marginBottom: 12 },
});
