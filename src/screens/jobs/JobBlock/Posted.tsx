import { StyleSheet, Text, View } from 'react-native';

import type { Job } from '@/core/records';
import { colors, growth } from '@/core/theme';
import { RemoteWorkIcon, SuperArtistBadges } from '@/icons';
import { Tooltip } from '@/widgets';

import { postedText } from '../rules';
import { cardStyles } from '../styles';

interface Props {
  job: Job;
  isInternational: boolean;
}

export const Posted = ({ job, isInternational }: Props) => (
  <View style={cardStyles.foot}>
    <Text maxFontSizeMultiplier={growth.large} style={[cardStyles.footText, cardStyles.rest]}>
      {postedText(job)}
    </Text>
    {isInternational && (
      <Tooltip text="International Job">
        <RemoteWorkIcon width={12} height={12} filledColor={colors.grayColorOne} />
      </Tooltip>
    )}
    {job.for_super_artist === 1 && (
      <Tooltip text="Priority Access - Top Artist" style={styles.badge}>
        <SuperArtistBadges width={12} height={12} filledColor={colors.black} />
      </Tooltip>
    )}
    <Text maxFontSizeMultiplier={growth.large} style={cardStyles.footText}>{`Job Id:  #${job.id}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  badge: { padding: 2, borderRadius: 3, backgroundColor: colors.secondary },
});
