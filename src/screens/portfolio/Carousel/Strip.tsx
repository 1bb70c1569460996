/*
 * A horizontal list of thumbnails that follows the picture on top and reports a tap through
 * `onTop`, without keeping a selection of its own. When `onAdd` is given, a tile for adding comes
 * first, and a narrow copy of it stays at the left edge once the tile has been scrolled away.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/core/theme';
import { PlusIcon } from '@/icons';
import { IconButton, Pressable, QlyImage } from '@/widgets';

import { STEP, stripOffset } from './rules';

import type { Picture } from '.';

interface Props {
  pictures: Picture[];
  top: number;
  onTop: (index: number) => void;
  /**
   * Without it there is neither the tile nor its narrow copy, and the pictures start at the very
   * left.
   */
  onAdd?: () => void;
}

/** The small pictures, after a tile that adds another. */
export function Strip({ pictures, top, onTop, onAdd }: Props) {
  const { width } = useWindowDimensions();
  const list = useRef<FlatList<Picture>>(null);
  // Turns true once the list has moved by more than one `STEP`, the width of the cell around the
  // tile for adding.
  const [isAway, setIsAway] = useState(false);
  // The tile is the list's header, which isn't counted in `index`, so offsets have to add it: with
  // the tile, picture 2 starts at 3 × `STEP`, without it at 2 × `STEP`.
  const tiles = onAdd ? 1 : 0;

  // Depends on the window's width too, so the list is placed anew after a rotation that changes
  // the offset, not only when another picture comes on top.
  const offset = stripOffset(top, width, tiles);
  useEffect(() => list.current?.scrollToOffset({ offset }), [offset]);

  return (
    <View>
      <FlatList
        ref={list}
        horizontal
        data={pictures}
        keyExtractor={({ id }) => String(id)}
        getItemLayout={(_, index) => ({ length: STEP, offset: (index + tiles) * STEP, index })}
        initialNumToRender={3}
        windowSize={5}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setIsAway(nativeEvent.contentOffset.x > STEP)}
        ListHeaderComponent={
          onAdd && (
            <View style={styles.cell}>
              <IconButton label="Add to portfolio" onPress={onAdd} style={[styles.thumbnail, styles.add]}>
                <PlusIcon width={25} height={25} opacity={0.5} />
              </IconButton>
            </View>
          )
        }
        renderItem={({ item, index }) => (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={item.title || `Picture ${index + 1}`}
            current={index === top}
            onPress={() => onTop(index)}
            style={styles.cell}
          >
            <QlyImage url={item.picture} style={styles.thumbnail} />
          </Pressable>
        )}
      />
      {onAdd && isAway && (
        <IconButton label="Add to portfolio" onPress={onAdd} style={[styles.add, styles.stub]}>
          <PlusIcon width={25} height={25} />
        </IconButton>
      )}
    </View>
  );
}

/**
 * `cell` has to stay exactly `STEP` wide, since `getItemLayout` tells the list where each picture
 * lies without measuring it.
 */
const styles = StyleSheet.create({
  cell: { width: STEP, paddingHorizontal: 12 },
  thumbnail: { width: 180, height: 120, borderRadius: 12 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.bgSecondary,
  },
  stub: {
    position: 'absolute',
    left: 8,
    width: 50,
    height: 120,
    borderRadius: 12,
    backgroundColor: colors.bgSecondary,
  },
});
