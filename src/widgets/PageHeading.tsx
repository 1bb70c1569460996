import { Text } from 'react-native';

import { growth, layoutStyles } from '@/core/theme';

/** Begins a page that says more than its header. */
export const PageHeading = ({ children }: { children: string }) => (
  <Text
    accessibilityRole="header"
    maxFontSizeMultiplier={growth.large}
    style={[layoutStyles.pageTitleText, layoutStyles.textLeft]}
  >
    {children}
  </Text>
);
