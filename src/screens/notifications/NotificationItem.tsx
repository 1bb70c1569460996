/*
 * Shows one notification as a row that can be pressed, with the client's picture or the logo on
 * the left and text, an optional question and the time on the right. A press is resolved by
 * `targetOf`, opens the matching screen and is then tracked. The row itself keeps only the moment
 * it was mounted.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { openConversation } from '@/core/helpers';
import { open } from '@/core/navigation';
import type { NotificationLog } from '@/core/records';
import { colors, fonts, layoutStyles } from '@/core/theme';
import { QuellaryLogoIcon } from '@/icons';
import { CounterOTP } from '@/screens/orders';
import { ChatProfileImg, Pressable } from '@/widgets';

import { isFromClient, targetOf, whenText } from './rules';
import { trackNotifications } from './track';

interface Props {
  data: NotificationLog;
  /** The seller wants to say how the order stands that the notification is about. */
  onAnswer: () => void;
}

/**
 * Conversations and web pages need an order or a link passed along; other routes open by name
 * alone. Without a target nothing opens, but the click is still tracked, and the tracking isn't
 * waited for.
 */
function handleNotificationClick(data: NotificationLog) {
  const target = targetOf(data);
  if (target?.route === 'OrderConversation') openConversation(target.orderId);
  else if (target?.route === 'WebViewScreen') open('WebViewScreen', { link: target.link });
  else if (target) open(target.route);
  void trackNotifications('click', data);
}

export function NotificationItem({ data, onAnswer }: Props) {
  // Fixed at mounting, so a later render measures the age of the notification from the same
  // moment.
  const [now] = useState(() => new Date());
  const isUnread = data.is_read === 0;
  // Must stay below `useState`, because hooks have to run in the same order on each render. A
  // notification without text takes up no row.
  if (!data.content) return null;

  // The pressable comes first and so lies beneath the rest. Picture, text and time ignore touches,
  // and `box-none` lets the right column pass them on while `CounterOTP` can still take its own.
  // The visible text is hidden from screen readers, since the pressable already has it as its
  // label.
  return (
    <View style={styles.row}>
      {/* Behind the row's content, not around it: screen readers don't find buttons within a button. */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={data.content}
        onPress={() => handleNotificationClick(data)}
        style={({ pressed }) => [
          StyleSheet.absoluteFill,
          pressed && styles.pressed,
          isUnread && styles.unread,
        ]}
      />
      <View aria-hidden pointerEvents="none">
        {isFromClient(data) ? (
          <ChatProfileImg firstName={data.first_name} lastName={data.last_name} />
        ) : (
          <View style={styles.logo}>
            <QuellaryLogoIcon width={40} height={40} />
          </View>
        )}
      </View>
      <View pointerEvents="box-none" style={styles.right}>
        <View aria-hidden pointerEvents="none">
          <Text style={[styles.content, isUnread && styles.unreadContent]}>{data.content}</Text>
        </View>
        {data.type === 'quite_otp_notification' && (
          <CounterOTP source="notifications" item={data} counterSubmitted={false} onPress={onAnswer} />
        )}
        <View pointerEvents="none">
          <Text style={styles.time}>{whenText(data.created_at, now)}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The radius of 25 is half the logo's 50, which makes a circle, and `overflow` clips the icon to
 * it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDivisionColor,
  },
  pressed: { backgroundColor: colors.secondaryPrimary },
  unread: { backgroundColor: '#dcdcdccc' },
  logo: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderWidth: 3,
    borderColor: colors.secondary,
    borderRadius: 25,
    overflow: 'hidden',
  },
  right: { flex: 1, gap: 4 },
  content: { ...layoutStyles.regularTxtSmall, fontFamily: fonts.bodyMedium },
  unreadContent: { fontFamily: fonts.bodyBold },
  time: { ...layoutStyles.regularTxtExtraSmall, color: colors.fontColorOne },
});
