import { Image, type ImageProps } from 'expo-image';

interface Props extends Omit<ImageProps, 'source' | 'cachePolicy' | 'recyclingKey'> {
  url: string;
}

/** A bare picture from the server. What is cached under an address is never fetched again. */
export function CachedImage({ url, ...image }: Props) {
  return (
    <Image
      source={{ uri: url }}
      cachePolicy="disk"
      // A recycled row mustn't show the picture of the row before it.
      recyclingKey={url}
      {...image}
    />
  );
}
