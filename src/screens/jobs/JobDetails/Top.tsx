import { StyleSheet, Text, View } from 'react-native';

import { buttonStyles, colors, layoutStyles } from '@/core/theme';
import { masked } from '@/domain/orderFacts';
import { plainText } from '@/domain/project';
import { RemoteWorkIcon, SuperArtistBadges } from '@/icons';
import { Tooltip } from '@/widgets';
import { CommissionChip } from '@/widgets/project';

import { ReferEarnJob } from '../refer';

import { useOpenJob } from './openJob';
import { PauseNotice } from './PauseNotice';
import { SaveMark } from './SaveMark';
import { StatusBlock } from './StatusBlock';

/** How the job stands, and what it is about. */
export function Top() {
  const { job, facts, listType } = useOpenJob();
  const about = plainText(job.job_description);
  const hasChips = facts.isInterstate || facts.commission !== null;

  return (
    <View style={styles.top}>
      <View style={styles.row}>
        <StatusBlock />
        {facts.isInternational && (
          <Tooltip text="International Job">
            <RemoteWorkIcon width={20} height={20} filledColor={colors.grayColorOne} />
          </Tooltip>
        )}
        {listType === 'refer' && <ReferEarnJob jobDetails={job} btnType="small" source="job details top" />}
        {listType !== 'refer' && listType !== 'archived' && <SaveMark />}
      </View>
      {hasChips && (
        <View style={styles.chips}>
          {facts.isInterstate && (
            <View style={[buttonStyles.labelBtnPrimary, styles.chip]}>
              <Text style={buttonStyles.btntxtExtraSmall}>Interstate Job</Text>
            </View>
          )}
          <CommissionChip percent={facts.commission} />
        </View>
      )}
      <Text style={layoutStyles.regularTxtSmall}>{`Job Id :  #${job.id}`}</Text>
      <PauseNotice />
      {job.for_super_artist === 1 && (
        <View style={styles.priority}>
          <View style={styles.badge}>
            <SuperArtistBadges width={12} height={12} filledColor={colors.black} />
          </View>
          <Text style={layoutStyles.regularTxtSmall}>Priority Access - Top Artist</Text>
        </View>
      )}
      <Text selectable={!facts.isMasked} style={[layoutStyles.regularTxtSmall, styles.about]}>
        {facts.isMasked ? masked(about) : about}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: { backgroundColor: colors.mintColor, paddingVertical: 1 },
  priority: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: { padding: 4, borderRadius: 4, backgroundColor: colors.secondary },
  about: { marginTop: 4 },
});
