import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { colors, growth, layoutStyles } from '@/core/theme';
import { Pressable, QlyImage } from '@/widgets';

import type { Picture } from './pictures';

interface Props {
  label: string;
  picture: Picture | undefined;
  /** Of what has been sent, while the picture is on its way. */
  percent: number | undefined;
  onPress: () => void;
  style: ViewStyle;
  /** Drawn in an empty tile. */
  children: ReactNode;
}

/** A dashed frame that takes a picture. */
export const Tile = ({ label, picture, percent, onPress, style, children }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={[styles.tile, style, picture && styles.filled]}
  >
    {picture ? (
      <QlyImage url={picture.shown ?? picture.uri} passedFrom="portfolio" style={styles.picture} />
    ) : (
      children
    )}
    {percent !== undefined && (
      <View accessibilityRole="progressbar" aria-valuenow={Math.floor(percent)} style={styles.veil}>
        <ActivityIndicator size="small" color={colors.primary} />
        {percent < 100 && (
          <Text
            maxFontSizeMultiplier={growth.inPlace}
            style={styles.percent}
          >{`${Math.floor(percent)}%`}</Text>
        )}
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.bgSecondary,
    borderRadius: 12,
    overflow: 'hidden',
  },
  filled: { borderWidth: 1, borderStyle: 'solid', borderColor: colors.borderDivisionColor },
  picture: { ...StyleSheet.absoluteFill, borderWidth: 0, borderRadius: 12 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: '#ffffffcc',
  },
  percent: { ...layoutStyles.regularTxtExtraSmall, ...layoutStyles.semiBoldTxt },
});
