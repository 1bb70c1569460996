/*
 * Puts a heading above the tracking steps where they stand in the page itself and not in the
 * sheet.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { ScanEvent } from '@/core/records';
import { layoutStyles } from '@/core/theme';

import { RenderTrackingSteps } from './RenderTrackingSteps';

/**
 * `indented` isn't passed, so the steps line up with the heading.
 */
export const InlineSteps = ({ scans, onMore }: { scans: ScanEvent[]; onMore: () => void }) => (
  <View style={layoutStyles.mt20}>
    <Text accessibilityRole="header" style={styles.title}>
      Tracking Status
    </Text>
    <RenderTrackingSteps scans={scans} onMore={onMore} />
  </View>
);

const styles = StyleSheet.create({
  title: {
    ...layoutStyles.primaryBoldText,
    textTransform: 'capitalize',
    marginBottom: 10,
  },
});
