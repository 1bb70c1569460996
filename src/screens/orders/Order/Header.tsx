import { Pressable, StyleSheet, Text, View } from 'react-native';

import { headerStyles } from '@/core/theme';
import { IconButton } from '@/widgets';
import { showSheet } from '@/widgets/sheet';

import { DownMark, SearchMark } from './marks';
import { ORDER_TYPES_SHEET } from './OrderTypesSheet';

interface Props {
  heading: string;
  /**
   * Archived orders can't be searched: only those of the pages read so far would be found. Nor can orders
   * that failed to load.
   */
  onSearch?: () => void;
}

export function Header({ heading, onSearch }: Props) {
  return (
    <View style={headerStyles.headerWrapper}>
      <Pressable
        accessibilityRole="button"
        accessibilityHint="Chooses which orders are shown"
        aria-haspopup="dialog"
        onPress={() => showSheet(ORDER_TYPES_SHEET)}
        style={[headerStyles.heading, styles.heading]}
      >
        <Text numberOfLines={1} style={[headerStyles.pageHeadingText, styles.text]}>
          {heading}
        </Text>
        <DownMark />
      </Pressable>
      {onSearch && (
        <IconButton label="Search" onPress={onSearch} style={headerStyles.headerBtn}>
          <SearchMark />
        </IconButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { maxWidth: '66%', minHeight: 45, gap: 8 },
  text: { flexShrink: 1 },
});
