import { StyleSheet } from 'react-native';

import { colors } from '@/core/theme';
import { IconButton } from '@/widgets';

import { Mark } from './marks';

/** Floats over the list. */
export const FilterButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton label="Filters" onPress={onPress} style={styles.button}>
    <Mark kind="funnel" size={26} />
  </IconButton>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 20,
    bottom: 20,
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: colors.secondary,
  },
});
