import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { useSeller } from '@/core/store';
import { colors, fonts } from '@/core/theme';
import { useOpenOrder } from '@/screens/openOrder';
import { CounterOTP } from '@/screens/orders';

import { CanvasOrderModal } from './CanvasOrderModal';
import { noticesOf } from './rules';
import { useCanvasReminder } from './useCanvasReminder';

export function OrderNotices({ keyboardVisible }: { keyboardVisible: boolean }) {
  const { order, orderId, state } = useOpenOrder();
  const seller = useSeller();
  const [otpFullShow, showFull] = useState(true);
  const [counterModalVisible, setCounterModalVisible] = useState(false);
  const canvas = useCanvasReminder(order, state.offerList);
  if (!order) return null;

  const notices = noticesOf({
    ...state,
    showCanvasNudge: canvas.showCanvasNudge,
    order,
    seller,
    hasForms: CounterOTP !== undefined,
    keyboardVisible,
    counterModalVisible,
  });
  return (
    <>
      {notices.map((notice) => (
        <View key={notice.kind} role="note" style={styles.notice}>
          <Text numberOfLines={otpFullShow ? undefined : 1} style={styles.text}>
            <Text style={styles.lead}>Important:</Text> {notice.text}
          </Text>
          {notice.hasForm && otpFullShow && CounterOTP && (
            <CounterOTP
              order_id={orderId}
              source="order-conversation"
              order={order}
              isOffPlatformOnly={notice.kind === 'clock'}
              counterSubmitted={state.counterOTPOrderStatus}
              reCallApi={state.getCounterOTPOrderDetail}
              setCounterState={setCounterModalVisible}
            />
          )}
          {notice.hasToggle && (
            <Pressable
              accessibilityRole="button"
              onPress={() => showFull(!otpFullShow)}
              style={styles.toggle}
            >
              <Text style={[styles.text, styles.underlined]}>{otpFullShow ? 'Show Less' : 'Show More'}</Text>
            </Pressable>
          )}
        </View>
      ))}
      {canvas.showCanvasOrderModal && (
        <CanvasOrderModal
          modalVisible
          closeModal={canvas.handleCanvasOrderModal}
          orderId={order.order_id}
          sellerDetails={seller ? [seller] : []}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  notice: { paddingVertical: 8, paddingHorizontal: 16, backgroundColor: colors.sungoldColor },
  text: {
    fontFamily: fonts.bodyRegular,
    fontSize: fonts.paraSizeFive,
    lineHeight: fonts.lineHeightParaSizeFive,
    color: colors.black,
  },
  lead: { fontFamily: fonts.bodyBold },
  toggle: { alignSelf: 'flex-end', paddingTop: 4 },
  underlined: { textDecorationLine: 'underline' },
});
