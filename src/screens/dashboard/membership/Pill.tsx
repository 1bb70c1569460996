import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

interface Props {
  label: string;
  tier: string;
  onPress: () => void;
}

export const Pill = ({ label, tier, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
  >
    <Text style={layoutStyles.regularTxtExtraSmall}>
      {label} - <Text style={layoutStyles.semiBoldTxt}>{tier}</Text>
    </Text>
  </Pressable>
);

/** Keeps the place of one that is on its way. */
export const PillPlaceholder = ({ label }: { label: string }) => (
  <View aria-hidden style={[styles.pill, styles.empty]}>
    <Text style={[layoutStyles.regularTxtExtraSmall, styles.unseen]}>{label} - Green</Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 50,
    backgroundColor: colors.secondary,
  },
  empty: { backgroundColor: colors.bgPrimary },
  unseen: { opacity: 0 },
  pressed: { backgroundColor: colors.secondaryHover },
});
