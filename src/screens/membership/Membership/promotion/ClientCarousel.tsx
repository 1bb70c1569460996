/*
 * Spreads the client logos over pages of six and lets `Carousel` turn them. Logos are tinted black
 * unless the client keeps its colours.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';
import { CachedImage } from '@/widgets';

import { Carousel } from './Carousel';
import { clients } from './samples';

const ON_A_PAGE = 6;

/**
 * Rounding up keeps the remainder: 15 clients give 3 pages, the last being `slice(12, 18)` with 3
 * logos. No page is ever empty, which `logos[0].key` relies on.
 */
const pages = Array.from({ length: Math.ceil(clients.length / ON_A_PAGE) }, (_, page) =>
  clients.slice(page * ON_A_PAGE, (page + 1) * ON_A_PAGE),
);

/** Who has hired artists here. */
export const ClientCarousel = () => (
  <Carousel
    pages={pages.map((logos) => (
      <View key={logos[0].key} style={styles.page}>
        {logos.map(({ key, logo, name, keepsColours }) => (
          <View key={key} style={styles.cell}>
            <CachedImage
              url={logo}
              accessibilityLabel={name}
              contentFit="contain"
              tintColor={keepsColours ? undefined : colors.black}
              style={styles.logo}
            />
          </View>
        ))}
      </View>
    ))}
  />
);

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', padding: 10 },
  logo: { width: '100%', height: 100 },
});
