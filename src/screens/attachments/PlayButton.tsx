import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';
import { PlayIcon } from '@/icons';

/** Only the sign: what it lies on is the button. */
export function PlayButton() {
  return (
    <View style={styles.round}>
      <PlayIcon width={20} height={20} filledColor={colors.white} />
    </View>
  );
}

const styles = StyleSheet.create({
  round: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.bgTernary,
  },
});
