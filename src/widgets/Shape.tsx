import { View, type DimensionValue } from 'react-native';

import { colors } from '@/core/theme';

interface Props {
  width: DimensionValue;
  height: number;
  /** Round ends, unless told otherwise. */
  radius?: number;
}

/** Stands where a text, a button or a picture will be. */
export const Shape = ({ width, height, radius }: Props) => (
  <View style={{ width, height, borderRadius: radius ?? height / 2, backgroundColor: colors.bgPrimary }} />
);
