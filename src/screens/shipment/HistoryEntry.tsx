/*
 * Draws one scan of the parcel's history, with a mark on the left and the time, description and
 * place on the right. The date is left out, because RenderHistory groups the scans by day under a
 * heading.
 */
import { StyleSheet, Text, View } from 'react-native';

import { formatDate } from '@/core/dates';
import type { ScanEvent } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';
import { ArrowRightCircleOutline } from '@/icons';

import { scanPlace } from './rules';

export function HistoryEntry({ event, isNewest }: { event: ScanEvent; isNewest: boolean }) {
  // An empty text means that no place is known, and its line is then left out.
  const place = scanPlace(event);
  return (
    <View style={styles.entry}>
      <View style={styles.mark}>
        {isNewest ? (
          <View style={styles.newest}>
            <ArrowRightCircleOutline width={14} height={14} filledColor={colors.secondaryBlack} />
          </View>
        ) : (
          <View style={styles.dot} />
        )}
      </View>
      <View style={styles.text}>
        <Text style={layoutStyles.regularTxtExtraSmall}>{formatDate(event.date, 'hh:mm A')}</Text>
        <Text style={[layoutStyles.regularTxtExtraSmall, layoutStyles.semiBoldTxt]}>
          {event.eventDescription}
        </Text>
        {place !== '' && <Text style={layoutStyles.regularTxtExtraSmall}>{place}</Text>}
      </View>
    </View>
  );
}

/**
 * Both marks have their centre at the same height: the icon at 14 / 2 = 7 below the padding, the
 * dot at 4 + 6 / 2 = 7.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row' },
  mark: { width: 20, alignItems: 'center', paddingTop: 3 },
  newest: { borderRadius: 7, backgroundColor: colors.white },
  dot: { width: 6, height: 6, marginTop: 4, borderRadius: 3, backgroundColor: '#8e8e8e' },
  text: { flex: 1 },
});
