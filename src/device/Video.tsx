import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  link: string;
  style?: StyleProp<ViewStyle>;
}

/** Plays at once, with the system's own controls. */
export function VideoPlayer({ link, style }: Props) {
  const player = useVideoPlayer(link);
  // Browsers can only start what is on the page.
  useEffect(() => player.play(), [player]);

  return (
    <VideoView
      player={player}
      style={style}
      contentFit="contain"
      fullscreenOptions={{ enable: false }}
      surfaceType="textureView"
    />
  );
}

/**
 * The first picture of a video. It never plays, so it isn't muted either: that would set up an iPhone's sound for
 * films, and take the microphone from a call.
 */
export function VideoStill({ link }: Props) {
  const player = useVideoPlayer(link, (fresh) => {
    // Enough for a picture: a page full of videos mustn't use up the seller's data.
    fresh.bufferOptions = { preferredForwardBufferDuration: 1, minBufferForPlayback: 0.5 };
  });
  return (
    <VideoView
      player={player}
      style={[StyleSheet.absoluteFill, styles.still]}
      contentFit="cover"
      nativeControls={false}
      surfaceType="textureView"
    />
  );
}

const styles = StyleSheet.create({ still: { width: '100%', height: '100%', pointerEvents: 'none' } });
