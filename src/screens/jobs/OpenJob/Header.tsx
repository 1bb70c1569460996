/*
 * Builds the bar above the jobs from what the seller may do and which list is shown. A seller who
 * may see jobs gets the list chooser in place of a plain heading, and one who is active as well
 * gets the buttons. Search acts on jobs, the map is switched by the parent, and More opens the
 * sheet with the id MORE_SHEET.
 */
import { StyleSheet, View } from 'react-native';

import { useSeller } from '@/core/store';
import { colors, headerStyles } from '@/core/theme';
import { SearchIcon, ThreeDotsIcon } from '@/icons';
import { IconButton } from '@/widgets';
import { showSheet } from '@/widgets/sheet';

import { isFiltered } from '../filter';

import { Heading } from './Heading';
import { JobsListType } from './JobsListType';
import { Mark } from './marks';
import { MORE_SHEET } from './MoreSheet';
import type { Jobs } from './useJobs';

interface Props {
  jobs: Jobs;
  showsMap: boolean;
  /**
   * Switches between map and list. The button's label and mark name what a press leads to, not
   * what is shown now.
   */
  onMap: () => void;
}

/** In vacation mode, or when the team has closed the jobs to a seller, nothing is left to press. */
export function Header({ jobs, showsMap, onMap }: Props) {
  const { listType } = jobs.query;
  // Only 1 lets the seller choose a list; a missing seller or flag leads to the plain heading.
  const seesJobs = useSeller((seller) => seller?.find_jobs_visible === 1);
  // Made a boolean because it stands before && in the JSX: a bare 0 would be drawn as text, which
  // React Native refuses outside a Text.
  const isActive = useSeller((seller) => Boolean(seller?.is_profile_active));
  return (
    <View style={headerStyles.headerWrapper}>
      {seesJobs ? (
        <JobsListType shown={listType} savedCount={jobs.savedCount} onChoose={jobs.choose} />
      ) : (
        <Heading />
      )}
      {seesJobs && isActive && (
        <>
          {isFiltered(listType) && (
            <IconButton label="Search" onPress={jobs.openSearch} style={styles.button}>
              <SearchIcon width={22} height={22} filledColor={colors.secondaryBlack} />
            </IconButton>
          )}
          <IconButton label={showsMap ? 'Show list' : 'Show map'} onPress={onMap} style={styles.button}>
            <Mark kind={showsMap ? 'list' : 'map'} />
          </IconButton>
          <IconButton label="More" onPress={() => showSheet(MORE_SHEET)} style={styles.button}>
            <ThreeDotsIcon width={20} height={20} filledColor={colors.secondaryBlack} />
          </IconButton>
        </>
      )}
    </View>
  );
}

// Narrow, so that the longest name of a list has room beside three of them.
const styles = StyleSheet.create({ button: { ...headerStyles.headerBtn, width: 38 } });
