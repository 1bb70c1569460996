import { Text } from 'react-native';

import { layoutStyles } from '@/core/theme';

import type { Line } from './rules';

/** What is known, each with its name. */
export const Lines = ({ lines }: { lines: Line[] }) =>
  lines.map(([label, value]) => (
    <Text key={label} selectable style={layoutStyles.regularTxtSmall}>
      <Text style={layoutStyles.semiBoldTxt}>{label}</Text>
      {` ${value}`}
    </Text>
  ));
