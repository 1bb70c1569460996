import type { ReactNode } from 'react';
import { G, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

export interface IconProps {
  width: number | string;
  height: number | string;
  /** The colour of icons that take one; the others keep their own. */
  filledColor?: string;
}

/** The family's line. It looks the same everywhere because `unit` scales each drawing to the screen. */
export const line = { strokeWidth: 1.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const twoTone = { ...line, fill: colors.IconFillColor, stroke: colors.IconOutlineColor };

const inks = {
  twoTone: () => twoTone,
  solid: (colour?: string) => ({ fill: colour }),
  /** Lines that count as the shape itself: black, like any shape, when no colour is given. */
  lines: (colour = 'black') => ({ ...line, fill: 'none', stroke: colour }),
  /** Lines that show only in a given colour. */
  outline: (colour?: string) => ({ ...line, fill: 'none', stroke: colour }),
};

interface DrawingProps extends IconProps {
  box: string;
  /** How much of the box makes one point on the screen at the size at which screens show the icon. */
  unit?: number;
  ink?: keyof typeof inks;
  /** Hidden from screen readers: what it means stands beside it. */
  hidden?: boolean;
  children: ReactNode;
}

export function Drawing({
  width,
  height,
  filledColor,
  box,
  unit,
  ink = 'twoTone',
  hidden,
  children,
}: DrawingProps) {
  const [x, y] = box.split(' ').map(Number);
  return (
    <Svg width={width} height={height} viewBox={box} aria-hidden={hidden}>
      <G x={x} y={y} scale={unit} {...inks[ink](filledColor)}>
        {children}
      </G>
    </Svg>
  );
}
