import type { Ref } from 'react';
import { PixelRatio, StyleSheet, Text, View } from 'react-native';

import type { Review } from '@/core/records';
import { colors, fonts } from '@/core/theme';
import { QuellaryMarkIcon } from '@/icons';
import { Ratings } from '@/widgets';

import { projectLine } from './rules';

/** On the screen. */
const SIDE = 300;
/** The least that looks sharp where artists post it. */
const PIXELS = 1080;

/** All lengths are for a picture as large as on the screen. */
const scale = PIXELS / PixelRatio.get() / SIDE;

interface Props {
  review: Review;
  ref: Ref<View>;
}

/**
 * A review as a square picture. It is laid out as large as it is posted and only shown smaller, so that the
 * letters are drawn anew and not enlarged.
 */
export const ReviewPicture = ({ review, ref }: Props) => (
  <View style={styles.frame}>
    <View style={styles.smaller}>
      <View ref={ref} collapsable={false} style={styles.picture}>
        <View style={styles.stars}>
          <Ratings rating={review.ratings} size={20 * scale} activeColor="#fec91e" />
        </View>
        <View style={styles.box}>
          <Text allowFontScaling={false} numberOfLines={5} style={styles.feedback}>
            {review.feedback}
          </Text>
        </View>
        <View style={styles.footer}>
          <View style={styles.logo}>
            <QuellaryMarkIcon width={60 * scale} height={50 * scale} filledColor={colors.white} />
          </View>
          <View style={styles.project}>
            <Text allowFontScaling={false} style={styles.line}>
              {`Review for ${review.seller_first_name ?? ''}`}
            </Text>
            <Text allowFontScaling={false} numberOfLines={3} style={styles.line}>
              {projectLine(review)}
            </Text>
          </View>
        </View>
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: { width: SIDE, height: SIDE, overflow: 'hidden' },
  smaller: {
    width: SIDE * scale,
    height: SIDE * scale,
    transformOrigin: 'top left',
    transform: [{ scale: 1 / scale }],
  },
  picture: {
    width: SIDE * scale,
    height: SIDE * scale,
    paddingHorizontal: 18 * scale,
    paddingVertical: 20 * scale,
    backgroundColor: colors.black,
  },
  stars: { alignSelf: 'flex-start', transform: [{ rotate: '355deg' }] },
  box: {
    minHeight: 120 * scale,
    justifyContent: 'center',
    marginVertical: 30 * scale,
    backgroundColor: '#00000080',
  },
  feedback: {
    fontFamily: fonts.bodySecondaryFont,
    fontSize: fonts.paraSizeTwo * scale,
    lineHeight: fonts.lineHeightParaSizeTwo * scale,
    color: colors.white,
  },
  footer: { flexDirection: 'row', alignItems: 'flex-start' },
  logo: { width: '45%' },
  project: { width: '55%' },
  line: {
    fontFamily: fonts.bodyRegular,
    fontSize: fonts.paraSizeFive * scale,
    lineHeight: fonts.lineHeightParaSizeSix * scale,
    color: colors.white,
    textAlign: 'right',
  },
});
