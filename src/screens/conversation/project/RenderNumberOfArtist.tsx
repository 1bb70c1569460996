/*
 * Renders the lines that clientInterest returns, each with a mark that explains it. There can be
 * none, one or two. The source changes only the looks: over the conversation the lines stand to
 * the right, with a smaller mark and limited font growth.
 */
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import type { OrderDetails } from '@/core/records';
import { useSeller } from '@/core/store';
import { growth } from '@/core/theme';
import { InfoMark } from '@/widgets';

import { clientInterest } from './rules';

/** Over the conversation a link stands right above it. */
const belowLink = { top: 2, bottom: 16, left: 17, right: 17 };

interface Props {
  order: OrderDetails | undefined;
  /** Over the conversation, or in the project's sheet. */
  source: 'detailsTop' | 'actionSheet';
  isOutsideMembership: boolean;
  style: StyleProp<TextStyle>;
}

/**
 * The store hook has to run before the return for a missing order, because hooks must be called in
 * the same order on every render.
 */
export function RenderNumberOfArtist({ order, source, isOutsideMembership, style }: Props) {
  const seller = useSeller();
  if (!order) return null;
  // A mark 10 points in size becomes a touch target of 44 by 28 through belowLink, with just 2 of
  // those points reaching upwards.
  const inSheet = source === 'actionSheet';

  return clientInterest(order, seller, isOutsideMembership).map(({ text, meaning }) => (
    <View key={text} style={[styles.line, !inSheet && styles.right]}>
      <Text maxFontSizeMultiplier={inSheet ? undefined : growth.inPlace} style={style}>
        {text}
      </Text>
      <InfoMark
        text={meaning}
        placement="bottom"
        size={inSheet ? 15 : 10}
        hitSlop={inSheet ? undefined : belowLink}
        style={[styles.mark, inSheet && styles.inSheet]}
      />
    </View>
  ));
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  mark: { marginLeft: 8 },
  inSheet: { marginBottom: 16 },
});
