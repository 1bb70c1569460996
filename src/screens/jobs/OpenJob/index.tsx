import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useLoad, useRecords } from '@/core/hooks';
import { getSeller, useSeller } from '@/core/store';
import { colors } from '@/core/theme';
import { storage } from '@/device/storage';
import { NotThere } from '@/widgets';

import { firstFilter } from '../filter';

import { LiveJobs } from './LiveJobs';

/** The Open Jobs tab: what clients are looking for. */
export function OpenJob() {
  const records = useRecords('seller');
  const isLive = useSeller((seller) => seller?.is_visible === 1);
  const saved = useLoad(() => storage.get('jobsFilter'));
  return (
    <SafeAreaView edges={edges} style={styles.page}>
      {records.state !== 'there' || saved.data === undefined ? (
        <NotThere {...records} />
      ) : isLive ? (
        <LiveJobs first={firstFilter(getSeller(), saved.data)} />
      ) : null}
    </SafeAreaView>
  );
}

const edges = ['top', 'left', 'right'] as const;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
