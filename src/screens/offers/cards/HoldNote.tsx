import { StyleSheet, Text, View } from 'react-native';

import { openHelpArticle } from '@/core/helpers';
import { colors, layoutStyles } from '@/core/theme';

const PAYMENT_STRUCTURE = 9739146;

const learnMore = () => openHelpArticle(PAYMENT_STRUCTURE, 'New Payment Structure at Quellary');

export const HoldNote = () => (
  <View style={styles.box}>
    <Text style={[layoutStyles.regularTxtExtraSmall, layoutStyles.boldTxt]}>
      The payout is on hold and will be released upon the project’s completion.{' '}
      <Text accessibilityRole="link" onPress={learnMore} style={layoutStyles.textDecorationUnderline}>
        Learn More
      </Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: colors.black, borderRadius: 5, padding: 10, marginBottom: 12 },
});
