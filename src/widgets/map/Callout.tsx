import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { layoutStyles } from '@/core/theme';
import type { Point, Size } from '@/device/mapSection';

/** To the edges of the map, and from the middle of a marker to its callout. */
const EDGE = 8;

const within = (at: number, room: number) => Math.max(EDGE, Math.min(at, room - EDGE));

/** Where a callout stands: above its marker, else below, and always wholly on the map. */
function calloutPlace(marker: Point, reach: number, callout: Size, map: Size) {
  const above = marker.y - reach - callout.height;
  const below = marker.y + reach;
  const fitsBelow = below + callout.height <= map.height - EDGE;
  return {
    left: within(marker.x - callout.width / 2, map.width - callout.width),
    top: within(above < EDGE && fitsBelow ? below : above, map.height - callout.height),
  };
}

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
