import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';
import { VideoStill } from '@/device/Video';

import { PlayButton } from './PlayButton';

/** A video that hasn't been started. It fills whatever holds it. */
export function VideoTile({ link }: { link: string }) {
  return (
    <View style={[StyleSheet.absoluteFill, styles.ground]}>
      <VideoStill link={link} />
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
      <PlayButton />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black,
    pointerEvents: 'none',
  },
  veil: { backgroundColor: '#00000066' },
});
