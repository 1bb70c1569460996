/*
 * Explains what badges are for and lists them with the seller's status for each. `Badges` waits
 * for the seller's record and shows the state of the request until then, while `BadgeList` is
 * mounted only with a record in hand. Statuses are worked out on every render, so a newer record
 * changes them in place.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { useRecords } from '@/core/hooks';
import type { SellerDetails } from '@/core/records';
import { useSeller } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { NotThere, ScrollPage } from '@/widgets';

import { BadgeItem } from './BadgeItem';
import { badgesFor, mayBeNewMember, statusOf } from './badges';

/** What badges are for, and which of them the seller has. */
export function Badges() {
  const load = useRecords('seller');
  const seller = useSeller();
  useEffect(() => MixPanelTrack.badges(), []);
  // A record that is already there is shown even while a request is running or after it has
  // failed.
  return seller ? <BadgeList seller={seller} /> : <NotThere {...load} />;
}

/**
 * A component of its own because the first value of its state needs a seller. State kept in
 * `Badges` would be set on the first render, possibly before the record is there, and would not be
 * worked out again.
 */
function BadgeList({ seller }: { seller: SellerDetails }) {
  // No row leaves the list while it is read.
  const [listsNewMember] = useState(() => mayBeNewMember(seller));
  return (
    <ScrollPage showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <Text accessibilityRole="header" style={styles.heading}>
        About Badges
      </Text>
      <Text style={layoutStyles.regularTxtSmall}>
        Your badges are based on your performance. Badges will help you get more traffic and orders. More
        badges will be added in the coming months.
      </Text>
      <Text accessibilityRole="header" style={[styles.heading, styles.second]}>
        Badges you have earned and on the way
      </Text>
      <View role="list">
        {badgesFor(seller, listsNewMember).map(({ flag, ...badge }) => (
          <BadgeItem key={flag} status={statusOf(seller, flag)} {...badge} />
        ))}
      </View>
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20 },
  heading: { ...layoutStyles.connectStripeTxt, marginBottom: 8 },
  second: { marginTop: 28, marginBottom: 16 },
});
