import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { getSeller } from '@/core/store';
import { Banner } from '@/widgets';

import { ConnectStripe } from '../ConnectStripe';

/** Stands on a screen while `useRestrictedAccount` says so. */
export function RestrictedStripe({ source }: { source: 'accounts' | 'dashboard' }) {
  const shown = useEffectEvent(() => MixPanelTrack.restrictedStripe(getSeller(), source));
  useEffect(() => shown(), []);

  return (
    <Banner
      mark
      text="Your Stripe account needs some additional details. Please complete the required information to prevent any payment disruptions."
    >
      <View style={styles.button}>
        <ConnectStripe source="restricted_modal" />
      </View>
    </Banner>
  );
}

// The payout button keeps a distance of its own, which the notice has already.
const styles = StyleSheet.create({ button: { alignItems: 'flex-start', marginVertical: -10 } });
