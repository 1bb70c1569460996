/*
 * Shows each client review as a bordered card: artwork on top, the quoted text in the middle, and
 * portrait, name and place at the foot. One page is built per entry in the samples, keyed by its
 * `sellerId`, and `Carousel` does the turning.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { QlyImage, Ratings } from '@/widgets';

import { Carousel } from './Carousel';
import { testimonials, type Testimonial } from './samples';

/**
 * The five stars are the same on each card, since `Testimonial` carries no rating.
 */
const Page = ({ artwork, portrait, name, place, review }: Testimonial) => (
  <View style={styles.card}>
    <QlyImage url={artwork} style={styles.artwork} />
    <Text style={[layoutStyles.regularTxtSmall, styles.review]}>{`"${review}"`}</Text>
    <View style={styles.artist}>
      <QlyImage url={portrait} style={styles.portrait} />
      <View>
        <Text style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>{name}</Text>
        <Text style={[layoutStyles.regularTxtExtraSmall, styles.place]}>{place}</Text>
        <Ratings rating={5} activeColor="#fec91e" size={20} />
      </View>
    </View>
  </View>
);

/** What clients say of artists here. */
export const ArtistReviewCarousel = () => (
  <Carousel
    pages={testimonials.map((each) => (
      <Page key={each.sellerId} {...each} />
    ))}
  />
);

/**
 * Card and review both grow, so spare height goes to the text and the artist stays at the bottom.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: 14,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.stormColor,
    borderRadius: 10,
  },
  artwork: { height: 250, borderRadius: 6 },
  review: { flexGrow: 1 },
  artist: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  portrait: { width: 60, height: 60, borderRadius: 30 },
  place: { opacity: 0.6 },
});
