import { Path, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

const pencil = 'M3 13l.8-3.3L10.6 2.9a1.5 1.5 0 0 1 2.1 0l.4.4a1.5 1.5 0 0 1 0 2.1L6.3 12.2z';

const lines = { fill: 'none', strokeWidth: 1.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** The buttons that hold them say what they do. */
export const Pencil = ({ size = 16, color = colors.white }: { size?: number; color?: string }) => (
  <Svg width={size} height={size} viewBox="0 0 16 16" aria-hidden>
    <Path d={pencil} {...lines} stroke={color} />
  </Svg>
);
