import type { ComponentType, ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { colors, fonts, growth, layoutStyles } from '@/core/theme';
import { DownIcon, RightIcon, type IconProps } from '@/icons';

import { Pressable } from './Pressable';

interface Props {
  title: string;
  /** A warning under the title. */
  note?: string;
  /** Drawn before the chevron. */
  mark?: ReactNode;
  icon?: ComponentType<IconProps>;
  /** As wide and high as the icon is drawn; one number for both. */
  size?: number | readonly [width: number, height: number];
  onPress: () => void;
  busy?: boolean;
  /** Whether a group shows its entries; nothing for a row that is no group. */
  expanded?: boolean;
  /** An entry of a group: drawn further in, without a chevron. */
  inner?: boolean;
}

/** A row of a menu that fills a screen. */
export function MenuRow({
  title,
  note,
  mark,
  icon: Icon,
  size = 0,
  onPress,
  busy = false,
  expanded,
  inner,
}: Props) {
  const [width, height] = typeof size === 'number' ? [size, size] : size;
  const Chevron = expanded ? DownIcon : RightIcon;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={note ? `${title}: ${note}` : title}
      aria-expanded={expanded}
      aria-busy={busy}
      disabled={busy}
      onPress={onPress}
      style={({ pressed }) => [
        inner ? layoutStyles.customOptionSubLinkWrap : layoutStyles.customOptionLinkWrap,
        styles.row,
        { backgroundColor: pressed ? colors.secondaryPrimary : colors.white },
      ]}
    >
      <View style={[layoutStyles.customOptionLinkIcon, styles.icon]}>
        {Icon && <Icon width={width} height={height} />}
      </View>
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={growth.large} style={layoutStyles.customOptionLinkTxt}>
          {title}
        </Text>
        {note && <Text style={styles.note}>{note}</Text>}
      </View>
      {mark && <View style={styles.mark}>{mark}</View>}
      {!inner && (
        <View style={styles.end}>
          {busy ? (
            <ActivityIndicator size="small" color={colors.primary} />
          ) : (
            <Chevron width={8} height={13} />
          )}
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // Drawings of all sizes stand in one column, and make no row higher than another.
  icon: { alignItems: 'center', marginVertical: -10, paddingRight: 13 },
  texts: { flex: 1 },
  note: { ...layoutStyles.regularTxtExtraSmall, fontSize: fonts.paraSizeFive, color: colors.eyeIconColor },
  mark: { marginHorizontal: 12 },
  end: { minWidth: 8, alignItems: 'flex-end' },
});
