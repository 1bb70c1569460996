/*
 * Draws grey shapes in the layout of the list that is still loading, so that little moves when the
 * real rows arrive. One small shape is the building block of the rows, the optional head and the
 * column labels. Screen readers get a single progress bar with a label.
 */
import { StyleSheet, View, type DimensionValue } from 'react-native';

import { colors } from '@/core/theme';

interface ShapeProps {
  width: DimensionValue;
  height: number;
  round?: number;
}

const Shape = ({ width, height, round = 4 }: ShapeProps) => (
  <View style={[styles.shape, { width, height, borderRadius: round }]} />
);

/**
 * The first square has the 80 by 80 of a real thumbnail, and the last shape takes the place of the
 * chip with the count.
 */
const Artwork = () => (
  <View style={styles.row}>
    <Shape width={80} height={80} round={8} />
    <Shape width={80} height={20} />
    <View style={styles.end}>
      <Shape width={60} height={40} round={8} />
    </View>
  </View>
);

/**
 * A radius of 25 on a side of 50 makes the first shape a circle.
 */
const Client = () => (
  <View style={styles.row}>
    <Shape width={50} height={50} round={25} />
    <Shape width={80} height={20} />
    <View style={styles.end}>
      <Shape width={60} height={20} />
    </View>
  </View>
);

const Head = () => (
  <View style={styles.row}>
    <Shape width={80} height={80} round={8} />
    <Shape width={100} height={15} />
    <Shape width={25} height={25} />
  </View>
);

interface Props {
  of: 'artworks' | 'clients';
  /**
   * Eight suit a whole screen; the dialog for one artwork asks for four.
   */
  rows?: number;
  /** Below the artwork that the list is about. */
  hasHead?: boolean;
}

/** Stands where a list of saved artworks, savers or followers will be. */
export const Placeholder = ({ of, rows = 8, hasHead = false }: Props) => (
  <View role="progressbar" accessibilityLabel="Loading" style={styles.list}>
    {hasHead && <Head />}
    <View style={styles.row}>
      <Shape width={of === 'artworks' ? 80 : 120} height={15} />
      <View style={styles.end}>
        <Shape width={of === 'artworks' ? 120 : 100} height={15} />
      </View>
    </View>
    {Array.from({ length: rows }, (_, row) =>
      of === 'artworks' ? <Artwork key={row} /> : <Client key={row} />,
    )}
  </View>
);

/**
 * Rows that don't fit are cut off by the hidden overflow, so their number needn't match the
 * height. The automatic margin pushes the last shape to the right edge.
 */
const styles = StyleSheet.create({
  list: { flex: 1, gap: 20, paddingVertical: 14, paddingHorizontal: '5%', overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  end: { marginLeft: 'auto' },
  shape: { backgroundColor: colors.bgPrimary },
});
