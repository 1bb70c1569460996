import { StyleSheet, Text } from 'react-native';

import type { ServerText } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';

interface Props {
  text: ServerText | undefined;
  /** The seller sees it for the first time. */
  isUnread?: boolean;
}

/** What the marketplace's team has written about an order, if anything. */
export function MarketplaceMessage({ text, isUnread }: Props) {
  if (!text?.trim()) return null;
  return (
    <Text style={styles.panel}>
      <Text style={layoutStyles.boldTxt}>Quellary Message - </Text> {text}{' '}
      {isUnread && <Text style={layoutStyles.boldTxt}> - (Unread Message)</Text>}
    </Text>
  );
}

const styles = StyleSheet.create({
  panel: {
    ...layoutStyles.regularTxtExtraSmall,
    padding: 10,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: colors.sungoldColor,
    color: colors.black,
  },
});
