import type { StyleProp, ViewStyle } from 'react-native';

import { colors } from '@/core/theme';
import { InfoIconOutlined } from '@/icons';

import { Tooltip } from './Tooltip';

interface Props {
  text: string;
  size?: number;
  placement?: 'top' | 'bottom';
  style?: StyleProp<ViewStyle>;
}

/** The small "i" beside something that needs a word more. */
export function InfoMark({ text, size = 15, placement, style }: Props) {
  return (
    <Tooltip text={text} placement={placement} style={style}>
      <InfoIconOutlined width={size} height={size} filledColor={colors.secondaryBlack} />
    </Tooltip>
  );
}
