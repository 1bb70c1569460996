import { StyleSheet } from 'react-native';

import { VideoPlayer } from '@/device/Video';

import { PlayerPage } from './PlayerPage';

interface Props {
  link: string;
  visible: boolean;
  closeVideoModal: () => void;
}

export function QlyVideo({ link, visible, closeVideoModal }: Props) {
  return (
    <PlayerPage link={link} visible={visible} onClose={closeVideoModal} label="Video">
      <VideoPlayer link={link} style={styles.video} />
    </PlayerPage>
  );
}

const styles = StyleSheet.create({ video: { flex: 1, minHeight: 0, width: '100%' } });
