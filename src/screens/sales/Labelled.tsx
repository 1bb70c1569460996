import { Text } from 'react-native';

import { layoutStyles } from '@/core/theme';

export const Labelled = ({ label, children }: { label: string; children: string }) => (
  <Text selectable style={layoutStyles.regularTxtSmall}>
    <Text style={layoutStyles.semiBoldTxt}>{label}</Text>
    {` ${children}`}
  </Text>
);
