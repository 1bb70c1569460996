import { StyleSheet, Text } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { ENOUGH_IMAGES } from '@/domain/artworks';
import { CompleteCircleIcon } from '@/icons';
import { Pressable } from '@/widgets';

interface Props {
  /** The name of what it stands beside. */
  of: string;
  count: number;
  onPress: () => void;
}

/** Whether there are enough photographs, and the way to add some. */
export function StatusLink({ of, count, onPress }: Props) {
  const isEnough = count >= ENOUGH_IMAGES;
  const colour = isEnough ? colors.green : count ? colors.sungoldColor : colors.customRed;
  const label = isEnough ? 'Upload Images' : 'Need More Images';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label}: ${of}`}
      onPress={onPress}
      style={styles.link}
    >
      <Text style={[styles.text, { color: colour }]}>{label}</Text>
      <CompleteCircleIcon width={18} height={18} filledColor={colour} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 5, marginLeft: 'auto' },
  text: { ...layoutStyles.regularTxtExtraSmall, ...layoutStyles.textDecorationUnderline },
});
