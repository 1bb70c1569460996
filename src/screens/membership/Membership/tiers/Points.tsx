/*
 * Shows a semi-bold title with a marked list below it, and names the list by that title for screen
 * readers. The text of a point is its React key, so a list must not repeat one.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { ListStyleSvg } from '@/icons';

/** A list under its line. */
export const Points = ({ title, points }: { title: string; points: string[] }) => (
  <View role="list" aria-label={title} style={styles.list}>
    <Text style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>{title}</Text>
    {points.map((point) => (
      <View key={point} role="listitem" style={styles.point}>
        <View style={styles.mark}>
          <ListStyleSvg width={14} height={14} filledColor={colors.black} />
        </View>
        <Text style={[layoutStyles.regularTxtSmall, styles.text]}>{point}</Text>
      </View>
    ))}
  </View>
);

/**
 * `flex: 1` keeps long text in the width beside the mark, so it wraps there.
 */
const styles = StyleSheet.create({
  list: { gap: 8, marginTop: 14 },
  point: { flexDirection: 'row', gap: 8 },
  // In the middle of the first line.
  mark: { marginTop: 3 },
  text: { flex: 1 },
});
