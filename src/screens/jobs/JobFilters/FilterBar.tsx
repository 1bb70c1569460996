import { ScrollView, StyleSheet } from 'react-native';

import type { JobListType, JobsFilter, ServiceCategory } from '@/core/records';
import { useSeller } from '@/core/store';
import { colors } from '@/core/theme';

import { filterKeys, filterText, isNarrowed, type FilterKey } from '../filter';

import { FilterTopButton } from './FilterTopButton';

interface Props {
  listType: JobListType;
  filter: JobsFilter;
  categories: ServiceCategory[];
  onPress: (key: FilterKey) => void;
}

export function FilterBar({ listType, filter, categories, onPress }: Props) {
  const seller = useSeller();
  return (
    <ScrollView
      key={listType}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.buttons}
    >
      {filterKeys(listType).map((key) => (
        <FilterTopButton
          key={key}
          text={filterText(key, filter, { seller, categories })}
          isActive={isNarrowed(key, filter, seller)}
          onPress={() => onPress(key)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexGrow: 0,
    flexShrink: 0,
    minHeight: 60,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDivisionColor,
    backgroundColor: colors.white,
  },
  buttons: { alignItems: 'center', gap: 8, paddingHorizontal: 12 },
});
