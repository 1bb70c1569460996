import { Pressable, StyleSheet, Text } from 'react-native';

import { open } from '@/core/navigation';
import type { PricingCalculatorParams } from '@/core/records';
import { layoutStyles } from '@/core/theme';
import { RightIcon } from '@/icons';

export const CalculatorLink = ({ onReturn }: PricingCalculatorParams) => (
  <Pressable
    accessibilityRole="link"
    onPress={() => open('PricingCalculator', { onReturn })}
    hitSlop={8}
    style={({ pressed }) => [styles.link, pressed && styles.pressed]}
  >
    <Text style={[layoutStyles.regularTxtSmall, layoutStyles.textDecorationUnderline]}>
      Mural Pricing Calculator (BETA)
    </Text>
    <RightIcon width={10} height={10} />
  </Pressable>
);

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 6,
    paddingVertical: 6,
    marginBottom: 14,
  },
  pressed: { opacity: 0.6 },
});
