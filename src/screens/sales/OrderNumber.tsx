import { StyleSheet, Text } from 'react-native';

import { openConversation } from '@/core/helpers';
import type { BuyArtSale } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';
import { clientOf } from '@/domain/clientName';
import { isPresent } from '@/domain/orderFacts';
import { ExternalLinkIcon } from '@/icons';
import { Pressable } from '@/widgets';

import { numberOf } from './rules';

function openOrder({ order_id, first_name, last_name, user_id }: BuyArtSale) {
  const [first, last] = [first_name, last_name].map((name) => (name ?? '').trim());
  openConversation(order_id!, clientOf(order_id!, { first_name: first, last_name: last, user_id }));
}

/** Leads to the conversation with the client, where there is one. */
export function OrderNumber({ sale }: { sale: BuyArtSale }) {
  const text = (
    <Text style={layoutStyles.regularTxtSmall}>
      <Text style={layoutStyles.semiBoldTxt}>Order No:</Text>
      {` #${numberOf(sale)}`}
    </Text>
  );
  if (!isPresent(sale.order_id)) return text;
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => openOrder(sale)}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      {text}
      <ExternalLinkIcon width={12} height={12} filledColor={colors.black} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 },
  pressed: { opacity: 0.6 },
});
