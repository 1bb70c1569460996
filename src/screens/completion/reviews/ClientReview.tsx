import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { open } from '@/core/navigation';
import type { Review } from '@/core/records';
import { colors, fonts, layoutStyles } from '@/core/theme';
import { WatchReviewIcon } from '@/icons';
import { useOpenOrder } from '@/screens/openOrder';
import { CentredText, InfoMark, Pressable, Ratings, TextLink } from '@/widgets';

import { reviewTitle } from './rules';

interface LineProps {
  onPress?: () => void;
  children?: ReactNode;
}

function Line({ onPress, children }: LineProps) {
  const { userFirst, userLast } = useOpenOrder();
  return (
    <View style={styles.line}>
      <TextLink
        accessibilityRole={onPress && 'button'}
        onPress={onPress}
        style={layoutStyles.regularTxtSmall}
      >
        {reviewTitle(userFirst, userLast)}
      </TextLink>
      {children}
    </View>
  );
}

/** How the client liked it, or that this isn't known yet. */
export function ClientReview({ review }: { review: Review | undefined }) {
  if (!review) {
    return (
      <View style={[layoutStyles.boxShadowCustom, styles.card]}>
        <WatchReviewIcon width={25} height={25} filledColor={colors.fontColorTwo} />
        <CentredText style={styles.title}>Review is Pending</CentredText>
        <Line>
          <InfoMark text="Review email sent" size={20} />
        </Line>
      </View>
    );
  }
  const feedback = review.feedback ?? '';
  const openReviews = () => open('Reviews');
  return (
    <Pressable
      // As one button it would hide the mark inside from people who can't see it.
      accessible={false}
      onPress={openReviews}
      style={[layoutStyles.boxShadowCustom, styles.card]}
    >
      <Text style={styles.title}>{review.ratings}</Text>
      <Ratings rating={review.ratings} size={22} activeColor="#fec91e" />
      <Line onPress={openReviews}>{feedback !== '' && <InfoMark text={feedback} size={14} />}</Line>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 6, marginHorizontal: '5%', padding: 20 },
  title: { fontFamily: fonts.bodySemiBold, fontSize: fonts.paraSizeOne, color: colors.primary },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
