import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts } from '@/core/theme';

const badges: Record<number, { text: string; color: string }> = {
  1: { text: 'New', color: colors.black },
  5: { text: 'Inactive', color: colors.customRed },
  6: { text: 'Completed', color: colors.green },
  7: { text: 'Completed', color: colors.green },
  8: { text: 'Lost', color: colors.customRed },
};

/** Names an order's status over the lower edge of the avatar above it. The other statuses go without. */
export function OrderStatus({ order_status }: { order_status: number }) {
  const badge = badges[order_status];
  if (!badge) return null;
  return (
    <View style={styles.badge}>
      <Text numberOfLines={1} style={[styles.text, { color: badge.color }]}>
        {badge.text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    bottom: -3,
    alignSelf: 'center',
    width: 60,
    padding: 3,
    borderWidth: 0.5,
    borderColor: colors.bgSecondary,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  text: { fontFamily: fonts.bodyMedium, fontSize: fonts.paraSizeSix, textAlign: 'center' },
});
