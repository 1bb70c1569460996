/*
 * A text link for the payout account that refuses presses while busy. The spinner then replaces
 * the title, so the accessibility label is what still names the button.
 */
import { ActivityIndicator, Text } from 'react-native';

import { colors, fonts, layoutStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

interface Props {
  title: string;
  small?: boolean;
  busy: boolean;
  onPress: () => void;
}

export const PromptLink = ({ title, small, busy, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={title}
    aria-busy={busy}
    disabled={busy}
    onPress={onPress}
  >
    <Text style={[layoutStyles.connectStripeBtnTxt, small && { fontSize: fonts.paraSizeThree }]}>
      {busy ? <ActivityIndicator size="small" color={colors.white} /> : title}
    </Text>
  </Pressable>
);
