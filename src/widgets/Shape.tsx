import { View, type DimensionValue } from 'react-native';

import { colors } from '@/core/theme';

/** Stands where a text or a button will be. */
export const Shape = ({ width, height }: { width: DimensionValue; height: number }) => (
  <View style={{ width, height, borderRadius: height / 2, backgroundColor: colors.bgPrimary }} />
);
