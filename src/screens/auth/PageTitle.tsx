import { useWindowDimensions, type StyleProp, type TextStyle } from 'react-native';

import { fonts, growthOfTitle, layoutStyles } from '@/core/theme';
import { CentredText } from '@/widgets';

interface Props {
  title: string;
  info?: string;
  style?: StyleProp<TextStyle>;
}

/** Says in the middle of a page what it is for. */
export function PageTitle({ title, info, style }: Props) {
  const width = 0.8 * useWindowDimensions().width;
  const longestWord = Math.max(...title.split(' ').map((word) => word.length));
  return (
    <>
      <CentredText
        accessibilityRole="header"
        maxFontSizeMultiplier={growthOfTitle(longestWord, { size: fonts.headingOne, width })}
        style={[layoutStyles.pageTitleText, style]}
      >
        {title}
      </CentredText>
      {info && <CentredText style={[layoutStyles.pageTitleInfoText, style]}>{info}</CentredText>}
    </>
  );
}
