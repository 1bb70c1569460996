import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts } from '@/core/theme';
import { Pressable } from '@/widgets';

import { kinds, type OlderKind } from '../kinds';

interface Props {
  shown: OlderKind;
  onPress: (kind: OlderKind) => void;
}

/** Chooses between the two lists. */
export const Switch = ({ shown, onPress }: Props) => (
  <View role="tablist" style={styles.row}>
    {(['invoice', 'quote'] as const).map((kind) => (
      <Pressable
        key={kind}
        role="tab"
        aria-selected={kind === shown}
        onPress={() => onPress(kind)}
        style={[styles.button, kind === shown && styles.active]}
      >
        <Text style={[styles.label, kind === shown && styles.activeLabel]}>{kinds[kind].title}</Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 20 },
  button: { width: '48%', alignItems: 'center', paddingVertical: 12, backgroundColor: colors.bgQuinary },
  active: { backgroundColor: colors.bgPrimary },
  label: {
    fontFamily: fonts.bodyRegular,
    fontSize: fonts.paraSizeThree,
    lineHeight: fonts.lineHeightParaSizeThree,
    color: colors.secondaryBlack,
  },
  activeLabel: { fontFamily: fonts.bodySemiBold, color: colors.primary },
});
