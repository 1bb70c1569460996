import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

interface Props {
  percentage: number;
  size: number;
  stroke: number;
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
  /** In its middle. */
  children?: ReactNode;
}

/** Fills clockwise from its top. */
export function ProgressRing({ percentage, size, stroke, color = colors.primary, style, children }: Props) {
  const radius = (size - stroke) / 2;
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth: stroke };
  return (
    <View style={[styles.middle, { width: size, height: size }, style]}>
      <Svg width={size} height={size} style={styles.fromTheTop}>
        <Circle {...ring} stroke={colors.bgPrimary} />
        <Circle {...ring} stroke={color} strokeDasharray={[(length * percentage) / 100, length]} />
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  fromTheTop: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
