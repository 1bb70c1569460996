import type { StyleProp, ViewStyle } from 'react-native';

import { currencyCountryData } from '@/core/helpers';

import { Picker } from './Picker';

interface Props {
  value: string;
  onChange: (currency: string) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const CurrencyPicker = ({ value, ...picker }: Props) => (
  <Picker
    title="Currency"
    options={currencyCountryData().map(({ currencyCode }) => currencyCode as string)}
    value={value}
    // Australian dollars aren't offered, but an amount may stand in them.
    placeholder={value}
    search="Search Your Currency Here.."
    {...picker}
  />
);
