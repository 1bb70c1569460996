import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { COMMON_FAILURE } from '@/core/api';
import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import { buttonStyles } from '@/core/theme';
import { BusyButton, Held } from '@/widgets';
import { DateField } from '@/widgets/form';

import { anyDate, endOfToday, wrongDates, type Dates } from './rules';

interface Props {
  /** Those of the payments that are shown. */
  shown: Dates;
  show: (dates: Dates) => Promise<'there' | 'empty' | 'failed' | undefined>;
  close: () => void;
}

/** Narrows the earnings to the time between two days. */
export function DateFilter({ shown, show, close }: Props) {
  const [dates, setDates] = useState(shown);
  const [apply, isApplying] = useSend('earnings between dates');
  const [reset, isResetting] = useSend('all earnings');

  async function load(wanted: Dates) {
    const found = await show(wanted);
    if (found === 'failed') ShowMessage.message(COMMON_FAILURE);
    return found === 'there';
  }

  function applyFilters() {
    const wrong = wrongDates(dates);
    if (wrong) return ShowMessage.message(wrong);
    void apply(async () => {
      if (await load(dates)) close();
    });
  }

  const resetFilters = () =>
    reset(async () => {
      if (await load(anyDate)) setDates(anyDate);
    });

  const field = { max: endOfToday(), placeholder: 'dd/mm/yyyy' };
  return (
    <View style={styles.body}>
      <Held when={isApplying || isResetting}>
        <View style={[styles.row, styles.dates]}>
          <View style={styles.date}>
            <DateField
              {...field}
              label="Start Date"
              value={dates.start}
              onChange={(start) => setDates({ ...dates, start })}
            />
          </View>
          <View style={styles.date}>
            <DateField
              {...field}
              label="End Date"
              value={dates.end}
              onChange={(end) => setDates({ ...dates, end })}
            />
          </View>
        </View>
      </Held>
      <View style={[styles.row, styles.buttons]}>
        <BusyButton
          label="Reset"
          variant="btnSecondary"
          busy={isResetting}
          onPress={() => void resetFilters()}
          style={[buttonStyles.btnNoMargin, styles.half]}
        />
        <BusyButton
          label="Apply"
          busy={isApplying}
          onPress={applyFilters}
          style={[buttonStyles.btnNoMargin, styles.half]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The fields' labels keep a distance of their own.
  body: { marginTop: -15, paddingHorizontal: '5%', paddingBottom: 20 },
  row: { flexDirection: 'row', gap: 12 },
  // On narrow phones one below the other.
  dates: { flexWrap: 'wrap', rowGap: 0 },
  date: { flex: 1, minWidth: 165 },
  half: { flex: 1, width: 'auto' },
  buttons: { marginTop: 24 },
});
