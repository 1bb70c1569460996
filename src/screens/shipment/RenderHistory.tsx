/*
 * Lists the scans in a scrolling sheet, grouped by day, with alternating backgrounds to tell the
 * days apart.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { ScanEvent } from '@/core/records';
import { layoutStyles } from '@/core/theme';
import { SheetScroll } from '@/widgets/sheet';

import { HistoryEntry } from './HistoryEntry';
import { groupByDayFormatted } from './rules';

export function RenderHistory({ scans }: { scans: ScanEvent[] }) {
  // The newest scan is found by identity with scans[0], so the list has to come newest first and
  // the grouping has to pass on the same objects. Copies would leave every entry with a plain dot.
  const days = groupByDayFormatted(scans);
  return (
    <SheetScroll style={styles.scroll}>
      {days.map(({ name, events }, index) => (
        <View key={name} style={[styles.day, index % 2 === 1 && styles.odd]}>
          <Text accessibilityRole="header" style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>
            {name}
          </Text>
          <View style={styles.entries}>
            {events.map((event, place) => (
              <HistoryEntry key={place} event={event} isNewest={event === scans[0]} />
            ))}
          </View>
        </View>
      ))}
    </SheetScroll>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  day: { padding: 12, backgroundColor: '#f7f7f7' },
  odd: { backgroundColor: '#fffbfb' },
  entries: { gap: 6, marginTop: 6 },
});
