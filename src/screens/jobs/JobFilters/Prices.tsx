/*
 * Lets the seller set a price range with a slider and writes both ends of it beneath. The parent
 * owns the value, and the limits come from PRICES.
 */
import { StyleSheet, View } from 'react-native';

import type { JobFilterData } from '@/core/records';
import { useSeller } from '@/core/store';
import { RangeSlider } from '@/widgets/form';

import { PRICES } from '../filter';

import { Ends } from './Ends';

interface Props {
  value: JobFilterData['price'];
  onChange: (value: JobFilterData['price']) => void;
}

export function Prices({ value, onChange }: Props) {
  const sign = useSeller((seller) => seller?.currency_sign) ?? '';
  // Serves the slider and the texts below alike: with $ as the sign, 50 reads "$ 50".
  const format = (price: number) => `${sign} ${price}`;
  const [min, max] = PRICES;
  return (
    <View style={styles.pane}>
      <RangeSlider
        value={value}
        onChange={onChange}
        min={min}
        max={max}
        format={format}
        showsValues={false}
      />
      <Ends texts={value.map(format)} />
    </View>
  );
}

const styles = StyleSheet.create({ pane: { padding: 16 } });
