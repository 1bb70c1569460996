import { StyleSheet, Text } from 'react-native';

import { openHelpArticle } from '@/core/helpers';
import { layoutStyles } from '@/core/theme';

import type { Price } from '../rules/price';

import { cutLabel } from './cutLabel';
import { Section } from './Section';
import { Sum } from './Sums';

const PAYMENT_STRUCTURE = 9739146;

const explain = () => openHelpArticle(PAYMENT_STRUCTURE, 'New Payment Structure at Quellary');

/** What becomes of the client's money. */
export const PaymentBreakup = (price: Price) => (
  <Section title="Payment Breakup">
    <Sum label="Total Commission Amount" amount={price.total} />
    <Sum
      label={
        <Text
          accessibilityRole="link"
          onPress={explain}
          style={[layoutStyles.regularTxtSmall, layoutStyles.textDecorationUnderline, styles.label]}
        >
          {cutLabel('Less QLY Cut', price)}
        </Text>
      }
      amount={price.commission}
    />
    <Sum label="Payable to You" amount={price.payable} />
  </Section>
);

const styles = StyleSheet.create({ label: { flex: 1 } });
