import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { DownIcon, RightIcon } from '@/icons';

import type { MenuEntry } from './menu';

interface Props extends MenuEntry {
  onPress: (id: string) => void;
  /** Whether a group shows its entries; nothing for a row that is no group. */
  expanded?: boolean;
  /** An entry of a group: drawn further in, without a chevron. */
  inner?: boolean;
}

export function MenuRow({ id, title, icon: Icon, size: [width, height], onPress, expanded, inner }: Props) {
  const Chevron = expanded ? DownIcon : RightIcon;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-expanded={expanded}
      onPress={() => onPress(id)}
      style={({ pressed }) => [
        inner ? layoutStyles.customOptionSubLinkWrap : layoutStyles.customOptionLinkWrap,
        styles.row,
        { backgroundColor: pressed ? colors.secondaryPrimary : colors.white },
      ]}
    >
      <View style={layoutStyles.customOptionLinkIcon}>
        <Icon width={width} height={height} />
      </View>
      <Text numberOfLines={inner ? undefined : 1} style={[layoutStyles.customOptionLinkTxt, styles.title]}>
        {title}
      </Text>
      {!inner && <Chevron width={8} height={13} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
