import { StyleSheet, Text } from 'react-native';

import { layoutStyles } from '@/core/theme';
import type { Price } from '@/screens/documents';
import { explainPaymentStructure } from '@/screens/payments';

import { cutLabel } from './cutLabel';

/** Tells what the marketplace keeps, and opens why. */
export const CutLink = (price: Price) => (
  <Text
    accessibilityRole="link"
    onPress={() => explainPaymentStructure()}
    style={[layoutStyles.regularTxtSmall, layoutStyles.textDecorationUnderline, styles.label]}
  >
    {cutLabel('Less QLY Cut', price)}
  </Text>
);

const styles = StyleSheet.create({ label: { flex: 1 } });
