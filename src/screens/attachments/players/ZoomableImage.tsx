import { useState } from 'react';
import { PixelRatio, StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { CachedImage, QlyImage } from '@/widgets';

const MOST = 7;
/** Android can't draw pictures of 100 MB, and a phone has no more to spare. */
const MOST_PIXELS = 25_000_000;

interface Props {
  url: string;
  width: number;
  height: number;
  onZoom: (zoomed: boolean) => void;
}

/** Two fingers zoom into the picture; once it is larger than the screen, one finger moves it. */
export function ZoomableImage({ url, width, height, onZoom }: Props) {
  const [zoomed, setZoomed] = useState(false);
  const view = useSharedValue({ scale: 1, x: 0, y: 0 });
  const start = useSharedValue({ scale: 1, x: 0, y: 0 });

  const tell = (isZoomed: boolean) => {
    setZoomed(isZoomed);
    onZoom(isZoomed);
  };

  /** As far as the picture's edges allow. */
  const within = (scale: number, x: number, y: number) => {
    'worklet';
    const [farX, farY] = [((scale - 1) * width) / 2, ((scale - 1) * height) / 2];
    return { scale, x: Math.min(Math.max(x, -farX), farX), y: Math.min(Math.max(y, -farY), farY) };
  };

  const pinch = Gesture.Pinch()
    .onStart(() => {
      start.set(view.get());
      scheduleOnRN(tell, true);
    })
    .onUpdate(({ scale: change, focalX, focalY }) => {
      const from = start.get();
      const scale = Math.min(Math.max(from.scale * change, 1), MOST);
      // What lies between the fingers stays there.
      const [x, y] = [focalX - width / 2, focalY - height / 2];
      const growth = scale / from.scale;
      view.set(within(scale, x - (x - from.x) * growth, y - (y - from.y) * growth));
    })
    .onFinalize(() => {
      scheduleOnRN(tell, view.get().scale > 1);
    });

  const pan = Gesture.Pan()
    .enabled(zoomed)
    .maxPointers(1)
    .onStart(() => {
      start.set(view.get());
    })
    .onUpdate(({ translationX, translationY }) => {
      const from = start.get();
      view.set(within(from.scale, from.x + translationX, from.y + translationY));
    });

  const moved = useAnimatedStyle(() => {
    const { scale, x, y } = view.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });

  const detail = Math.sqrt(MOST_PIXELS / (width * height)) / PixelRatio.get();

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, pan)} touchAction={zoomed ? 'none' : 'pan-x'}>
      <Animated.View style={{ width, height, overflow: 'hidden' }}>
        <Animated.View style={[styles.fill, moved]}>
          <QlyImage url={url} passedFrom="AttachmentModal" style={styles.picture} />
          {zoomed && (
            <CachedImage url={url} contentFit="contain" detail={detail} style={StyleSheet.absoluteFill} />
          )}
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  picture: { flex: 1, borderWidth: 0, backgroundColor: 'black' },
});
