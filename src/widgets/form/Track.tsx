import { useRef, useState } from 'react';
import { StyleSheet, Text, View, type GestureResponderEvent } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';

import { byKeys } from '../byKeys';
import { useIsHeld } from '../held';

import { moved, nearest, type Scale } from './sliding';

const THUMB = 28;

interface Props extends Scale {
  values: readonly number[];
  /** One for each thumb. */
  names: readonly string[];
  format: (value: number) => string;
  /** False where the values stand elsewhere. */
  showsValues: boolean;
  onChange: (values: number[]) => void;
  disabled?: boolean;
}

/** A scale with one or more thumbs, each with its value above it. */
export function Track({ values, names, format, showsValues, onChange, disabled = false, ...scale }: Props) {
  const { min, max, step } = scale;
  // Whoever can't drag a thumb mustn't have to take thousands of steps.
  const stride = Math.max(step, (max - min) / 20);
  const isFixed = useIsHeld() || disabled;
  const [width, setWidth] = useState(1);
  const start = useRef({ pageX: 0, pageY: 0, x: 0, thumb: 0 });

  const shareOf = (value: number) => (Math.min(max, Math.max(min, value)) - min) / (max - min || 1);
  const valueAt = (x: number) => min + ((x - THUMB / 2) / (width - THUMB)) * (max - min);

  function move(thumb: number, to: number) {
    if (isFixed) return;
    const next = moved(values, thumb, to, scale);
    if (next[thumb] !== values[thumb]) onChange(next);
  }

  const touch = {
    // A finger that goes up or down scrolls the page: only one that goes sideways takes the thumb.
    onStartShouldSetResponder: ({ nativeEvent }: GestureResponderEvent) => {
      const { pageX, pageY, locationX } = nativeEvent;
      start.current = { pageX, pageY, x: locationX, thumb: nearest(values, valueAt(locationX)) };
      return false;
    },
    onMoveShouldSetResponder: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
      const [across, along] = [pageX - start.current.pageX, pageY - start.current.pageY].map(Math.abs);
      return !isFixed && across > 2 && across > along;
    },
    onResponderGrant: () => true,
    onResponderTerminationRequest: () => false,
    onResponderMove: ({ nativeEvent: { pageX } }: GestureResponderEvent) =>
      move(start.current.thumb, valueAt(start.current.x + pageX - start.current.pageX)),
  };

  const first = values.length > 1 ? shareOf(values[0]) : 0;
  const last = shareOf(values[values.length - 1]);

  return (
    <View
      {...touch}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.touched, !showsValues && styles.low, disabled && styles.off]}
    >
      <View pointerEvents="none" style={styles.scale}>
        <View style={styles.line} />
        <View
          style={[styles.line, styles.chosen, { left: `${first * 100}%`, right: `${100 - last * 100}%` }]}
        />
        {values.map((value, thumb) => (
          <View key={names[thumb]} style={[styles.place, { left: `${shareOf(value) * 100}%` }]}>
            {showsValues && (
              <Text numberOfLines={1} style={[layoutStyles.regularTxtExtraSmall, styles.value]}>
                {format(value)}
              </Text>
            )}
            <View
              accessible
              accessibilityRole="adjustable"
              accessibilityLabel={names[thumb]}
              aria-valuemin={min}
              aria-valuemax={max}
              aria-valuenow={value}
              aria-valuetext={format(value)}
              aria-disabled={isFixed}
              accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
              onAccessibilityAction={({ nativeEvent: { actionName } }) =>
                move(thumb, value + (actionName === 'increment' ? stride : -stride))
              }
              {...byKeys(keys, (steps) => move(thumb, value + steps * step))}
              style={styles.thumb}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const keys: Record<string, number> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageUp: 10,
  PageDown: -10,
  Home: -Infinity,
  End: Infinity,
};

const styles = StyleSheet.create({
  touched: { height: 70, justifyContent: 'flex-end', touchAction: 'pan-y' } as object,
  low: { height: 50 },
  off: { opacity: 0.5 },
  scale: { height: THUMB + 8, marginHorizontal: THUMB / 2, justifyContent: 'center' },
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 4,
    borderRadius: 2,
    backgroundColor: colors.stormColor,
  },
  chosen: { backgroundColor: colors.primary },
  // Wide enough for any value, so that it stands over the middle of its thumb.
  place: { position: 'absolute', width: 120, marginLeft: -60, alignItems: 'center' },
  value: { position: 'absolute', bottom: THUMB + 2 },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 2,
    borderColor: colors.primary,
    backgroundColor: colors.secondary,
  },
});
