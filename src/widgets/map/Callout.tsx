import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { layoutStyles } from '@/core/theme';
import type { Point, Size } from '@/device/mapSection';

import { calloutPlace } from './place';

interface Props {
  /** The middle of its marker, and how far that reaches. */
  at: Point;
  reach: number;
  map: Size;
  width: number;
  children: ReactNode;
}

export function Callout({ at, reach, map, width, children }: Props) {
  const [height, setHeight] = useState<number>();
  return (
    <View
      accessibilityLiveRegion="polite"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.callout,
        { width },
        // Drawn unseen first, to learn how high it is.
        height === undefined ? styles.unseen : calloutPlace(at, reach, { width, height }, map),
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  callout: { ...layoutStyles.boxShadowCustom, position: 'absolute', borderRadius: 10 },
  unseen: { opacity: 0 },
});
