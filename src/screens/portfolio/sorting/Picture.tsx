import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';

import type { PortfolioImage } from '@/core/records';
import { artworkPicture } from '@/domain/artworks';
import { CachedImage } from '@/widgets';

/** The first and the last row whose pictures are drawn. */
export const DrawnRows = createContext([0, 0]);

interface Props {
  row: number;
  link: PortfolioImage['image_link'];
}

/** Bare, and only near the part of the page that is seen, as there may be hundreds. */
export function Picture({ row, link }: Props) {
  const [first, last] = use(DrawnRows);
  const url = artworkPicture(link);
  return url && row >= first && row <= last ? <CachedImage url={url} style={styles.picture} /> : null;
}

const styles = StyleSheet.create({ picture: { flex: 1, borderRadius: 12 } });
