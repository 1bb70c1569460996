import { Image, type ImageProps } from 'expo-image';
import type { ImageStyle } from 'react-native';

import { platform } from '@/device/platform';

interface Props extends Omit<ImageProps, 'source' | 'cachePolicy' | 'recyclingKey'> {
  url: string;
  /**
   * So many times as wide and as high as it is shown a picture is decoded, and no further. Without it an iPhone
   * decodes all of it. For pictures that fill a frame which gives them their corners.
   */
  detail?: number;
  /** Called with the picture's own size once it is there. */
  onSize?: (size: { width: number; height: number }) => void;
}

const larger = (times: number): ImageStyle => ({
  width: `${100 * times}%`,
  height: `${100 * times}%`,
  transform: [{ scale: 1 / times }],
  transformOrigin: 'top left',
});

/** A bare picture from the server. What is cached under an address is never fetched again. */
export function CachedImage({ url, detail, onSize, style, ...image }: Props) {
  return (
    <Image
      source={{ uri: url }}
      // Android remembers them as they are drawn, an iPhone as they came: few of those fit into its memory.
      cachePolicy={platform === 'android' ? 'memory-disk' : 'disk'}
      enforceEarlyResizing={detail !== undefined}
      // A recycled row mustn't show the picture of the row before it.
      recyclingKey={url}
      onLoad={onSize && (({ source }) => onSize(source))}
      style={detail === undefined ? style : [style, larger(detail)]}
      {...image}
    />
  );
}
