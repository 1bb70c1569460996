import { StyleSheet, Text } from 'react-native';

import { colors, growth, layoutStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

import type { FilterKey } from '../filter';

const labels = {
  Category: 'Category',
  Price: 'Price',
  Radius: 'Radius',
  Status: 'Status',
  Applied: 'Applied',
  JobWithNoOffer: 'No Offer Job',
  OtherFilters: 'Other Filters',
} satisfies Record<FilterKey, string>;

interface Props {
  of: FilterKey;
  isShown: boolean;
  onPress: () => void;
}

export const FilterTab = ({ of, isShown, onPress }: Props) => (
  <Pressable
    accessibilityRole="tab"
    aria-selected={isShown}
    onPress={onPress}
    style={({ pressed }) => [styles.tab, (isShown || pressed) && styles.shown]}
  >
    <Text
      maxFontSizeMultiplier={growth.inPlace}
      style={[layoutStyles.regularTxtSmall, isShown && styles.shownText]}
    >
      {labels[of]}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  tab: { justifyContent: 'center', minHeight: 56, paddingHorizontal: 16, paddingVertical: 10 },
  shown: { backgroundColor: colors.white },
  shownText: { ...layoutStyles.semiBoldTxt, color: colors.black },
});
