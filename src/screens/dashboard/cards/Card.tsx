import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { colors, fittingSize, fonts, growth, layoutStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

import type { DashboardCard } from './cards';
import { cardStyles } from './styles';

interface Props {
  card: DashboardCard;
  figure: string | number | undefined;
  /** Below the figure. */
  note?: string | null;
  /** The figure is still on its way. */
  loading: boolean;
}

const spoken = (...words: unknown[]) => words.filter((word) => word !== undefined && word !== null).join(' ');

/** A figure that nobody knows is no 0. */
const UNKNOWN = '–';

export function Card({ card, figure, note, loading }: Props) {
  const { id, label, subLabel, icon: Icon, iconSize, onPress } = card;
  const { width } = useWindowDimensions();
  const shown = figure ?? UNKNOWN;
  const name = spoken(label, subLabel);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={id === 'Support' ? name : `${name}: ${loading ? 'Loading' : spoken(shown, note)}`}
      onPress={onPress}
      style={({ pressed }) => [cardStyles.card, pressed && styles.pressed]}
    >
      <View style={styles.icon}>
        <Icon width={iconSize[0]} height={iconSize[1]} />
      </View>
      {subLabel && <Text style={styles.small}>{subLabel}</Text>}
      <Text maxFontSizeMultiplier={growth.large} style={styles.label}>
        {label}
      </Text>
      {id !== 'Support' &&
        (loading ? (
          <Text style={[styles.small, styles.loading]}>Loading...</Text>
        ) : (
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            maxFontSizeMultiplier={growth.inPlace}
            style={[styles.figure, { fontSize: fittingSize(String(shown), width / 2 - 35, 25) }]}
          >
            {shown}
          </Text>
        ))}
      {note && <Text style={styles.small}>{note}</Text>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { backgroundColor: colors.bgQuinary },
  icon: { height: 30, justifyContent: 'center', marginBottom: 8 },
  small: { ...layoutStyles.regularTxtExtraSmall, color: colors.fontColorOne },
  label: {
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeThree,
    lineHeight: 20,
    color: colors.black,
    textAlign: 'center',
  },
  // As high as the figure that takes its place.
  loading: { lineHeight: 32 },
  figure: { fontFamily: fonts.bodyBold, lineHeight: 32, color: colors.black },
});
