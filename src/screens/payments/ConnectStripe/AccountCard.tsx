/*
 * Shows the seller's payout account as one card whose text and button follow the state. Whoever
 * has to begin or resume signing up sees the terms and a connect button, whoever has details
 * missing a warning and an update button, and whoever is through the way to the dashboard. A press
 * only reports back: the parent picks the request from the same state.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';

import { DashboardButton } from './DashboardButton';
import { cardStyles, PayCard } from './PayCard';
import type { StripeConnectState } from './rules';
import { StripeButton } from './StripeButton';
import { TermsLine } from './TermsLine';

interface Props {
  state: StripeConnectState;
  busy: boolean;
  onPress: () => void;
}

/**
 * With the empty state no branch matches, and the card holds just its picture.
 */
export const AccountCard = ({ state, busy, onPress }: Props) => (
  <PayCard>
    {(state === 'connect' || state === 'update-reauth') && (
      <>
        <Text style={cardStyles.stripeTitleTxt}>
          Connect your Stripe account and allow Quellary to transfer fund.
        </Text>
        <TermsLine />
        <StripeButton label="Connect to Quellary Pay* (Stripe)*" busy={busy} onPress={onPress} />
      </>
    )}
    {state === 'update-pending' && (
      <>
        <View style={styles.warning}>
          <Text style={styles.mark} aria-hidden>
            !
          </Text>
          <Text style={[cardStyles.stripeTitleTxt, layoutStyles.redTxt]}>Missing Required Information</Text>
        </View>
        <StripeButton label="Update Quellary Pay* (Stripe)*" busy={busy} onPress={onPress} />
      </>
    )}
    {state === 'update-complete' && (
      <>
        <Text style={cardStyles.stripeTitleTxt}>
          You can access your stripe dashboard by clicking on the button below.
        </Text>
        <DashboardButton busy={busy} onPress={onPress} />
      </>
    )}
  </PayCard>
);

/**
 * A radius of 11 is half of 22, which makes the mark a ring. Its zero margin has to follow the
 * spread, which brings 10.
 */
const styles = StyleSheet.create({
  warning: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  mark: {
    ...cardStyles.stripeTitleTxt,
    marginVertical: 0,
    width: 22,
    height: 22,
    lineHeight: 20,
    borderWidth: 1.5,
    borderRadius: 11,
    borderColor: colors.customRed,
    color: colors.customRed,
  },
});
