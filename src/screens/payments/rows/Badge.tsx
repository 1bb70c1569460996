import { StyleSheet, Text } from 'react-native';

import { colors, fonts } from '@/core/theme';

/** Whether the money is still in escrow. */
export const Badge = ({ isHeld }: { isHeld: boolean }) => (
  <Text style={[styles.badge, isHeld ? styles.hold : styles.paid]}>{isHeld ? 'Hold' : 'Paid'}</Text>
);

const styles = StyleSheet.create({
  badge: {
    borderRadius: 10,
    overflow: 'hidden',
    paddingVertical: 1,
    paddingHorizontal: 10,
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeFive,
    lineHeight: fonts.lineHeightParaSizeFive,
  },
  hold: { backgroundColor: colors.sungoldColor, color: colors.black },
  paid: { backgroundColor: colors.forestColor, color: colors.white },
});
