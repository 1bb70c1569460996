import { StyleSheet, Text, View } from 'react-native';

import { capitalised, openArtPage } from '@/core/helpers';
import type { BuyArtSale } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';
import { artworkPicture } from '@/domain/artworks';
import { ExternalLinkIcon } from '@/icons';
import { Pressable, QlyImage } from '@/widgets';

import { Lines } from '../Lines';
import { OrderNumber } from '../OrderNumber';
import { known, listed, priceOf, sizeOf } from '../rules';

/** What was sold, and for how much. */
export function Artwork({ sale }: { sale: BuyArtSale }) {
  const { art_id, art_name, image_title, image_description, seller_id } = sale;
  const title = capitalised(image_title ?? '');
  return (
    <View style={styles.block}>
      <View style={styles.top}>
        <QlyImage url={artworkPicture(sale.image_link)} style={styles.picture} />
        <View style={styles.about}>
          <Pressable
            accessibilityRole="link"
            onPress={() => openArtPage({ id: art_id, name: art_name, title: image_title, seller_id })}
            style={({ pressed }) => [styles.title, pressed && styles.pressed]}
          >
            <Text style={[layoutStyles.primaryBoldText, styles.name]}>{title}</Text>
            <ExternalLinkIcon width={18} height={18} filledColor={colors.black} />
          </Pressable>
          {image_description ? <Text style={layoutStyles.regularTxtSmall}>{image_description}</Text> : null}
        </View>
      </View>
      <View style={styles.facts}>
        <Lines
          lines={known([
            ['Collection:', listed(sale.collection)],
            ['Medium:', listed(sale.medium)],
          ])}
        />
        <OrderNumber sale={sale} />
        <Lines
          lines={known([
            ['Dimensions:', sizeOf(sale)],
            ['Price:', priceOf(sale, '')],
          ])}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 14 },
  top: { flexDirection: 'row', gap: 14 },
  picture: { width: 120, height: 120, borderRadius: 8 },
  about: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  name: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
  facts: { gap: 4 },
});
