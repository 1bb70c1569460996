/*
 * Invites a seller who has an account to replace it for faster payouts, under a "recommended"
 * ribbon.
 */
import { StyleSheet, Text, View } from 'react-native';

import { buttonStyles, colors, fonts } from '@/core/theme';

import { cardStyles, PayCard } from './PayCard';
import { StripeButton } from './StripeButton';

interface Props {
  busy: boolean;
  onPress: () => void;
}

/**
 * The asterisks split the label into "Opt For Faster Payout", " (Stripe)" and an empty rest; the
 * second part is the bold one.
 */
export const ReconnectCard = ({ busy, onPress }: Props) => (
  <PayCard>
    <View style={styles.recommendedBadge}>
      <Text style={styles.recommendedBadgeTxt}>recommended</Text>
    </View>
    <Text style={cardStyles.stripeTitleTxt}>
      To facilitate quicker fund transfers to your bank account, we kindly ask you to reconnect your Stripe
      account with us. By doing so, the payout days will be faster, i.e. 3 to 5 working days.
    </Text>
    <StripeButton label="Opt For Faster Payout* (Stripe)*" busy={busy} onPress={onPress} />
  </PayCard>
);

/**
 * The ribbon turns about its own middle, which lies 48 from the card's left edge (-42 + 180 / 2).
 * Change left and width together, or the word slides out of the corner.
 */
const styles = StyleSheet.create({
  // A ribbon over the card's top left corner, which cuts its ends off.
  recommendedBadge: {
    position: 'absolute',
    top: 32,
    left: -42,
    width: 180,
    paddingVertical: 4,
    backgroundColor: colors.lemonColor,
    transform: [{ rotate: '-45deg' }],
  },
  recommendedBadgeTxt: {
    ...buttonStyles.btntxtExtraSmall,
    fontSize: fonts.paraSizeSix,
    lineHeight: fonts.lineHeightParaSizeSix,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
