import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';
import { PersonIcon } from '@/icons';
import { PulsingDisc, usePulse } from '@/widgets';

const SIZE = 200;

/** The client's place while nothing but the voice is there. */
export function Ripple() {
  const [outer, inner] = usePulse();
  return (
    <View style={styles.area}>
      <PulsingDisc size={SIZE} growth={outer}>
        <PulsingDisc size={SIZE} growth={inner} />
      </PulsingDisc>
      <View style={styles.avatar}>
        <PersonIcon width={25} height={25} filledColor={colors.white} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  avatar: {
    width: 80,
    height: 80,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
});
