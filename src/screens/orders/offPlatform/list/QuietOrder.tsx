/*
 * Draws one order of the quiet list and reports presses to its parent; it changes no data itself.
 * The client's picture, name and answer button share the first line. The pending tag with the days
 * left, the answers given so far and the marketplace's message follow as far as the order has
 * them. What it shows is derived from the order, the seller in the store and a clock read when the
 * row appears.
 */
import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { openConversation } from '@/core/helpers';
import type { QuietOtpOrder } from '@/core/records';
import { useSeller } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { initials } from '@/domain/clientName';
import { ClockIcon } from '@/icons';
import { ChatProfileImg, Pressable } from '@/widgets';

import { CounterOTP } from '../counter';
import { MarketplaceMessage } from '../MarketplaceMessage';
import { answersOf, daysRemaining } from '../rules';

import { AnswerChips } from './AnswerChips';
import type { NumberedAnswer } from './SubmittedCounterModal';

export interface QuietOrderActions {
  /** The order's conversation has been opened. */
  onOpened: () => void;
  /**
   * Gets the whole order, since the form that opens for it takes the id, both names and the
   * message from there.
   */
  onAnswer: (order: QuietOtpOrder) => void;
  onShowAnswer: (answer: NumberedAnswer) => void;
}

interface Props extends QuietOrderActions {
  order: QuietOtpOrder;
  mayAnswer: boolean;
}

export function QuietOrder({ order, mayAnswer, onOpened, onAnswer, onShowAnswer }: Props) {
  const { order_id, buyer_first_name: first, buyer_last_name: last } = order;
  const seller = useSeller();
  // The clock is read once, as the row mounts, so later renders count from the same moment and the
  // days can't change under the reader.
  const [now] = useState(() => new Date());
  const { fontScale } = useWindowDimensions();
  // A flag that is missing or null counts as read. The order held here isn't altered by marking it
  // as read, so the highlight stays until the list is fetched again.
  const isUnread = order.is_cs_message_read === 0;
  const answers = answersOf(order);
  // The first entry alone decides, and an order without answers isn't pending.
  const isPending = answers[0]?.counter_type === 'before_qotp';
  // Undefined once the automation date has passed, hence the comparisons with undefined below.
  // With that date at 10 March 09:00 and now at 9 March 09:00:01, an ordinary seller has until 12
  // March 09:00, which is 2 whole days.
  const days = daysRemaining(order, seller, now);

  return (
    <View
      testID="quiet order"
      style={[styles.row, seller?.artist_type !== 'non_mural' && styles.framed, isUnread && styles.unread]}
    >
      <View style={styles.line}>
        <ChatProfileImg firstName={first} lastName={last} statusCode="chat" />
        <Pressable
          accessibilityRole="button"
          onPress={() => {
            // The conversation is asked for before the parent hears of it: in `QuietOrders` the
            // callback closes the list, and this row goes with it.
            openConversation(order_id);
            onOpened();
          }}
          // Where a name finds no room beside it, the button goes below.
          style={[styles.client, { minWidth: 80 * fontScale }]}
        >
          <Text numberOfLines={1} style={styles.name}>
            {`${first ?? ''}  ${initials('', last)}`}
          </Text>
          <Text style={layoutStyles.regularTxtExtraSmall}>#{order_id}</Text>
        </Pressable>
        {mayAnswer && (
          <CounterOTP
            source="topbar-modal"
            item={order}
            counterSubmitted={(order.counter_otp ?? 0) >= 1}
            onPress={() => onAnswer(order)}
          />
        )}
      </View>
      {(isPending || days !== undefined) && (
        <View style={styles.line}>
          {isPending && <Text style={styles.tag}>Quiet Off Platform Pending</Text>}
          {days !== undefined && (
            <View style={styles.days}>
              <ClockIcon width={10} height={10} filledColor={colors.black} />
              <Text style={styles.small}>{days} days remaining</Text>
            </View>
          )}
        </View>
      )}
      {answers.length > 0 && <AnswerChips answers={answers} onPress={onShowAnswer} />}
      <MarketplaceMessage text={order.cs_otp_message} isUnread={isUnread} />
    </View>
  );
}

/**
 * Stands outside the sheet because `tag` spreads it, and entries of one object literal can't refer
 * to each other.
 */
const small = { ...layoutStyles.regularTxtExtraSmall, fontSize: 12, lineHeight: 18, color: colors.black };

const styles = StyleSheet.create({
  row: { gap: 8, marginBottom: 4 },
  framed: {
    padding: 10,
    borderWidth: 1,
    borderColor: colors.black,
    borderRadius: 10,
    backgroundColor: colors.bgQuinary,
  },
  unread: { backgroundColor: '#f2bd5757' },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  client: { flex: 1 },
  name: { ...layoutStyles.regularTxtSmall, ...layoutStyles.semiBoldTxt },
  tag: {
    ...small,
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderRadius: 11,
    overflow: 'hidden',
    backgroundColor: colors.secondary,
  },
  days: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  small,
});
