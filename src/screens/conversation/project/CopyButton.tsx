import { Pressable } from 'react-native';

import { colors } from '@/core/theme';
import { CopyIcon } from '@/icons';

/** `what` is read out: "Copy " and what it copies. */
export const CopyButton = ({ what, onPress }: { what: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" accessibilityLabel={`Copy ${what}`} hitSlop={8} onPress={onPress}>
    <CopyIcon width={16} height={16} filledColor={colors.secondaryBlack} />
  </Pressable>
);
