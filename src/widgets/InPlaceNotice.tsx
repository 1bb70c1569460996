import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { WarningIcon } from '@/icons';

interface Props {
  title?: string;
  style?: StyleProp<ViewStyle>;
  /** Texts in `layoutStyles.connectStripeInfoTxt`, and buttons. */
  children?: ReactNode;
}

/** Stands where the seller would write, and says why they can't. */
export const InPlaceNotice = ({ title, style, children }: Props) => (
  <View
    role="note"
    accessibilityLabel={title}
    style={[layoutStyles.connectStripeTxtWrap, styles.notice, style]}
  >
    <View style={styles.row}>
      <WarningIcon width={22} height={22} filledColor={colors.primary} />
      <View style={styles.body}>
        {title && (
          <Text accessibilityRole="header" style={layoutStyles.connectStripeTxt}>
            {title}
          </Text>
        )}
        {children}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  notice: { marginVertical: 8 },
  row: { flexDirection: 'row', gap: 10 },
  body: { flex: 1, gap: 4 },
});
