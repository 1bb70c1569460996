/*
 * Draws the tab icons as outlines in a single colour. Each passes its fixed size and its shapes to
 * Tab, which sets up the Svg around them; shapes that need a solid part set their own fill.
 */
import type { ReactNode } from 'react';
import { Circle, Path, Rect, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

import { line } from './Drawing';

interface TabIconProps {
  color: string;
}

/** Tab icons have one size each: the tab bar gives only the colour. */
function Tab({
  width,
  height,
  color,
  children,
}: TabIconProps & { width: number; height: number; children: ReactNode }) {
  // The view box equals the size, so one unit in a path is one unit on screen. Stroke and fill
  // come after the spread of line so that they win over it.
  return (
    <Svg
      width={width}
      height={height}
      viewBox={`0 0 ${width} ${height}`}
      {...line}
      stroke={color}
      fill="none"
    >
      {children}
    </Svg>
  );
}

export const DashboardTabIcon = ({ color }: TabIconProps) => (
  <Tab width={20.75} height={18.357} color={color}>
    <Path d="M3.75 17.1a9.4 9.4 0 1 1 13.25 0" />
    <Path d="M10.375 3.7v1.2M5.7 5.7l.85.85M15.05 5.7l-.85.85M3.7 10.35h1.2M17.05 10.35h-1.2M10.4 11.6l2.8-3.2" />
    <Circle cx={10.375} cy={11.6} r={1} fill={color} />
  </Tab>
);

export const OrdersTabIcon = ({ color }: TabIconProps) => (
  <Tab width={19.333} height={19.333} color={color}>
    <Path d="M2.3 13.3A8.6 8.6 0 1 1 6 17L.9 18.4z" />
  </Tab>
);

/**
 * The handle is filled with the tab colour, while the case inherits no fill.
 */
export const OpenJobsTabIcon = ({ color }: TabIconProps) => (
  <Tab width={20} height={17} color={color}>
    <Rect x={0.75} y={3.75} width={18.5} height={12.5} rx={2} />
    <Path d="M.75 8h18.5" />
    <Path d="M7 3.5V2a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v1.5z" fill={color} />
  </Tab>
);

export const ProfileTabIcon = ({ color }: TabIconProps) => (
  <Tab width={16.222} height={18} color={color}>
    <Circle cx={8} cy={4.75} r={4} />
    <Path d="M.75 17.25v-1c0-3.2 2.6-5 7.25-5s7.25 1.8 7.25 5v1" />
  </Tab>
);

/**
 * The white disc covers whatever lies behind it, and the three tiny strokes on top form the dots.
 */
export const MoreTabIcon = ({ color }: TabIconProps) => (
  <Tab width={19} height={19} color={color}>
    <Circle cx={9.5} cy={9.5} r={8.75} fill={colors.white} />
    <Path d="M5.5 9.5h.01M9.5 9.5h.01M13.5 9.5h.01" strokeWidth={2.25} />
  </Tab>
);
