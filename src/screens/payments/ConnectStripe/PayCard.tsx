/*
 * Gives the payout cards a common frame and the text style that their contents share.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { layoutStyles } from '@/core/theme';

/**
 * The bundler finds pictures by reading the code, so the path has to stay a literal string.
 */
const picture = require('@/assets/images/qlyPayCard.png');

/** The raised card of the account details, with the picture of a payout card on top. */
export const PayCard = ({ children }: { children: ReactNode }) => (
  <View style={cardStyles.accountDetailFormBody}>
    <Image source={picture} resizeMode="contain" style={cardStyles.picture} aria-hidden />
    {children}
  </View>
);

/**
 * Shared styles are spread first so that the values after them win; a spread moved to the end
 * could undo the spacing set here.
 */
export const cardStyles = StyleSheet.create({
  accountDetailFormBody: {
    ...layoutStyles.boxShadowCustom,
    alignItems: 'center',
    paddingVertical: 24,
    paddingHorizontal: 20,
    marginVertical: 10,
  },
  picture: { width: 198, height: 120 },
  stripeTitleTxt: {
    ...layoutStyles.regularTxtSmall,
    textAlign: 'center',
    marginVertical: 10,
  },
});
