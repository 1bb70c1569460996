import { StyleSheet, Text } from 'react-native';

import { open } from '@/core/navigation';
import type { PricingCalculatorParams } from '@/core/records';
import { growth, layoutStyles } from '@/core/theme';
import { RightIcon } from '@/icons';
import { Pressable } from '@/widgets';

export const CalculatorLink = ({ onReturn }: PricingCalculatorParams) => (
  <Pressable
    accessibilityRole="link"
    onPress={() => open('PricingCalculator', { onReturn })}
    style={({ pressed }) => [styles.link, pressed && styles.pressed]}
  >
    <Text
      maxFontSizeMultiplier={growth.large}
      style={[layoutStyles.regularTxtSmall, layoutStyles.textDecorationUnderline, styles.text]}
    >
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
    maxWidth: '94%',
    paddingVertical: 6,
    marginBottom: 14,
  },
  text: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
});
