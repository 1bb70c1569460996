import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors, headerStyles } from '@/core/theme';
import { DownTriangleIcon, SearchIcon, SignpostIcon } from '@/icons';
import { HeaderTitle, IconButton, Pressable } from '@/widgets';
import { showSheet } from '@/widgets/sheet';
import { useMark } from '@/widgets/spotlight';

import { OTPOrderCount, type QuietList } from '../offPlatform';

import { ORDER_TYPES_SHEET } from './OrderTypesSheet';

interface Props {
  heading: string;
  /**
   * Archived orders can't be searched: only those of the pages read so far would be found. Nor can orders
   * that failed to load.
   */
  onSearch?: () => void;
  /** Not for archived orders. */
  quietOrders?: QuietList;
  onTour?: () => void;
}

export function Header({ heading, onSearch, quietOrders, onTour }: Props) {
  const { width } = useWindowDimensions();
  const mark = useMark('statusGroup');
  return (
    <View style={headerStyles.headerWrapper}>
      <View role="heading" style={styles.title}>
        <Pressable
          ref={mark}
          accessibilityRole="button"
          accessibilityHint="Chooses which orders are shown"
          aria-haspopup="dialog"
          onPress={() => showSheet(ORDER_TYPES_SHEET)}
          style={[headerStyles.heading, styles.heading]}
        >
          <HeaderTitle accessibilityRole={undefined} beside={width * 0.34 + 40} style={styles.text}>
            {heading}
          </HeaderTitle>
          <DownTriangleIcon width={12} height={8} filledColor={colors.secondaryBlack} />
        </Pressable>
      </View>
      <View style={styles.buttons}>
        {quietOrders && <OTPOrderCount {...quietOrders} />}
        {onTour && (
          <IconButton label="Dashboard tour" onPress={onTour} style={headerStyles.headerBtn}>
            <SignpostIcon width={24} height={24} filledColor={colors.secondaryBlack} />
          </IconButton>
        )}
        {onSearch && (
          <IconButton label="Search" onPress={onSearch} style={headerStyles.headerBtn}>
            <SearchIcon width={22} height={22} filledColor={colors.secondaryBlack} />
          </IconButton>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 1, maxWidth: '66%' },
  heading: { minHeight: 45, gap: 8 },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
});
