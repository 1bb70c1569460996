import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { colors, layoutStyles } from '@/core/theme';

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
      <Svg width={22} height={22} viewBox="0 0 24 24" aria-hidden>
        <Path
          d="M12 3.2 22 20.5H2zM12 9.7v5M12 17.5v.01"
          fill="none"
          stroke={colors.primary}
          strokeWidth={1.8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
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
