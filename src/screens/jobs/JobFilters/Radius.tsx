/*
 * Sets how far away jobs may be, and in which unit. Both controls show the filter data they are
 * given; a change goes through setUnit or setRadius, and the result is passed up as partial
 * changes.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { JobFilterData } from '@/core/records';
import { layoutStyles } from '@/core/theme';
import { Slider, Toggle } from '@/widgets/form';

import { FARTHEST, setRadius, setUnit } from '../filter';

import { Ends } from './Ends';

interface Props {
  data: JobFilterData;
  onChange: (changes: Partial<JobFilterData>) => void;
}

export function Radius({ data, onChange }: Props) {
  // Any unit other than 'kilometers' is shown as miles: a radius of 25 reads 25KM or 25MI.
  const inKilometres = data.distance_in === 'kilometers';
  // The end of the slider depends on the unit, so the toggle changes the range as well as the
  // label.
  const farthest = FARTHEST[data.distance_in];
  return (
    <View style={styles.pane}>
      <View style={styles.unit}>
        <Text style={layoutStyles.regularTxtSmall}>MI</Text>
        <Toggle
          label="Kilometers"
          value={inKilometres}
          onChange={(isOn) => onChange(setUnit(data, isOn ? 'kilometers' : 'miles'))}
        />
        <Text style={layoutStyles.regularTxtSmall}>KM</Text>
      </View>
      <Slider
        value={data.radius}
        onChange={(radius) => onChange(setRadius(data, radius))}
        max={farthest}
        format={(radius) => `${radius}${inKilometres ? 'KM' : 'MI'}`}
      />
      <Ends texts={[0, farthest]} />
    </View>
  );
}

const styles = StyleSheet.create({
  pane: { padding: 16 },
  unit: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
});
