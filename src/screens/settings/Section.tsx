import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { growth } from '@/core/theme';
import { text } from '@/core/theme/text';

/** A heading on a page of settings, and what belongs to it. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" maxFontSizeMultiplier={growth.large} style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { marginTop: 25 },
  title: text('headingBold', 'headingThree', 'primary'),
});
