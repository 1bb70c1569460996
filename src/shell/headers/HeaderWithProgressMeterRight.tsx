import { StyleSheet, Text, View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

import { useSeller } from '@/core/store';
import { colors, headerStyles } from '@/core/theme';

const SIZE = 35;
const STROKE = 3;
const radius = (SIZE - STROKE) / 2;
const length = 2 * Math.PI * radius;

const track = { cx: SIZE / 2, cy: SIZE / 2, r: radius, fill: 'none', strokeWidth: STROKE };

/** How much of the profile is filled in; nothing once all of it is. */
export function HeaderWithProgressMeterRight() {
  const progress = useSeller((seller) => seller?.progress_meter);
  if (progress == null || Number(progress) === 100) return null;

  return (
    <View
      role="progressbar"
      accessibilityLabel="Profile completion"
      accessibilityValue={{ min: 0, max: 100, now: Number(progress) }}
      style={styles.ring}
    >
      <Svg width={SIZE} height={SIZE} style={styles.fromTheTop}>
        <Circle {...track} stroke={colors.bgPrimary} />
        <Circle
          {...track}
          stroke={colors.primary}
          strokeDasharray={[(length * Number(progress)) / 100, length]}
        />
      </Svg>
      <Text style={headerStyles.titlePercentageTxt}>{progress}%</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center', marginRight: 10 },
  fromTheTop: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
