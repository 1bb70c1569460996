import { StyleSheet, View } from 'react-native';

import { config } from '@/core/config';
import { CachedImage } from '@/widgets';

import { PlayerPage } from './PlayerPage';
import { SoundControls } from './SoundControls';

/** Stands for every sound. */
export const audioPicture = `${config.assetsUrl}/mobile-app/icon/audio.png`;

interface Props {
  link: string;
  visible: boolean;
  closeAudioModal: () => void;
}

export function QlyAudio({ link, visible, closeAudioModal }: Props) {
  return (
    <PlayerPage link={link} visible={visible} onClose={closeAudioModal} label="Audio">
      <View style={styles.poster}>
        <CachedImage url={audioPicture} contentFit="contain" style={styles.picture} />
      </View>
      <SoundControls link={link} />
    </PlayerPage>
  );
}

const styles = StyleSheet.create({
  poster: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '70%', aspectRatio: 1 },
});
