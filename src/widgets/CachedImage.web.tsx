import type { ImageProps } from 'expo-image';
import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

interface Props extends Pick<ImageProps, 'style' | 'priority' | 'accessibilityLabel'> {
  url: string;
  /** Browsers decode as much as they show. */
  detail?: number;
  contentFit?: 'cover' | 'contain';
  /** The app tints in black only. */
  tintColor?: '#000';
  onSize?: (size: { width: number; height: number }) => void;
  onLoadEnd?: () => void;
  onError?: () => void;
}

/** Browsers cache pictures by themselves, and a bare element costs long lists far less. */
export function CachedImage({
  url,
  style,
  contentFit = 'cover',
  tintColor,
  accessibilityLabel = '',
  onSize,
  onLoadEnd,
  onError,
}: Props) {
  return (
    <img
      key={url}
      src={url}
      alt={accessibilityLabel}
      decoding="async"
      // The browser would carry a copy away, and end the gesture that moves the picture.
      draggable={false}
      onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) => {
        onSize?.({ width, height });
        onLoadEnd?.();
      }}
      onError={() => {
        onError?.();
        onLoadEnd?.();
      }}
      // A picture doesn't stretch between the edges of its frame as a view does.
      style={{
        width: '100%',
        height: '100%',
        objectFit: contentFit,
        filter: tintColor && 'brightness(0)',
        ...(StyleSheet.flatten(style) as CSSProperties),
      }}
    />
  );
}
