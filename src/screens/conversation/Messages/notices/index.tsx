/*
 * Gathers the facts about an order from several hooks, lets `noticesOf` turn them into a list of
 * notices, and draws these in a box of limited height. Pressing the form part of a notice opens
 * `CounterForm`, and which notice was pressed decides the variant of that form. Closing it loads
 * the seller's answers again. The reminder about a pending payment is first a dialog; once that is
 * closed, it becomes one of the notices.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useSeller } from '@/core/store';
import { colors, fonts } from '@/core/theme';
import { useOpenOrder } from '@/screens/openOrder';
import { CounterForm, CounterOTP } from '@/screens/orders';
import { Pressable } from '@/widgets';

import { Bounded } from '../Bounded';
import type { Conversation } from '../createConversation';

import { CanvasOrderModal } from './CanvasOrderModal';
import { noticesOf } from './rules';
import { useCanvasReminder } from './useCanvasReminder';
import { useOffPlatform } from './useOffPlatform';

interface Props {
  conversation: Conversation;
  keyboardVisible: boolean;
}

/** What the marketplace has to say about the order. */
export function OrderNotices({ conversation, keyboardVisible }: Props) {
  const { order, orderId, dummyOrder, paid, offers } = useOpenOrder();
  // What is left in `offPlatform` is `isQuiet`, `clockAlertDays` and `awaitsReview`, named just as
  // `noticesOf` expects them, so they can be spread into its argument.
  const { counterSubmitted, reCallApi, ...offPlatform } = useOffPlatform(conversation);
  const seller = useSeller();
  // One switch for all notices: folding one cuts each of them to a single line and takes the form
  // parts away, even for a notice without a toggle of its own.
  const [otpFullShow, showFull] = useState(true);
  // Undefined while no form is open. Otherwise it tells which notice was answered: 'flagged' for
  // the clock, 'quiet' for the other one with a form.
  const [answered, setAnswered] = useState<'quiet' | 'flagged'>();
  // Offers that haven't loaded count as none, so no reminder shows before they are there.
  const canvas = useCanvasReminder(order, offers.data ?? []);
  // This has to stay below the hooks, which must run in the same order on each render, with or
  // without an order.
  if (!order) return null;

  // An open form counts as `counterModalVisible`, which keeps the quiet and clock notices in place
  // while its keyboard is up.
  const notices = noticesOf({
    ...offPlatform,
    paid,
    showCanvasNudge: canvas.showCanvasNudge,
    order,
    seller,
    keyboardVisible,
    counterModalVisible: answered !== undefined,
  });
  return (
    <>
      <Bounded most={0.35}>
        {notices.map((notice) => (
          <View key={notice.kind} role="note" style={styles.notice}>
            <Text numberOfLines={otpFullShow ? undefined : 1} style={styles.text}>
              <Text style={styles.lead}>Important:</Text> {notice.text}
            </Text>
            {notice.hasForm && otpFullShow && (
              <CounterOTP
                source="order-conversation"
                item={notice.kind === 'clock' ? undefined : order}
                counterSubmitted={counterSubmitted}
                onPress={() => setAnswered(notice.kind === 'clock' ? 'flagged' : 'quiet')}
              />
            )}
            {notice.hasToggle && (
              <Pressable
                accessibilityRole="button"
                onPress={() => showFull(!otpFullShow)}
                style={styles.toggle}
              >
                <Text style={[styles.text, styles.underlined]}>
                  {otpFullShow ? 'Show Less' : 'Show More'}
                </Text>
              </Pressable>
            )}
          </View>
        ))}
      </Bounded>
      {answered && (
        <CounterForm
          source="order-conversation"
          order_id={orderId}
          buyerFirstName={order.first_name}
          buyerLastName={order.last_name}
          csMessage={order.cs_otp_message}
          isOffPlatformOnly={answered === 'flagged'}
          onClose={() => {
            // Clearing this takes the form off the screen.
            setAnswered(undefined);
            // The answers are fetched anew on each close, sent or not, so that `counterSubmitted`
            // follows what the server has.
            reCallApi();
          }}
        />
      )}
      {canvas.showCanvasOrderModal && !dummyOrder && (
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
