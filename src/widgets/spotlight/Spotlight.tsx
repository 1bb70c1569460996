import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Path, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

import { FadeIn } from '../FadeIn';

import type { Mark } from './marks';
import { placeBox, type Lit, type Side } from './place';
import { useLit } from './useLit';

interface Props {
  /** What is lit: of several elements the first that is there. */
  marks?: readonly Mark[];
  /** Where the box stands; without it in the middle. */
  side?: Side;
  /** The box. */
  children: ReactNode;
}

const none: readonly Mark[] = [];
/** Beyond every screen. */
const FAR = 9999;
const AROUND = 6;
const ROUND = 10;
const SMALL = 80;

const widened = ({ x, y, width, height }: Lit) => ({
  x: x - AROUND,
  y: y - AROUND,
  width: width + 2 * AROUND,
  height: height + 2 * AROUND,
});

/** Small things that are about as high as wide stand in a circle, others in a rounded box. */
function holeOf({ x: left, y: top, width: w, height: h }: Lit) {
  const isRound = Math.max(w, h) < Math.min(SMALL, 1.2 * w, 1.2 * h);
  const r = isRound ? Math.min(w, h) / 2 : Math.min(ROUND, w / 2, h / 2);
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  return `M${left + r} ${top}h${w - 2 * r}${corner(r, r)}v${h - 2 * r}${corner(-r, r)}h${2 * r - w}${corner(-r, -r)}v${2 * r - h}${corner(r, -r)}z`;
}

/**
 * Dims the whole app but for one element, and explains that in a box. Drawn in an `Overlay`, it leaves nothing
 * else to be pressed, what is lit included.
 */
export function Spotlight({ marks = none, side, children }: Props) {
  const window = useWindowDimensions();
  const page = useRef<View>(null);
  // The window may end at the system's bars, the app doesn't.
  const [pageHeight, setPageHeight] = useState(window.height);
  const edges = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  const element = useLit(page, marks, Math.round(window.height / 3));
  const lit = element && widened(element);
  const room = { top: edges.top, bottom: pageHeight - edges.bottom };

  return (
    <FadeIn style={StyleSheet.absoluteFill}>
      <View
        ref={page}
        onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}
        style={StyleSheet.absoluteFill}
      />
      <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
        <Path
          fill={colors.secondaryBlack}
          fillOpacity={0.8}
          fillRule="evenodd"
          d={`M0 0H${FAR}V${FAR}H0z${lit ? holeOf(lit) : ''}`}
        />
      </Svg>
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[
          styles.box,
          { top: placeBox({ side, lit, height, room }), maxHeight: room.bottom - room.top },
          // Drawn unseen first, to learn how high it is.
          !height && styles.unseen,
        ]}
      >
        {children}
      </View>
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  unseen: { opacity: 0 },
});
