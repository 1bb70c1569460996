import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { ServiceCategory } from '@/core/records';
import { colors, fonts, layoutStyles } from '@/core/theme';
import { CompleteCircleIcon, RightIcon } from '@/icons';

import { categoryIcons } from './icons';

interface Props extends ServiceCategory {
  /** Posts are neither too few nor enough. */
  isCounted: boolean;
  lack: string | undefined;
  onPress: () => void;
}

export function CategoryRow({ category_id, category_name, isCounted, lack, onPress }: Props) {
  const [Icon, size] = categoryIcons[category_id] ?? [];

  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.icon}>{Icon && <Icon width={size!} height={size!} />}</View>
      <View style={styles.texts}>
        <Text style={layoutStyles.customOptionLinkTxt}>{category_name}</Text>
        {lack && <Text style={styles.lack}>{lack}</Text>}
      </View>
      {isCounted && (
        <CompleteCircleIcon width={35} height={35} filledColor={lack ? colors.grayColorOne : colors.green} />
      )}
      <RightIcon width={8} height={13} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    ...layoutStyles.customOptionLinkWrap,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 78,
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.secondaryPrimary },
  icon: { width: 38, alignItems: 'center' },
  texts: { flex: 1 },
  lack: { ...layoutStyles.regularTxtExtraSmall, fontSize: fonts.paraSizeFive, color: colors.eyeIconColor },
});
