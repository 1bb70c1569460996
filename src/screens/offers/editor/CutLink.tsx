import { StyleSheet, Text } from 'react-native';

import { openHelpArticle } from '@/core/helpers';
import { layoutStyles } from '@/core/theme';
import type { Price } from '@/screens/documents';

import { cutLabel } from './cutLabel';

const PAYMENT_STRUCTURE = 9739146;

const explain = () => openHelpArticle(PAYMENT_STRUCTURE, 'New Payment Structure at Quellary');

/** Tells what the marketplace keeps, and opens why. */
export const CutLink = (price: Price) => (
  <Text
    accessibilityRole="link"
    onPress={explain}
    style={[layoutStyles.regularTxtSmall, layoutStyles.textDecorationUnderline, styles.label]}
  >
    {cutLabel('Less QLY Cut', price)}
  </Text>
);

const styles = StyleSheet.create({ label: { flex: 1 } });
