import { StyleSheet, Text, View } from 'react-native';

import type { AverageReview } from '@/core/records';
import { useSeller, useServiceData } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { Badge, QlyImage, Ratings } from '@/widgets';

import { locationOf, priceLine } from './rules';

interface Props {
  reviews: AverageReview[];
  category: number;
}

/** What clients read about the artist below the pictures. */
export function SellerBlock({ reviews: [review], category }: Props) {
  const seller = useSeller();
  const prices = useServiceData((data) => data?.sellerPricing) ?? [];
  if (!seller) return null;
  const location = locationOf(seller);
  const price = priceLine(seller, prices, category);

  return (
    <View style={styles.block}>
      {seller.super_artist === 1 && (
        <Text style={styles.ribbon}>
          Top <Text style={styles.artist}>Artist</Text>
        </Text>
      )}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {seller.first_name}
        </Text>
        {location && <Text style={styles.location}>{location}</Text>}
        <View style={styles.badges}>
          <Badge sellerDetails={seller} source="portfolio" />
        </View>
        {review && (
          <View style={styles.rating}>
            <Ratings rating={review.avg_rating} size={15} activeColor={colors.black} />
            <Text style={layoutStyles.regularTxtExtraSmall}>({review.total_reviews ?? 0})</Text>
          </View>
        )}
        {price && <Text style={styles.price}>{price.replace(' at ', ' at\u00a0')}</Text>}
      </View>
      <QlyImage url={seller.profile_image} style={styles.photo} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 20, paddingTop: 20 },
  ribbon: {
    ...layoutStyles.regularTxtExtraSmall,
    ...layoutStyles.semiBoldTxt,
    position: 'absolute',
    top: -2,
    right: 0,
    zIndex: 1,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderBottomLeftRadius: 6,
    color: colors.white,
    backgroundColor: colors.forestColor,
  },
  artist: { color: colors.secondary },
  texts: { width: '70%' },
  name: { ...layoutStyles.regularTxtSmall, ...layoutStyles.semiBoldTxt },
  location: { ...layoutStyles.regularTxtExtraSmall, opacity: 0.6 },
  badges: { marginTop: 10, marginBottom: 5 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  price: {
    ...layoutStyles.regularTxtExtraSmall,
    ...layoutStyles.semiBoldTxt,
    marginTop: 10,
    textTransform: 'uppercase',
  },
  photo: {
    width: 60,
    height: 60,
    marginTop: 10,
    borderWidth: 3.5,
    borderColor: colors.secondary,
    borderRadius: 30,
  },
});
