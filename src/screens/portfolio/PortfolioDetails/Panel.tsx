import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { PortfolioImage } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';
import { withoutSize } from '@/domain/artworks';
import { RightIcon, WarningIcon } from '@/icons';
import { Pressable } from '@/widgets';

interface Props {
  artwork: PortfolioImage;
  onEdit: () => void;
  /** What can be done with it. */
  children: ReactNode;
}

/** What is known about the artwork on top of the stack. */
export const Panel = ({ artwork, onEdit, children }: Props) => (
  <View style={styles.panel}>
    <View style={styles.texts}>
      <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
        {artwork.image_title}
      </Text>
      {!!artwork.image_description && (
        <Text numberOfLines={2} style={layoutStyles.regularTxtExtraSmall}>
          {artwork.image_description}
        </Text>
      )}
      {withoutSize(artwork) && (
        <Pressable accessibilityRole="button" hitSlop={6} onPress={onEdit} style={styles.line}>
          <WarningIcon width={14} height={14} filledColor={colors.customRed} />
          <Text style={[layoutStyles.regularTxtExtraSmall, layoutStyles.redTxt]}>Dimensions Missing</Text>
        </Pressable>
      )}
      {!!artwork.sub_images_count && (
        <Pressable accessibilityRole="button" hitSlop={6} onPress={onEdit} style={styles.line}>
          <Text style={[layoutStyles.regularTxtExtraSmall, layoutStyles.textDecorationUnderline]}>
            {`Contains ${artwork.sub_images_count} Sub-Images`}
          </Text>
          <RightIcon width={10} height={10} />
        </Pressable>
      )}
    </View>
    <View style={styles.actions}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    gap: 12,
    // The pictures stay where they are, however much is said about each.
    minHeight: 124,
    paddingHorizontal: '5%',
    paddingTop: 16,
  },
  texts: { flex: 1, gap: 4 },
  title: { ...layoutStyles.regularTxtSmall, ...layoutStyles.semiBoldTxt },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  actions: { alignItems: 'flex-end', gap: 8 },
});
