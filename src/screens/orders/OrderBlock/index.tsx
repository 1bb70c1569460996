import { PixelRatio, StyleSheet, Text, View } from 'react-native';

import { open } from '@/core/navigation';
import type { OrderSummary } from '@/core/records';
import { getState, useSeller, useStore } from '@/core/store';
import { colors, fonts, growth } from '@/core/theme';
import { orderTitle } from '@/domain/clientName';
import { ChatProfileImg, OrderStatus, Pressable, statusWord, TimeAgo } from '@/widgets';
import { useMark } from '@/widgets/spotlight';

import { agoNow, conversationParams, latestActivity, previewOf, saidOf } from '../preview';
import { unreadCount } from '../rules';

import { columns } from './columns';
import { DraftMark } from './DraftMark';
import { isMarked, Markers } from './Markers';
import { PreviewLine } from './PreviewLine';
import { Unread } from './Unread';

interface Props {
  item: OrderSummary;
  /** The tour points at it. */
  isLit: boolean;
  /** When it changes, the row works out its time again. */
  flag: number;
  onFlagPress: (order: OrderSummary) => void;
}

/** One client conversation in the list. */
export function OrderBlock({ item, isLit, flag, onFlagPress }: Props) {
  const { order_id, user_first, user_last, order_status, job_id } = item;
  const mark = useMark(isLit ? 'firstOrder' : undefined);
  const hasDraft = useStore((state) => order_id in state.ordersDraftMessageList);
  // Until the seller's record has come, no more is shown than to those who see the least.
  const tier = useSeller((seller) => (seller ? seller.subscription_role : 'unknown'));
  const preview = previewOf(item, tier);
  const ago = agoNow(latestActivity(item), flag);
  const status = statusWord(order_status);
  const unread = unreadCount(item);
  const hasMarks = isMarked(item);
  const hasJob = job_id != null && item.type_of_order !== 'send_message';
  const name = (
    <Text numberOfLines={1} maxFontSizeMultiplier={growth.large} style={styles.name}>
      {orderTitle(user_first?.trim(), user_last, order_id)}
    </Text>
  );

  return (
    <>
      <Pressable
        ref={mark}
        testID="order"
        accessibilityRole="button"
        accessibilityLabel={saidOf(item, { status, hasDraft, preview: preview.text, ago })}
        onPress={() => open('OrderConversation', conversationParams(item, getState().orderStatusList))}
        style={({ pressed }) => [columns.row, pressed && styles.pressed]}
      >
        <View style={columns.left}>
          <ChatProfileImg
            img={item.user_profile}
            firstName={user_first}
            lastName={user_last}
            statusCode={order_status}
          />
          <OrderStatus order_status={order_status} />
        </View>
        <View style={columns.middle}>
          {hasDraft ? (
            <View style={styles.nameLine}>
              {name}
              <DraftMark />
            </View>
          ) : (
            name
          )}
          <PreviewLine {...preview} isUnread={unread !== 0} />
          {hasJob && (
            <Text numberOfLines={1} maxFontSizeMultiplier={growth.large} style={styles.job}>
              Job Id: #{job_id}
            </Text>
          )}
        </View>
        <TimeAgo label={ago} style={[columns.right, hasJob ? styles.ofThree : styles.ofTwo]} />
        {!hasMarks && unread !== 0 && (
          <Unread count={unread} style={[styles.unread, hasJob && styles.unreadOfThree]} />
        )}
      </Pressable>
      {/* Beside the row's button, not in it: screen readers don't find buttons within a button. */}
      {hasMarks && (
        <Markers
          item={item}
          onFlagPress={onFlagPress}
          style={[styles.markers, hasJob && styles.markersOfThree]}
        />
      )}
    </>
  );
}

/** Its height, in whose middle the lines beside it stand. */
const PICTURE = 60;

const grown = Math.min(PixelRatio.getFontScale(), growth.large);

const styles = StyleSheet.create({
  pressed: { backgroundColor: colors.secondaryPrimary },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: {
    flexShrink: 1,
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeThree,
    lineHeight: fonts.lineHeightParaSizeThree,
    color: colors.black,
    textTransform: 'capitalize',
  },
  job: {
    fontFamily: fonts.bodyRegular,
    fontSize: fonts.paraSizeFive,
    lineHeight: fonts.lineHeightParaSizeFive,
    color: colors.bgTernary,
  },
  // The time stands on the name's line, whether two lines or three stand beside the picture.
  ofTwo: { paddingTop: Math.max(0, PICTURE - 40 * grown) / 2 },
  ofThree: { paddingTop: Math.max(0, PICTURE - 58 * grown) / 2 },
  // On the preview's line, which grows away from the top with large text.
  markers: { position: 'absolute', bottom: 16, right: 12, height: 30 },
  markersOfThree: { bottom: 25 },
  // In the middle of the same line.
  unread: { position: 'absolute', bottom: 20, right: 12 },
  unreadOfThree: { bottom: 29 },
});
