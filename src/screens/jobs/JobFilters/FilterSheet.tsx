import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { MixPanelTrack } from '@/core/analytics';
import { useSend } from '@/core/hooks';
import { useIsOpen } from '@/core/navigation';
import { getSeller } from '@/core/store';
import { colors, modalStyles } from '@/core/theme';
import { FadeIn, FootButtons, Held } from '@/widgets';
import { Overlay } from '@/widgets/overlay';

import { filterKeys, type FilterKey } from '../filter';
import type { Jobs } from '../OpenJob/useJobs';

import { FilterItem } from './FilterItem';
import { FilterTab } from './FilterTab';
import type { Categories } from './OwnCategories';
import { SheetHead } from './SheetHead';

interface Props {
  jobs: Jobs;
  categories: Categories;
  pane: FilterKey;
  onPane: (pane: FilterKey) => void;
  onClose: () => void;
}

export const FilterSheet = ({ visible, ...sheet }: Props & { visible: boolean }) => (
  <Overlay visible={visible} onClose={sheet.onClose}>
    <OpenSheet {...sheet} />
  </Overlay>
);

/** Changes a copy of the filter, until the seller applies it. */
function OpenSheet({ jobs, categories, pane, onPane, onClose }: Props) {
  const { listType, filter: used } = jobs.query;
  const [edited, setEdited] = useState({ from: used, filter: used });
  // Once the list uses another one, that is what is changed.
  const filter = edited.from === used ? edited.filter : used;
  const isOpen = useIsOpen();
  const [apply, isApplying] = useSend('filter of jobs');
  const [clear, isClearing] = useSend('cleared filter of jobs', { record: 'filter of jobs' });

  useEffect(() => {
    MixPanelTrack.jobsAdvanceFilter(getSeller()?.seller_id, 'View Filters');
  }, []);

  async function applyFilters() {
    await jobs.applyFilter(filter);
    // The sheet may have been closed meanwhile, and opened anew.
    if (!isOpen()) return;
    onPane(filterKeys(listType)[0]);
    // Whether the list came or not, it says so itself.
    onClose();
  }

  async function resetFilters() {
    const isThere = await jobs.clearFilters();
    if (!isOpen()) return;
    if (!isThere) return onClose();
    // Also what was changed here and not applied, when the list had nothing to clear.
    setEdited({ from: used, filter: used });
  }

  return (
    <FadeIn role="dialog" aria-modal accessibilityLabel="Filters" style={modalStyles.fullViewModal}>
      <SafeAreaView edges={['top', 'left', 'right']} style={styles.fill}>
        <SheetHead busy={isClearing} onClear={() => void clear(resetFilters)} />
        <View style={styles.body}>
          <ScrollView accessibilityRole="tablist" style={styles.tabs}>
            {filterKeys(listType).map((key) => (
              <FilterTab key={key} of={key} isShown={key === pane} onPress={() => onPane(key)} />
            ))}
          </ScrollView>
          <ScrollView key={pane} style={styles.pane} contentContainerStyle={styles.content}>
            <Held when={isApplying || isClearing}>
              <FilterItem
                pane={pane}
                filter={filter}
                onChange={(next) => setEdited({ from: used, filter: next })}
                categories={categories}
              />
            </Held>
          </ScrollView>
        </View>
        <FootButtons
          other={{ label: 'Close', onPress: onClose }}
          main={{ label: 'Apply', onPress: () => void apply(applyFilters), busy: isApplying }}
        />
      </SafeAreaView>
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { flex: 1, flexDirection: 'row' },
  tabs: { flexGrow: 0, flexBasis: '35%', backgroundColor: colors.bgQuinary },
  pane: { flexGrow: 0, flexBasis: '65%' },
  content: { paddingBottom: 20 },
});
