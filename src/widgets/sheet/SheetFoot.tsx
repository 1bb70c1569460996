import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useOverlayFoot } from '../ScreenFoot';

/** As high as its sheet: notices appear above it, as long as there is room. */
export function SheetFoot() {
  const window = useWindowDimensions();
  const [height, setHeight] = useState(0);
  useOverlayFoot(Math.min(height, window.height - 200));
  return (
    <View
      pointerEvents="none"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={StyleSheet.absoluteFill}
    />
  );
}
