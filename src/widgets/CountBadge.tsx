import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { growth, layoutStyles } from '@/core/theme';

interface Props {
  count: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** How many things wait, on the corner of the drawing that leads to them. */
export const CountBadge = ({ count, style, textStyle }: Props) => (
  <View style={[layoutStyles.badgeWrap, style]}>
    <Text maxFontSizeMultiplier={growth.inPlace} style={[layoutStyles.badgeWrapTxt, textStyle]}>
      {count}
    </Text>
  </View>
);
