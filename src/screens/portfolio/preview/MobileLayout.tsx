import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AverageReview } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';
import { Pager, QlyImage } from '@/widgets';

import type { Picture } from '../Carousel';

import { previewed } from './rules';
import { SellerBlock } from './SellerBlock';

interface Props {
  pictures: Picture[];
  reviews: AverageReview[];
  category: number;
  /** Of a picture. */
  width: number;
}

/** How a search on a phone shows the artist: a card with the pictures on top. */
export function MobileLayout({ pictures, reviews, category, width }: Props) {
  const [top, setTop] = useState(0);
  const shown = previewed(pictures);

  return (
    <View style={styles.card}>
      <Pager width={width} onPage={setTop}>
        {shown.map(({ id, picture }) => (
          <QlyImage key={id} url={picture} style={[styles.picture, { width }]} />
        ))}
      </Pager>
      <View style={styles.dots}>
        {shown.map(({ id }, index) => (
          <View key={id} style={styles.place}>
            <View style={[styles.dot, index === top && styles.current]} />
          </View>
        ))}
      </View>
      <SellerBlock reviews={reviews} category={category} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...layoutStyles.boxShadowCustom, padding: 20, marginBottom: 20 },
  picture: { height: 220, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  dots: { flexDirection: 'row', justifyContent: 'center', marginTop: -28, height: 28 },
  // Twelve dots are wider than a small phone's picture, unless they move together.
  place: { alignItems: 'center', flexShrink: 1, width: 22 },
  dot: {
    width: 10,
    height: 10,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 5,
  },
  current: { backgroundColor: colors.white },
});
