import { Text } from 'react-native';

import { layoutStyles } from '@/core/theme';

interface Props {
  title: string;
  info?: string;
}

/** Says in the middle of a page what it is for. */
export const PageTitle = ({ title, info }: Props) => (
  <>
    <Text accessibilityRole="header" style={layoutStyles.pageTitleText}>
      {title}
    </Text>
    {info && <Text style={layoutStyles.pageTitleInfoText}>{info}</Text>}
  </>
);
