import { StyleSheet, Text } from 'react-native';

import type { OrderFlags } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';

import { flagColour } from './FlagMark';
import { flagDate } from './trackFlag';

interface LineProps {
  label: string;
  color: string;
  date: OrderFlags['open_flag_date'];
}

function Line({ label, color, date }: LineProps) {
  const day = flagDate(date);
  if (!day) return null;
  return (
    <Text style={[layoutStyles.regularTxtExtraSmall, styles.line]}>
      <Text style={{ color }}>{label}</Text>: {day}
    </Text>
  );
}

/** Takes the type apart from the record: the opener may know it better. */
export function FlagDates({ data, flagType }: { data: OrderFlags; flagType: OrderFlags['flag_type'] }) {
  const closed = data.open_flag === 0;
  return (
    <>
      <Line
        label="Flag Open"
        color={closed ? colors.black : flagColour(flagType)}
        date={data.open_flag_date}
      />
      {closed && <Line label="Flag Closed" color={colors.green} date={data.close_flag_date} />}
    </>
  );
}

const styles = StyleSheet.create({ line: { textAlign: 'right' } });
