import { StyleSheet } from 'react-native';

import { colors, layoutStyles, profileFormStyles } from '@/core/theme';

/** What the sections of the link page have in common. */
export const styles = StyleSheet.create({
  content: { ...profileFormStyles.editProfileMainContainer, paddingBottom: 40 },
  title: {
    ...profileFormStyles.makeupPriceTitleTwoTxt,
    color: colors.primary,
    marginTop: 30,
    marginBottom: 10,
  },
  card: { ...layoutStyles.boxShadowCustom, padding: 15 },
  /** The button with which a card ends. */
  last: { marginBottom: 0 },
  /** Half over the corner of a card. */
  close: { position: 'absolute', top: -12, right: -8, zIndex: 1 },
});
