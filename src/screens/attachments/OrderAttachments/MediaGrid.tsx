import { FlashList } from '@shopify/flash-list';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { Pressable } from '@/widgets';

import { nameOf } from '../files';

interface Props {
  data: string[];
  /** What is seen of a file. */
  children: (link: string) => ReactNode;
  onOpen: (link: string, place: number) => void;
  /** How far beyond the screen tiles are drawn. */
  drawDistance?: number;
}

/** Square tiles, three in a row. */
export function MediaGrid({ data, children, onOpen, drawDistance }: Props) {
  const side = useWindowDimensions().width / 3;

  return (
    <FlashList
      data={data}
      numColumns={3}
      nestedScrollEnabled
      drawDistance={drawDistance}
      showsVerticalScrollIndicator={false}
      keyExtractor={(link, place) => `${place} ${link}`}
      renderItem={({ item, index }) => (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={nameOf(item)}
          onPress={() => onOpen(item, index)}
          style={{ width: side, height: side }}
        >
          {children(item)}
        </Pressable>
      )}
    />
  );
}
