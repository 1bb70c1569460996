import { StyleSheet, Text, View } from 'react-native';

import { open } from '@/core/navigation';
import { colors, layoutStyles } from '@/core/theme';
import type { ChecklistRow as Row } from '@/domain/profileScore';
import { CloseIcon } from '@/icons';
import { Pressable } from '@/widgets';

interface Props {
  row: Row;
  onClose: () => void;
}

export function ChecklistRow({ row: { value, label, link, categoryId }, onClose }: Props) {
  const goThere = () => {
    open(link, { id: categoryId, missing: value });
    onClose();
  };
  return (
    <Pressable
      accessibilityRole="button"
      onPress={goThere}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Text style={layoutStyles.regularTxtSmall}>{label}</Text>
      <View style={styles.line}>
        <View style={styles.track}>
          <View style={styles.half} />
        </View>
        <CloseIcon width={16} height={16} filledColor={colors.customRed} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 6, marginBottom: 16 },
  track: { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: colors.bgPrimary },
  half: { width: '50%', height: 4, backgroundColor: colors.customRed },
});
