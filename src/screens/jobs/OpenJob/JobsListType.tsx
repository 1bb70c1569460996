/*
 * Shows the name of the current list as a heading that opens a menu of all the lists. The labels
 * feed both: the heading looks up the shown type, and the menu goes through the keys. A choice
 * goes up to the parent, which then passes the new type back down as shown.
 */
import { StyleSheet, View } from 'react-native';

import type { JobListType } from '@/core/records';
import { colors, headerStyles } from '@/core/theme';
import { DownTriangleIcon } from '@/icons';
import { HeaderTitle, Pressable } from '@/widgets';
import { Menu, showSheet } from '@/widgets/sheet';

/**
 * The button opens the menu by this id, so both must use the same one.
 */
const SHEET = 'JobTypeSheet';

/**
 * The order of the keys is the order in the menu. A list type without a label here would not
 * compile.
 */
const labels = {
  all: 'Local Jobs',
  international: 'International Jobs',
  refer: 'Refer & Earn',
  favourite: 'Saved Jobs',
  archived: 'Archived Jobs',
} satisfies Record<JobListType, string>;

interface Props {
  shown: JobListType;
  /** How many jobs the seller has saved. */
  savedCount: number;
  /**
   * Not called for the list already shown: its entry has no handler, so a press there doesn't load
   * it again.
   */
  onChoose: (listType: JobListType) => void;
}

/** The heading names the list that is shown and leads to the others. */
export function JobsListType({ shown, savedCount, onChoose }: Props) {
  // The saved jobs carry their number in the menu: 3 gives "Saved Jobs (3)", while 0 leaves the
  // plain label.
  return (
    <>
      <View role="heading" style={styles.title}>
        <Pressable
          accessibilityRole="button"
          accessibilityHint="Chooses which jobs are shown"
          aria-haspopup="dialog"
          onPress={() => showSheet(SHEET)}
          style={[headerStyles.heading, styles.heading]}
        >
          {/* Three buttons stand beside it. */}
          <HeaderTitle accessibilityRole={undefined} beside={205} most={24} style={styles.text}>
            {labels[shown]}
          </HeaderTitle>
          <DownTriangleIcon width={18} height={9} filledColor={colors.secondaryBlack} />
        </Pressable>
      </View>
      <Menu
        id={SHEET}
        label="Jobs to show"
        entries={() =>
          (Object.keys(labels) as JobListType[]).map((listType) => ({
            label: labels[listType] + (listType === 'favourite' && savedCount ? ` (${savedCount})` : ''),
            current: listType === shown,
            onPress: listType === shown ? undefined : () => onChoose(listType),
          }))
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { flex: 1 },
  heading: { minHeight: 45, gap: 8 },
  text: { flexShrink: 1 },
});
