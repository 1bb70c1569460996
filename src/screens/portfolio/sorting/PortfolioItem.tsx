import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import Sortable from 'react-native-sortables';

import type { StackParams } from '@/core/navigation';
import { colors, layoutStyles } from '@/core/theme';

import { DrawnRows, Picture } from './Picture';
import { saveOrder } from './saveOrder';

const GAP = 7;

/** The artworks of a category in the order in which clients see them, to be dragged into another one. */
export function PortfolioItem() {
  const { params } = useRoute<RouteProp<StackParams, 'PortfolioItem'>>();
  const { width, height } = useWindowDimensions();
  const [artworks, setArtworks] = useState(params.portfolioItemList);
  const [isDragging, setIsDragging] = useState(false);
  /** How many screens the seller has scrolled down. */
  const [screen, setScreen] = useState(0);
  const cell = { width: width / 2.2, height: width / 2.2 + 20 };
  const rowsBefore = (screens: number) => Math.floor((screens * height) / (cell.height + GAP));

  return (
    <ScrollView
      scrollEnabled={!isDragging}
      bounces={false}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => setScreen(Math.floor(nativeEvent.contentOffset.y / height))}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <Text accessibilityRole="header" style={styles.heading}>
        Hold and drag to re-sequence images
      </Text>
      <DrawnRows value={[rowsBefore(screen - 1), rowsBefore(screen + 3)]}>
        <View style={{ width: cell.width * 2 + GAP }}>
          <Sortable.Grid
            columns={2}
            rowGap={GAP}
            columnGap={GAP}
            data={artworks}
            keyExtractor={({ id }) => String(id)}
            // The page stands still meanwhile.
            autoScrollEnabled={false}
            onDragStart={() => setIsDragging(true)}
            onDragEnd={({ data, fromIndex, toIndex }) => {
              setIsDragging(false);
              if (fromIndex === toIndex) return;
              setArtworks(data);
              void saveOrder(data);
            }}
            renderItem={({ item, index }) => (
              <View
                accessible
                accessibilityLabel={`${index + 1}: ${item.image_title ?? ''}`}
                style={[styles.cell, cell]}
              >
                <Picture row={Math.floor(index / 2)} link={item.image_link} />
              </View>
            )}
          />
        </View>
      </DrawnRows>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { alignItems: 'center', paddingVertical: 18 },
  heading: { ...layoutStyles.pageTitleTextTernary, color: colors.primary, paddingHorizontal: '5%' },
  cell: { padding: 2, borderRadius: 12 },
});
