import { StyleSheet, Text, View } from 'react-native';

import type { Review } from '@/core/records';
import { colors, fonts, growth, layoutStyles } from '@/core/theme';
import { Ratings } from '@/widgets';

import { averagesOf } from './rules';

const GOLD = '#fec91e';

interface RowProps {
  label: string;
  average: string | null;
}

const Row = ({ label, average }: RowProps) => (
  <View style={styles.row}>
    <Text maxFontSizeMultiplier={growth.large} style={[layoutStyles.regularTxtExtraSmall, styles.half]}>
      {label}
    </Text>
    <View style={[styles.half, styles.stars]}>
      <Ratings rating={average} size={20} activeColor={GOLD} />
      <Text style={layoutStyles.regularTxtExtraSmall}>{average ?? 0}</Text>
    </View>
  </View>
);

/** What all reviews come to. */
export function Summary({ reviews }: { reviews: Review[] }) {
  const { overall, communication, completion, quality } = averagesOf(reviews);
  return (
    <View style={styles.summary}>
      <View style={styles.top}>
        <View style={styles.side}>
          <Text style={layoutStyles.regularTxtSmall}>Total Review</Text>
          <Text maxFontSizeMultiplier={growth.large} style={styles.figure}>
            {reviews.length}
          </Text>
          <Text style={layoutStyles.regularTxtExtraSmall}>{'Reviews by star\nRating'}</Text>
        </View>
        <View style={styles.between}>
          <View style={styles.upright} />
        </View>
        <View style={styles.side}>
          <Text style={layoutStyles.regularTxtSmall}>Average Rating</Text>
          <Text maxFontSizeMultiplier={growth.large} style={styles.figure}>
            {overall}
          </Text>
          <Ratings rating={overall} size={25} activeColor={GOLD} />
        </View>
      </View>
      <View style={styles.details}>
        <Text accessibilityRole="header" style={styles.heading}>
          Average Rating for
        </Text>
        <Row label="Ease and quality of communication" average={communication} />
        <Row label="Completion and delivery timeframes" average={completion} />
        <Row label="Quality of artwork" average={quality} />
      </View>
    </View>
  );
}

const RULE = '#ddd';

const styles = StyleSheet.create({
  summary: { paddingHorizontal: 15, paddingTop: 20 },
  top: { flexDirection: 'row' },
  side: { width: '45%', gap: 4 },
  between: { width: '10%', alignItems: 'center' },
  upright: { width: 1, flex: 1, backgroundColor: RULE },
  figure: {
    fontFamily: fonts.headingBold,
    fontSize: fonts.headingOne,
    lineHeight: fonts.lineHeightHeadingOne,
    color: colors.primary,
  },
  details: {
    gap: 10,
    marginVertical: 20,
    paddingVertical: 15,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: RULE,
  },
  heading: { fontFamily: fonts.bodySemiBold, fontSize: fonts.paraSizeThree, color: colors.primary },
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { width: '50%' },
  stars: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
