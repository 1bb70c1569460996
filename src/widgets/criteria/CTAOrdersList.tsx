import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { openConversation } from '@/core/helpers';
import type { CtaListType, CtaOrderEntry } from '@/core/records';
import { getState } from '@/core/store';
import { fonts, layoutStyles } from '@/core/theme';
import { initials } from '@/domain/clientName';
import { RightIcon } from '@/icons';

import { ChatProfileImg } from '../ChatProfileImg';
import { EmptyState } from '../EmptyState';
import { IconButton } from '../IconButton';
import { Pressable } from '../Pressable';

interface Props {
  type: CtaListType;
  orderList: CtaOrderEntry[];
  /** Back to the criteria. */
  closeModal: () => void;
  /** An order has been opened. */
  closeMainModal: () => void;
}

const titles: Record<CtaListType, string> = {
  incompleted_orders: 'Incomplete Orders List',
  otp_orders: 'Jobs Not Completed on Platform Orders List',
  red_flag_orders: 'Red Flagged Orders List',
  blue_flag_orders: 'Orders List with late Reply',
};

/** The orders that keep the seller from meeting a criterion; a press on one opens its conversation. */
export function CTAOrdersList({ type, orderList, closeModal, closeMainModal }: Props) {
  useEffect(() => MixPanelTrack.ctaOrdersList(getState().sellerDetails, type), [type]);

  const show = (orderId: number) => {
    openConversation(orderId);
    closeMainModal();
  };
  return (
    <>
      <View style={styles.header}>
        <IconButton label="Back" onPress={closeModal} style={styles.back}>
          <RightIcon width={8} height={13} />
        </IconButton>
        <Text accessibilityRole="header" style={[layoutStyles.connectStripeTxt, styles.title]}>
          {titles[type]}
        </Text>
      </View>
      {orderList.map(({ order_id, first_name, last_name }) => (
        <View key={order_id} style={styles.order}>
          <ChatProfileImg firstName={first_name} lastName={last_name} />
          <Pressable accessibilityRole="button" onPress={() => show(order_id)} style={styles.names}>
            <Text numberOfLines={1} style={[layoutStyles.regularTxtSmall, styles.name]}>
              {`${first_name ?? ''}  ${initials('', last_name)}`}
            </Text>
            <Text style={layoutStyles.regularTxtExtraSmall}>#{order_id}</Text>
          </Pressable>
        </View>
      ))}
      {!orderList.length && <EmptyState title="Oops! No Data Found." />}
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', marginLeft: -12, marginRight: 20, marginBottom: 16 },
  back: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    minHeight: 40,
    transform: [{ rotate: '180deg' }],
  },
  title: { flex: 1 },
  order: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  names: { flex: 1 },
  name: { fontFamily: fonts.bodySemiBold },
});
