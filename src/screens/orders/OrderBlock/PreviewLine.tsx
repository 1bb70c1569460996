import { StyleSheet, Text, View } from 'react-native';

import type { OrderSummary } from '@/core/records';
import { useSeller } from '@/core/store';
import { colors, fonts } from '@/core/theme';
import { MissedCallIcon, PhoneIcon } from '@/icons';

import { previewOf } from '../preview';

export function PreviewLine({ item }: { item: OrderSummary }) {
  // Until the seller's record has come, no more is shown than to those who see the least.
  const tier = useSeller((seller) => (seller ? seller.subscription_role : 'unknown'));
  const { text, call } = previewOf(item, tier);
  const line = (
    <Text numberOfLines={1} style={Number(item.is_read) ? styles.unread : styles.text}>
      {text}
    </Text>
  );
  if (!call) return line;
  return (
    <View style={styles.call}>
      {call === 'answered' ? (
        <PhoneIcon width={12} height={12} filledColor="#00b300" />
      ) : (
        <MissedCallIcon width={10} height={10} />
      )}
      {line}
    </View>
  );
}

const text = {
  flexShrink: 1,
  fontFamily: fonts.bodyRegular,
  fontSize: fonts.paraSizeFour,
  lineHeight: fonts.lineHeightParaSizeFour,
  color: colors.fontColorOne,
};

const styles = StyleSheet.create({
  call: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text,
  unread: { ...text, fontFamily: fonts.bodyMedium, color: colors.secondaryBlack },
});
