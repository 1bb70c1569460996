import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';

import { CheckMark } from './CheckMark';

/** Shows what the row around it says to be ticked; the row takes the presses. */
export const TickBox = ({ ticked, small }: { ticked: boolean; small?: boolean }) => (
  <View style={[styles.box, small && styles.small, ticked && styles.ticked]}>
    {ticked && <CheckMark color={colors.white} />}
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 22,
    height: 22,
    borderWidth: 1.5,
    borderColor: colors.primary,
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  small: { width: 18, height: 18 },
  ticked: { backgroundColor: colors.primary },
});
