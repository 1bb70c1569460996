import { StyleSheet } from 'react-native';

import { Eye } from '../Eye';
import { IconButton } from '../IconButton';

interface Props {
  hidden: boolean;
  onPress: () => void;
}

/** The eye at the end of a password field: struck through while the text is hidden. */
export function RevealButton({ hidden, onPress }: Props) {
  return (
    <IconButton label={hidden ? 'Show password' : 'Hide password'} onPress={onPress} style={styles.button}>
      <Eye crossed={hidden} />
    </IconButton>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 55,
    borderRadius: 27.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
