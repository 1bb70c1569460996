import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, growth, layoutStyles } from '@/core/theme';

export const Card = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text
      accessibilityRole="header"
      maxFontSizeMultiplier={growth.large}
      style={layoutStyles.pageTitleTextTernary}
    >
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginTop: 20,
    paddingTop: 10,
    paddingHorizontal: 16,
    paddingBottom: 20,
    borderWidth: 1,
    borderColor: colors.borderDivisionColor,
    borderRadius: 10,
  },
});
