import { StyleSheet, Text, View } from 'react-native';

import { formatDate } from '@/core/dates';
import type { Job } from '@/core/records';
import { colors, growth } from '@/core/theme';
import { RemoteWorkIcon, SuperArtistBadges } from '@/icons';

import { cardStyles } from '../styles';

interface Props {
  job: Job;
  isInternational: boolean;
}

export const MapFoot = ({ job, isInternational }: Props) => (
  <View style={styles.foot}>
    <Text maxFontSizeMultiplier={growth.inPlace} style={cardStyles.footText}>
      {`Posted on : ${formatDate(job.created_at, 'DD-MM-YYYY')}${job.updated_at_by_user ? '(edited)' : ''}`}
    </Text>
    <View style={styles.marks}>
      {isInternational && <RemoteWorkIcon width={12} height={12} filledColor={colors.grayColorOne} />}
      {job.for_super_artist === 1 && (
        <View style={styles.badge}>
          <SuperArtistBadges width={12} height={12} filledColor={colors.black} />
        </View>
      )}
      <Text maxFontSizeMultiplier={growth.inPlace} style={cardStyles.footText}>{`Job Id: ${job.id}`}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
  marks: { flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: 'auto' },
  badge: { padding: 2, borderRadius: 3, backgroundColor: colors.secondary },
});
