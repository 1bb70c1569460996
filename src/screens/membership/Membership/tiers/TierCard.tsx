/*
 * Draws one tier: its name, a button to track progress, what it asks and gives, and a button to
 * activate it. Which buttons and benefits appear is decided by the functions in `rules`; the card
 * holds no state and passes presses up through its callbacks.
 */
import { StyleSheet, View } from 'react-native';

import type { SellerDetails, SubscriptionPackage } from '@/core/records';
import { buttonStyles, colors, layoutStyles } from '@/core/theme';
import { SubscriptionRole } from '@/domain/tiers';
import { BusyButton, CentredText } from '@/widgets';

import { Points } from './Points';
import { benefitsFor, mayActivate, mayTrack } from './rules';
import type { MembershipTier } from './table';

interface Props {
  offered: SubscriptionPackage;
  tier: MembershipTier;
  /**
   * Undefined is allowed: the rules then treat the seller as one without a tier, so Green can be
   * activated and Silver and Gold tracked.
   */
  seller: SellerDetails | undefined;
  onTrack: () => void;
  onActivate: () => void;
  /**
   * Shared by all cards, but given only to the "Activate" button.
   */
  busy: boolean;
}

export function TierCard({ offered, tier, seller, onTrack, onActivate, busy }: Props) {
  const { package_name: name, subscription_role_id: role } = offered;
  // Completes the heading of the requirements, as in "To reach and retain Silver, artists must:".
  const aim = role === SubscriptionRole.green ? 'qualify & stay on' : 'reach and retain';
  // Pay as you go gets a sentence in place of the lists, which are empty for it in the table.
  return (
    <View role="listitem" accessibilityLabel={name} style={styles.card}>
      <CentredText accessibilityRole="header" style={styles.title}>
        {name}
      </CentredText>
      {mayTrack(seller, offered) && (
        <BusyButton
          label={`Track ${name} Progress`}
          variant="btnSecondary"
          onPress={onTrack}
          textStyle={buttonStyles.btntxtSmall}
        />
      )}
      {role === SubscriptionRole.payAsYouGo ? (
        <CentredText style={layoutStyles.regularTxtSmall}>
          Under this model, you can purchase leads upfront.
        </CentredText>
      ) : (
        <>
          <Points title={`To ${aim} ${name}, artists must:`} points={tier.requirements} />
          <Points title="You’ll get to:" points={benefitsFor(seller, tier.benefits)} />
        </>
      )}
      {mayActivate(seller, offered) && (
        <BusyButton label="Activate" variant="btn" busy={busy} onPress={onActivate} style={styles.activate} />
      )}
    </View>
  );
}

/**
 * `marginTop` has to follow the spread, or the theme's value could win.
 */
const styles = StyleSheet.create({
  card: {
    padding: 20,
    marginBottom: 20,
    borderWidth: 1,
    borderColor: colors.stormColor,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  title: { ...layoutStyles.pageTitleTextTernary, marginTop: 0 },
  activate: { marginTop: 20 },
});
