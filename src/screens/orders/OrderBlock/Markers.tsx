import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import type { OrderSummary } from '@/core/records';
import { colors, fonts, growth } from '@/core/theme';
import { QuietOTPIcon } from '@/icons';
import { FlagMark, Pressable, Tooltip } from '@/widgets';

import { unreadCount } from '../rules';

import { Unread } from './Unread';

interface Props {
  item: OrderSummary;
  onFlagPress: (order: OrderSummary) => void;
  style: StyleProp<ViewStyle>;
}

/** Between the marks there is hardly any room, before the first there is. */
const reach = { left: 2, right: 6, top: 8, bottom: 8 };
const firstReach = { ...reach, left: 14 };

/** Most orders have no more to show than how many messages are unread. */
export const isMarked = (item: OrderSummary) =>
  Boolean(item.is_flagged || item.quite_otp || item.applying_grant || item.is_wc_order || item.is_archive);

/** What is special about an order. The marks that can be pressed explain themselves; the row says the others. */
export function Markers({ item, onFlagPress, style }: Props) {
  const unread = unreadCount(item);
  const signs = [item.quite_otp, item.applying_grant, item.is_wc_order].filter((sign) => sign === 1).length;
  // So many that they reach over the end of the preview.
  const crowded = signs > 1 && Boolean(item.is_flagged);
  return (
    <View style={[styles.line, style, crowded && styles.crowded]} pointerEvents="box-none">
      {Boolean(item.is_flagged) && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Flagged conversation"
          hitSlop={firstReach}
          onPress={() => onFlagPress(item)}
          style={styles.line}
        >
          <FlagMark {...item} />
          {unread !== 0 && <Text style={styles.separator}>{'  |  '}</Text>}
        </Pressable>
      )}
      {item.quite_otp === 1 && (
        <Tooltip hitSlop={reach} text="This order has been marked as Quiet Off-Platform.">
          <QuietOTPIcon width={16} height={16} filledColor={colors.customRed} />
        </Tooltip>
      )}
      {item.applying_grant === 1 && (
        <Tooltip hitSlop={reach} text="Grant started with Quellary">
          <Text maxFontSizeMultiplier={growth.inPlace} style={styles.letter}>
            G
          </Text>
        </Tooltip>
      )}
      {item.is_wc_order === 1 && (
        <Tooltip hitSlop={reach} text="Wescover Order">
          <Text maxFontSizeMultiplier={growth.inPlace} style={styles.letter}>
            W
          </Text>
        </Tooltip>
      )}
      {unread !== 0 && (
        <View pointerEvents="none">
          <Unread count={unread} />
        </View>
      )}
      {item.is_archive === 1 && (
        <Text aria-hidden maxFontSizeMultiplier={growth.inPlace} style={styles.archived} pointerEvents="none">
          {'  Archived'}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 2 },
  crowded: { height: 20, marginBottom: 5, paddingLeft: 6, backgroundColor: colors.white },
  separator: { color: colors.bgSecondary },
  letter: {
    paddingHorizontal: 3,
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeThree,
    color: colors.secondaryBlack,
  },
  archived: {
    fontFamily: fonts.bodyMedium,
    fontSize: fonts.paraSizeFive,
    color: colors.customRed,
    opacity: 0.7,
  },
});
