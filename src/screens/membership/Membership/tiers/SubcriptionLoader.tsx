/*
 * Draws grey bars in the rough shape of four tier cards while the memberships load. Screen readers
 * get one progress bar with a label.
 */
import { StyleSheet, View, type DimensionValue } from 'react-native';

import { Shape } from '@/widgets';

/**
 * Widths may be percentages of the block; heights are fixed numbers.
 */
const Bar = ({ width, height }: { width: DimensionValue; height: number }) => (
  <Shape width={width} height={height} radius={4} />
);

/**
 * The uneven widths suggest headings, buttons and lines of text.
 */
const Block = () => (
  <View style={styles.block}>
    <Bar width="30%" height={14} />
    <Bar width="45%" height={14} />
    <Bar width="100%" height={24} />
    <Bar width="100%" height={24} />
    <Bar width="90%" height={12} />
    <Bar width="80%" height={12} />
    <Bar width="85%" height={12} />
    <Bar width="100%" height={60} />
  </View>
);

/** Stands where the tiers will be. */
export const SubcriptionLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading the memberships">
    <Block />
    <Block />
    <Block />
    <Block />
  </View>
);

const styles = StyleSheet.create({ block: { gap: 10, marginBottom: 30 } });
