import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { accepted, ApiCall, COMMON_FAILURE, rowsOf } from '@/core/api';
import { openConversation } from '@/core/helpers';
import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { Transaction } from '@/core/records';
import { useSeller } from '@/core/store';
import { colors, fonts, layoutStyles } from '@/core/theme';
import { clientOf } from '@/domain/clientName';
import { Pressable } from '@/widgets';

import { amountsOf, paidOn, shortName, statusWord } from './rules';

async function openOrderConversation(orderId: number, isHere: () => boolean) {
  const reply = await ApiCall.getOrderDetails(orderId);
  // Whoever has gone on meanwhile isn't called back.
  if (!isHere() || !accepted(reply)) return;
  const order = rowsOf(reply)?.[0];
  if (!order) return ShowMessage.message(COMMON_FAILURE);
  openConversation(orderId, clientOf(orderId, order));
}

/** A payment; it leads to its order. */
export function TransactionBlock({ item }: { item: Transaction }) {
  const navigation = useNavigation();
  const [send, busy] = useSend(`order ${item.order_id}`);
  const ownCurrency = useSeller((seller) => seller?.currency);
  const { own, gst, rate } = amountsOf(item, ownCurrency);
  const name = shortName(item.buyer_name);

  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={busy}
      onPress={() => void send(() => openOrderConversation(item.order_id, navigation.isFocused))}
      style={({ pressed }) => [styles.block, pressed && styles.pressed]}
    >
      <View style={styles.line}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.amount}>{own}</Text>
      </View>
      <View style={styles.line}>
        <View style={styles.order}>
          <Text style={styles.small}>{item.order_id}</Text>
          <Text style={styles.chip}>{statusWord(item.type)}</Text>
        </View>
        <Text style={styles.small}>{paidOn(item.payment_date)}</Text>
      </View>
      {gst && (
        <View style={styles.line}>
          <Text style={styles.small}>{gst}</Text>
          <Text style={styles.small}>{rate}</Text>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: 6,
    paddingVertical: 14,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDivisionColor,
  },
  pressed: { backgroundColor: colors.bgQuinary },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  name: { ...layoutStyles.primaryBoldText, flexShrink: 1 },
  amount: { ...layoutStyles.primaryBoldText, fontFamily: fonts.bodySemiBold },
  order: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  small: { ...layoutStyles.regularTxtExtraSmall, color: colors.fontColorOne },
  chip: {
    ...layoutStyles.regularTxtExtraSmall,
    fontFamily: fonts.bodyMedium,
    fontSize: fonts.paraSizeFive,
    lineHeight: fonts.lineHeightParaSizeFive,
    color: colors.black,
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderRadius: 11,
    overflow: 'hidden',
    backgroundColor: colors.mintColor,
  },
});
