import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { CachedImage } from './CachedImage';

interface Size {
  width: number;
  height: number;
}

/** The part of its frame that a picture fills when all of it is shown. */
function filledBy(picture: Size, frame: Size) {
  const scale = Math.min(frame.width / picture.width, frame.height / picture.height);
  const [width, height] = [picture.width * scale, picture.height * scale];
  return { left: (frame.width - width) / 2, top: (frame.height - height) / 2, width, height };
}

interface Props {
  url: string;
  /** Of the frame. Its corners lie in the empty bands beside the picture, which needs round ones of its own. */
  radius: number;
  onLoadEnd: () => void;
}

export function WholePicture({ url, radius, onLoadEnd }: Props) {
  const [frame, setFrame] = useState<Size>();
  const [picture, setPicture] = useState<Size>();
  const part = frame && picture?.width ? filledBy(picture, frame) : undefined;

  function measure({ nativeEvent }: LayoutChangeEvent) {
    const { width, height } = nativeEvent.layout;
    setFrame({ width, height });
  }

  return (
    <View onLayout={measure} style={StyleSheet.absoluteFill}>
      <View style={part ? [styles.part, { ...part, borderRadius: radius }] : StyleSheet.absoluteFill}>
        {/* Phones decode it anew for another size, so it keeps that of the frame. */}
        <View
          style={part ? [styles.part, frame, { left: -part.left, top: -part.top }] : StyleSheet.absoluteFill}
        >
          <CachedImage
            url={url}
            priority="normal"
            contentFit="contain"
            detail={1}
            onSize={setPicture}
            onLoadEnd={onLoadEnd}
            style={StyleSheet.absoluteFill}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ part: { position: 'absolute', overflow: 'hidden' } });
