import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';
import { StarIcon } from '@/icons';
import { Pressable } from '@/widgets';

interface Props {
  /** 0 as long as nothing is chosen. */
  value: number;
  onChange: (stars: number) => void;
}

/** Takes a rating from 1 to 5. */
export const StarButtons = ({ value, onChange }: Props) => (
  <View role="radiogroup" aria-label="Rate your experience" style={styles.row}>
    {[1, 2, 3, 4, 5].map((star) => (
      <Pressable
        key={star}
        accessibilityRole="radio"
        accessibilityLabel={star === 1 ? '1 star' : `${star} stars`}
        aria-checked={star === value}
        hitSlop={6}
        onPress={() => onChange(star)}
      >
        <StarIcon width={36} height={36} filledColor={star <= value ? '#fec91e' : colors.bgPrimary} />
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8, marginVertical: 5 } });
