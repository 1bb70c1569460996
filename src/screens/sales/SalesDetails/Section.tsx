import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts } from '@/core/theme';

interface Props {
  title: string;
  /** Stands beside the title. */
  action?: ReactNode;
  children: ReactNode;
}

export const Section = ({ title, action, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {action}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 6, paddingTop: 20, borderTopWidth: 1, borderTopColor: colors.borderDivisionColor },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginBottom: 4,
  },
  title: {
    flexShrink: 1,
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeOne,
    lineHeight: fonts.lineHeightParaSizeOne,
    color: colors.black,
  },
});
