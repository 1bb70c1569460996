import { Image, StyleSheet, Text } from 'react-native';

import { config } from '@/core/config';
import { openIntercomArticle, openIntercomCollection, openOrTell } from '@/core/helpers';
import type { ServerText } from '@/core/records';
import { getState } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { TextLink } from '@/widgets';

const picture = require('@/assets/images/qly-pay-img.png');

/** Staging has no messenger that could show a page of the help centre. */
const openHelp = (page: string, openInMessenger: () => void) =>
  getState().testMode ? void openOrTell(`${config.helpCentreUrl}/quellary/en/${page}`) : openInMessenger();

export const openIntroduction = () =>
  openHelp('articles/6324006-introduction-to-quellary-pay', () => openIntercomArticle(6324006));

const openResourceCentre = () =>
  openHelp('collections/3529226-quellary-pay-beta', () => openIntercomCollection(['3529226']));

/** What the dialogs about payouts begin with. */
export const PayGreeting = ({ firstName }: { firstName: ServerText | undefined }) => (
  <>
    <Image source={picture} resizeMode="contain" style={styles.picture} aria-hidden />
    {firstName && <Text style={payStyles.text}>Hi {firstName},</Text>}
  </>
);

/** And what they end with. */
export const LearnMore = () => (
  <Text style={payStyles.text}>
    *Learn more about Quellary Pay via our
    <TextLink onPress={openResourceCentre} style={payStyles.link}>
      {' Resource Centre'}
    </TextLink>
  </Text>
);

const styles = StyleSheet.create({ picture: { alignSelf: 'center', width: 220, height: 130 } });

export const payStyles = StyleSheet.create({
  text: { ...layoutStyles.regularTxtSmall, textAlign: 'center', marginTop: 12 },
  link: { ...layoutStyles.semiBoldTxt, ...layoutStyles.primaryText },
});
