import { StyleSheet, Text, View } from 'react-native';

import { dayjs } from '@/core/dates';
import { layoutStyles } from '@/core/theme';
import { ClockIcon } from '@/icons';

import { isLate } from '../rules';
import { useClock } from '../useClock';

/** Reminds the seller of the hour in the evening and at night. */
export function LateHint({ firstName }: { firstName: string }) {
  const now = dayjs(useClock(10_000));
  if (!isLate(now.hour())) return null;
  return (
    <View style={styles.row}>
      <ClockIcon width={16} height={16} filledColor="#696969" />
      <Text style={layoutStyles.regularTxtSmall}>
        It is {now.format('hh:mm A')} for {firstName}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginVertical: 5 },
});
