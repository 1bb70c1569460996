import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Sortable from 'react-native-sortables';

import type { StackParams } from '@/core/navigation';
import { colors, layoutStyles } from '@/core/theme';
import { CentredText, movable, useGridKey } from '@/widgets';

import { DrawnRows, Picture } from './Picture';
import { saveOrder } from './saveOrder';

const GAP = 7;
const COLUMNS = 2;

/** The artworks of a category in the order in which clients see them, to be dragged into another one. */
export function PortfolioItem() {
  const { params } = useRoute<RouteProp<StackParams, 'PortfolioItem'>>();
  const { width, height } = useWindowDimensions();
  const [artworks, setArtworks] = useState(params.portfolioItemList);
  const [isDragging, setIsDragging] = useState(false);
  /** How many screens the seller has scrolled down, now and at most. */
  const [{ screen, furthest }, setScrolled] = useState({ screen: 0, furthest: 0 });
  const cell = { width: width / 2.2, height: width / 2.2 + 20 };
  const rowsBefore = (screens: number) => Math.floor((screens * height) / (cell.height + GAP));
  // The others follow as the seller comes near them: to draw hundreds at once takes seconds. Each time they are
  // twice as many, because the grid begins anew with them.
  const drawn = artworks.slice(0, COLUMNS * rowsBefore(2 ** Math.ceil(Math.log2(furthest + 3))));
  const gridKey = useGridKey(drawn, isDragging);

  function scrolled(offset: number) {
    const now = Math.floor(offset / height);
    if (now !== screen) setScrolled({ screen: now, furthest: Math.max(now, furthest) });
  }

  function sort(all: typeof artworks) {
    setArtworks(all);
    void saveOrder(all);
  }

  return (
    <ScrollView
      scrollEnabled={!isDragging}
      bounces={false}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => scrolled(nativeEvent.contentOffset.y)}
      contentContainerStyle={styles.content}
    >
      <CentredText accessibilityRole="header" style={styles.heading}>
        Hold and drag to re-sequence images
      </CentredText>
      <DrawnRows value={[rowsBefore(screen - 1), rowsBefore(screen + 3)]}>
        <View style={{ width: cell.width * 2 + GAP }}>
          <Sortable.Grid
            key={gridKey}
            columns={COLUMNS}
            rowGap={GAP}
            columnGap={GAP}
            data={drawn}
            keyExtractor={({ id }) => String(id)}
            // The page stands still meanwhile.
            autoScrollEnabled={false}
            onDragStart={() => setIsDragging(true)}
            onDragEnd={({ data, fromIndex, toIndex }) => {
              setIsDragging(false);
              if (fromIndex === toIndex) return;
              sort([...data, ...artworks.slice(data.length)]);
            }}
            renderItem={({ item, index }) => (
              <View
                {...movable(artworks, item, sort)}
                accessibilityLabel={`${index + 1}: ${item.image_title ?? ''}`}
                style={[styles.cell, cell]}
              >
                <Picture row={Math.floor(index / COLUMNS)} link={item.image_link} />
              </View>
            )}
          />
        </View>
      </DrawnRows>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: 18 },
  heading: { ...layoutStyles.pageTitleTextTernary, color: colors.primary, paddingHorizontal: '5%' },
  cell: { padding: 2, borderRadius: 12 },
});
