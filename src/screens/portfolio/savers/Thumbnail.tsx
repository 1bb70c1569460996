/*
 * Draws a small square picture of an artwork from its stored link, or nothing at all when the link
 * yields no picture.
 */
import { StyleSheet } from 'react-native';

import type { ServerText } from '@/core/records';
import { artworkPicture } from '@/domain/artworks';
import { QlyImage } from '@/widgets';

export function Thumbnail({ link }: { link: ServerText | undefined }) {
  const picture = artworkPicture(link);
  return picture ? <QlyImage url={picture} style={styles.picture} /> : null;
}

const styles = StyleSheet.create({ picture: { width: 80, height: 80, borderRadius: 6 } });
