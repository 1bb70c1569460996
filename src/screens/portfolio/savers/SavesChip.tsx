/*
 * Shows a heart and the number of saves as one button. A missing count is shown and read out as 0,
 * and the button can be pressed then, too.
 */
import { StyleSheet, Text } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { HeartIconFilled } from '@/icons';
import { IconButton } from '@/widgets';

interface Props {
  count: number | null | undefined;
  onPress: () => void;
}

/** How many clients saved an artwork, and the way to who they are. */
export const SavesChip = ({ count, onPress }: Props) => (
  <IconButton label={`Saved by ${count ?? 0}`} onPress={onPress} style={styles.chip}>
    <HeartIconFilled width={14} height={14} filledColor={colors.customRed} />
    <Text style={styles.count}>{count ?? 0}</Text>
  </IconButton>
);

/**
 * The least width keeps chips with short counts equally wide, so they line up down the list;
 * longer counts make a chip grow.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 54,
    minHeight: 35,
    paddingHorizontal: 8,
    borderRadius: 5,
    backgroundColor: colors.bgQuinary,
  },
  count: { ...layoutStyles.regularTxtExtraSmall, ...layoutStyles.semiBoldTxt },
});
