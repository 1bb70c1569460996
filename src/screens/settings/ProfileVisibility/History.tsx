import { StyleSheet, Text, View } from 'react-native';

import { formatDate } from '@/core/dates';
import { capitalised } from '@/core/helpers';
import { colors, layoutStyles } from '@/core/theme';
import { ClockIcon } from '@/icons';
import { Eye } from '@/widgets';

export interface Change {
  action?: string | null;
  created_date?: string | null;
}

/** When the profile could be seen, and when it couldn't. */
export const History = ({ changes }: { changes: Change[] }) => (
  <View style={styles.history}>
    {changes
      .filter(({ action, created_date }) => action && created_date)
      .map(({ action, created_date }, place, { length }) => (
        <View key={place} style={styles.row}>
          <View style={styles.left}>
            <View style={styles.badge}>
              <Eye crossed={action !== 'profile visible'} size={18} color={colors.black} />
            </View>
            {place < length - 1 && <View style={styles.line} />}
          </View>
          <View style={styles.texts}>
            <Text style={layoutStyles.primaryBoldText}>{capitalised(action!)}</Text>
            <View style={styles.time}>
              <ClockIcon width={14} height={14} filledColor={colors.fontColorOne} />
              <Text style={layoutStyles.regularTxtExtraSmall}>
                {formatDate(created_date, 'DD-MMM-YYYY hh:mm A')}
              </Text>
            </View>
          </View>
        </View>
      ))}
  </View>
);

const styles = StyleSheet.create({
  history: { marginTop: 15 },
  row: { flexDirection: 'row', gap: 12 },
  left: { alignItems: 'center' },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: colors.bgPrimary,
  },
  line: { flex: 1, width: 1, minHeight: 15, backgroundColor: colors.bgSecondary },
  texts: { flex: 1, paddingTop: 3, paddingBottom: 15 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
