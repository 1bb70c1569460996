import { Circle, Path, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

interface Props {
  /** For what can't be seen. */
  crossed: boolean;
  size?: number;
  color?: string;
}

export const Eye = ({ crossed, size = 24, color = colors.IconInactiveColor }: Props) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 24 24"
    fill="none"
    stroke={color}
    strokeWidth={1.8}
    strokeLinecap="round"
  >
    <Path d="M2 12c2.5-4.5 6-6.8 10-6.8s7.5 2.3 10 6.8c-2.5 4.5-6 6.8-10 6.8S4.500 16.500 2 12Z" />
    <Circle cx={12} cy={12} r={3.2} />
    {crossed && <Path d="M4 4l16 16" />}
  </Svg>
);
