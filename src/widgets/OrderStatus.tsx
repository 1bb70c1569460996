import { StyleSheet, Text } from 'react-native';

import { colors, fonts } from '@/core/theme';
import { StatusId } from '@/domain/orderStatus';

const badge = (color: string) =>
  ({
    position: 'absolute',
    bottom: -3,
    alignSelf: 'center',
    width: 60,
    padding: 3,
    borderWidth: 0.5,
    borderColor: colors.bgSecondary,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
    fontFamily: fonts.bodyMedium,
    fontSize: fonts.paraSizeSix,
    textAlign: 'center',
    color,
  }) as const;

const styles = StyleSheet.create({
  new: badge(colors.black),
  lost: badge(colors.customRed),
  completed: badge(colors.green),
});

const badges: Record<number, { text: string; style: (typeof styles)['new'] }> = {
  [StatusId.new]: { text: 'New', style: styles.new },
  [StatusId.inactive]: { text: 'Inactive', style: styles.lost },
  [StatusId.completedByAdmin]: { text: 'Completed', style: styles.completed },
  [StatusId.completed]: { text: 'Completed', style: styles.completed },
  [StatusId.lost]: { text: 'Lost', style: styles.lost },
};

/** The word that stands there. */
export const statusWord = (order_status: number) => badges[order_status]?.text;

/** Names an order's status over the lower edge of the avatar above it. The other statuses go without. */
export function OrderStatus({ order_status }: { order_status: number }) {
  const status = badges[order_status];
  if (!status) return null;
  return (
    <Text numberOfLines={1} allowFontScaling={false} style={status.style}>
      {status.text}
    </Text>
  );
}
