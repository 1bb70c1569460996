import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';
import { StarIcon } from '@/icons';

interface Props {
  rating: number | string | null | undefined;
  size: number;
  activeColor: string;
}

/** How much of a star is filled, in percent. Almost full ones would look full. */
export function filledPart(rating: number, star: number) {
  if (rating >= star) return 100;
  const part = rating - (star - 1);
  if (part <= 0) return 0;
  const tenths = Math.round(part * 10);
  return tenths === 8 || tenths === 9 ? 65 : part * 100;
}

/** A rating from 0 to 5, to be read only. */
export function Ratings({ rating, size, activeColor }: Props) {
  const value = Number(rating) || 0;
  return (
    <View role="img" accessibilityLabel={`${value} of 5 stars`} style={styles.row}>
      {[1, 2, 3, 4, 5].map((star) => {
        const part = filledPart(value, star);
        return (
          <View key={star}>
            <StarIcon
              width={size}
              height={size}
              filledColor={part === 100 ? activeColor : colors.bgPrimary}
            />
            {part > 0 && part < 100 && (
              <View style={[styles.part, { width: (size * part) / 100 }]}>
                <StarIcon width={size} height={size} filledColor={activeColor} />
              </View>
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  part: { position: 'absolute', left: 0, top: 0, overflow: 'hidden' },
});
