import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts } from '@/core/theme';

/** What a message brings along, under a dark heading. */
export const Card = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.body}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginTop: 8,
    borderWidth: 1,
    borderColor: colors.bgPrimary,
    borderRadius: 8,
    overflow: 'hidden',
  },
  title: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    backgroundColor: colors.secondaryBlack,
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeFour,
    lineHeight: fonts.lineHeightParaSizeFour,
    color: colors.white,
  },
  body: { padding: 12 },
});
