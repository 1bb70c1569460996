import { StyleSheet, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { open } from '@/core/navigation';
import { getSeller, useSeller } from '@/core/store';

import { tierName } from '../rules';
import type { DashboardData } from '../useDashboard';

import { Pill } from './Pill';
import { ProjectedMembership } from './ProjectedMembership';

function navigateToMembership() {
  const { seller_id, subscription_role, subscribed } = getSeller() ?? {};
  MixPanelTrack.trackReviewMembership(seller_id, subscription_role, subscribed, '/dashboard', 'topbar');
  open('Membership');
}

/** The tier of a seller who has one, and the one to come. */
export function Membership({ levels }: Pick<DashboardData, 'levels'>) {
  const tier = useSeller(tierName);
  if (tier === undefined) return null;
  return (
    <View style={styles.row}>
      <Pill label="Current Membership" tier={tier} onPress={navigateToMembership} />
      <ProjectedMembership levels={levels} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
