import { StyleSheet, Text } from 'react-native';

import { colors, fonts } from '@/core/theme';

/** Above a part of what is known about a project. */
export const Heading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" style={styles.heading}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  heading: {
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeTwo,
    lineHeight: fonts.lineHeightParaSizeTwo,
    color: colors.fontColorTwo,
    marginBottom: 4,
  },
});
