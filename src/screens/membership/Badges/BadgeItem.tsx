/*
 * Draws one row of the list of badges: the drawing in a square on the left, the title with its
 * status and an optional explanation on the right. It keeps no state and decides nothing about the
 * seller; the status arrives ready made and only picks the colour of the pill.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import type { IconProps } from '@/icons';

interface Props {
  title: string;
  status: 'Earned' | 'Expired' | 'Yet to Earn';
  badgeIcon: ComponentType<IconProps>;
  /**
   * Width and height of the drawing, not of the square, which stays at 38. A drawing of 50 is
   * centred and reaches 6 past each side, which works because the square doesn't clip.
   */
  size: number;
  content?: string;
}

/**
 * `badgeIcon` is renamed because JSX takes a lower-case tag for a built-in element, not for a
 * component held in a variable.
 */
export const BadgeItem = ({ title, status, badgeIcon: Icon, size, content }: Props) => (
  <View role="listitem" style={styles.row}>
    <View style={styles.side}>
      <View style={styles.square}>
        <Icon width={size} height={size} filledColor={colors.black} />
      </View>
    </View>
    <View style={styles.facts}>
      <View style={styles.line}>
        <Text style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>{title}</Text>
        <Text style={[styles.pill, status === 'Earned' && styles.earned]}>{status}</Text>
      </View>
      {content && <Text style={layoutStyles.regularTxtExtraSmall}>{content}</Text>}
    </View>
  </View>
);

/**
 * The widths of `side` and `facts` add up to the whole row, 17% + 83%, so changing one means
 * changing the other.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 20 },
  side: { width: '17%' },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 38,
    height: 38,
    borderRadius: 7.5,
    backgroundColor: colors.stormColor,
  },
  facts: { width: '83%', gap: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 4 },
  pill: {
    ...layoutStyles.regularTxtExtraSmall,
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    color: colors.black,
    backgroundColor: colors.stormColor,
  },
  earned: { backgroundColor: colors.mintColor },
});
