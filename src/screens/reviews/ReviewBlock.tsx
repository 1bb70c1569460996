import { StyleSheet, Text, View } from 'react-native';

import { formatDate } from '@/core/dates';
import { open } from '@/core/navigation';
import type { Review } from '@/core/records';
import { buttonStyles, colors, fonts, layoutStyles } from '@/core/theme';
import { orderTitle } from '@/domain/clientName';
import { isPresent } from '@/domain/orderFacts';
import { ShareIcon } from '@/icons';
import { linksOf, ShowAttachment } from '@/screens/attachments';
import { BusyButton, Pressable, Ratings } from '@/widgets';

import { reviewerOf } from './rules';

function openOrder(orderId: number, { first_name, last_name, user_id, email }: Review) {
  open('OrderConversation', {
    title: orderTitle(first_name, last_name, orderId),
    orderId,
    userFirst: first_name ?? undefined,
    userLast: last_name ?? undefined,
    userId: user_id ?? undefined,
    isRead: true,
    artistEmail: email ?? undefined,
  });
}

interface Props {
  review: Review;
  onShare: () => void;
}

export function ReviewBlock({ review, onShare }: Props) {
  const { order_id, ratings } = review;
  const links = linksOf(review.uploaded_img);
  return (
    <View style={[layoutStyles.boxShadowCustom, styles.card]}>
      <View style={styles.line}>
        <Text style={styles.name}>{reviewerOf(review)}</Text>
        <Text style={styles.date}>{formatDate(review.created_date, 'DD-MM-YYYY')}</Text>
      </View>
      <View style={styles.stars}>
        <Ratings rating={ratings} size={27} activeColor="#fec91e" />
        <Text style={layoutStyles.regularTxtSmall}>{`(${ratings ?? 0})`}</Text>
        {isPresent(order_id) && (
          <Pressable accessibilityRole="link" onPress={() => openOrder(order_id!, review)}>
            <Text style={styles.order}>{`#${order_id}`}</Text>
          </Pressable>
        )}
      </View>
      {review.type === 'public' && <Text style={styles.badge}>Public</Text>}
      <Text style={styles.feedback}>{review.feedback}</Text>
      {links.length > 0 && (
        <View style={styles.files}>
          <ShowAttachment arrayOfAttachments={links} />
        </View>
      )}
      <BusyButton
        label="Share"
        variant="btnSecondary"
        icon={<ShareIcon width={20} height={20} filledColor={colors.black} />}
        onPress={onShare}
        style={styles.share}
        textStyle={buttonStyles.btntxtSmall}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 15, marginBottom: 15, padding: 15, gap: 10, borderRadius: 8 },
  // The date goes below a name that needs the line.
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  name: {
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeTwo,
    color: colors.primary,
  },
  date: { ...layoutStyles.regularTxtExtraSmall, color: colors.bgSecondary },
  stars: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  order: { ...layoutStyles.regularTxtSmall, color: colors.cerulean },
  badge: {
    ...layoutStyles.regularTxtExtraSmall,
    alignSelf: 'flex-start',
    minWidth: 70,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: colors.lemonColor,
    color: colors.black,
    textAlign: 'center',
  },
  feedback: {
    fontFamily: fonts.bodySecondaryFont,
    fontSize: fonts.paraSizeThree,
    lineHeight: fonts.lineHeightParaSizeTwo,
    color: colors.fontColorTwo,
  },
  files: { flexDirection: 'row', flexWrap: 'wrap' },
  share: { width: '50%', minHeight: 45, alignSelf: 'flex-end', gap: 8, marginVertical: 0 },
});
