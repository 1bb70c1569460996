import { StyleSheet, Text } from 'react-native';

import { textOf } from '@/core/helpers';
import { open } from '@/core/navigation';
import type { BuyArtSale } from '@/core/records';
import { getSeller, getState } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { orderTitle } from '@/domain/clientName';
import { isPresent } from '@/domain/orderFacts';
import { ExternalLinkIcon } from '@/icons';
import { Pressable } from '@/widgets';

import { numberOf } from './rules';

function openOrder({ order_id, first_name, last_name, user_id }: BuyArtSale) {
  const userFirst = textOf(first_name).trim();
  const userLast = textOf(last_name).trim();
  open('OrderConversation', {
    title: orderTitle(userFirst, userLast, order_id!),
    orderId: order_id!,
    userFirst,
    userLast,
    userId: user_id,
    isRead: true,
    artistEmail: getSeller()?.email ?? undefined,
    orderStatusList: getState().orderStatusList,
  });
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
