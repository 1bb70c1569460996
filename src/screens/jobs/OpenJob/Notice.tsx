/*
 * Draws a single string as a centred, rounded box, 90% as wide as its parent.
 */
import { StyleSheet, Text } from 'react-native';

import { colors, fonts } from '@/core/theme';

/** Says above or below the jobs why the seller isn't live. */
export const Notice = ({ children }: { children: string }) => <Text style={styles.notice}>{children}</Text>;

/**
 * On iOS a Text cuts its background to the rounded corners only when overflow is hidden.
 */
const styles = StyleSheet.create({
  notice: {
    alignSelf: 'center',
    width: '90%',
    marginVertical: 16,
    padding: 14,
    borderRadius: 10,
    overflow: 'hidden',
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeThree,
    lineHeight: fonts.lineHeightParaSizeThree,
    color: colors.black,
    backgroundColor: colors.peachColor,
  },
});
