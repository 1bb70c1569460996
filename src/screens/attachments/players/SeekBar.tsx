import { useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { colors } from '@/core/theme';

import { clock } from './clock';

interface Props {
  /** In seconds, like all of it. */
  position: number;
  duration: number;
  onSeek: (position: number) => void;
}

/** Shows how far a sound has come; a finger on it moves it there. */
export function SeekBar({ position, duration, onSeek }: Props) {
  const [width, setWidth] = useState(0);
  const share = duration > 0 ? Math.min(position / duration, 1) : 0;

  const move = ({ nativeEvent }: GestureResponderEvent) => {
    if (width > 0) onSeek(Math.min(Math.max(nativeEvent.locationX / width, 0), 1) * duration);
  };

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel="Position"
      aria-valuemin={0}
      aria-valuemax={Math.round(duration)}
      aria-valuenow={Math.round(position)}
      aria-valuetext={`${clock(position)} of ${clock(duration)}`}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        onSeek(Math.max(0, position + (nativeEvent.actionName === 'increment' ? 5 : -5)))
      }
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderGrant={move}
      onResponderMove={move}
      style={styles.touch}
    >
      <View style={styles.track}>
        <View style={[styles.done, { width: `${share * 100}%` }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  touch: { flex: 1, height: 44, justifyContent: 'center' },
  // Touches are measured from the edge of what they hit, so only the whole bar may be hit.
  track: { height: 4, borderRadius: 2, backgroundColor: colors.bgTernary, pointerEvents: 'none' },
  done: { height: 4, borderRadius: 2, backgroundColor: colors.secondary },
});
