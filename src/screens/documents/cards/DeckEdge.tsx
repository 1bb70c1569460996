import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';
import { RightIcon } from '@/icons';
import { IconButton } from '@/widgets';

const CLEAR = '#ffffff00';

const sides = {
  left: { label: 'Previous', fade: [colors.white, colors.white, CLEAR] as const, turn: '180deg' },
  right: { label: 'Next', fade: [CLEAR, colors.white, colors.white] as const, turn: '0deg' },
};

interface Props {
  side: keyof typeof sides;
  height: number;
  active: boolean;
  onPress: () => void;
}

/** Lets the cards fade out at the edge of the deck, and turns to the next one. */
export function DeckEdge({ side, height, active, onPress }: Props) {
  const { label, fade, turn } = sides[side];
  return (
    <LinearGradient colors={fade} start={[0, 0]} end={[1, 0]} style={[styles.edge, { height, [side]: 0 }]}>
      <IconButton label={label} disabled={!active} onPress={onPress} style={styles.button}>
        <View style={{ transform: [{ rotate: turn }] }}>
          <RightIcon width={18} height={30} filledColor={active ? colors.primary : colors.fontColorOne} />
        </View>
      </IconButton>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  // Android draws what is raised above what isn't, whatever the order.
  edge: { position: 'absolute', top: 20, width: 40, zIndex: 100, elevation: 5 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
