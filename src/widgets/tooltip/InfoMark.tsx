import type { Insets, StyleProp, ViewStyle } from 'react-native';

import { colors } from '@/core/theme';
import { InfoIconOutlined } from '@/icons';

import { Tooltip } from './Tooltip';

interface Props {
  text: string;
  size?: number;
  placement?: 'top' | 'bottom';
  style?: StyleProp<ViewStyle>;
  /** Where it stands close to another control: how far it reaches. */
  hitSlop?: Insets;
}

/** The small "i" beside something that needs a word more. */
export function InfoMark({ text, size = 15, placement, style, hitSlop }: Props) {
  return (
    <Tooltip text={text} placement={placement} hitSlop={hitSlop} style={style}>
      <InfoIconOutlined width={size} height={size} filledColor={colors.secondaryBlack} />
    </Tooltip>
  );
}
