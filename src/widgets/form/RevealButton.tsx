import { StyleSheet } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

import { IconButton } from '../IconButton';

interface Props {
  hidden: boolean;
  onPress: () => void;
}

/** The eye at the end of a password field: struck through while the text is hidden. */
export function RevealButton({ hidden, onPress }: Props) {
  return (
    <IconButton label={hidden ? 'Show password' : 'Hide password'} onPress={onPress} style={styles.button}>
      <Svg
        width={24}
        height={24}
        viewBox="0 0 24 24"
        fill="none"
        stroke={colors.IconInactiveColor}
        strokeWidth={1.8}
        strokeLinecap="round"
      >
        <Path d="M2 12c2.5-4.5 6-6.8 10-6.8s7.5 2.3 10 6.8c-2.5 4.5-6 6.8-10 6.8S4.500 16.500 2 12Z" />
        <Circle cx={12} cy={12} r={3.2} />
        {hidden && <Path d="M4 4l16 16" />}
      </Svg>
    </IconButton>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 55,
    height: 55,
    borderRadius: 27.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
