import { useState, type ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/core/theme';
import { CloseIcon, DownloadIcon } from '@/icons';
import { FadeIn, IconButton } from '@/widgets';
import { Overlay } from '@/widgets/overlay';

import { openOutside } from '../openOutside';

interface Props {
  link: string;
  /** Read when the player is created: its host draws it only while it is open. */
  visible: boolean;
  onClose: () => void;
  label: string;
  children: ReactNode;
}

/** What the players of videos and sounds have in common. */
export function PlayerPage({ link, visible, onClose, label, children }: Props) {
  const [modalVisible, setModalVisible] = useState(visible);
  const { top, bottom } = useSafeAreaInsets();

  const closeModal = () => {
    setModalVisible(false);
    onClose();
  };

  return (
    <Overlay visible={modalVisible} onClose={closeModal}>
      <FadeIn
        role="dialog"
        aria-modal
        accessibilityLabel={label}
        style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}
      >
        <StatusBar barStyle="light-content" />
        <View style={styles.controls}>
          <IconButton label="Close" onPress={closeModal} style={styles.button}>
            <CloseIcon width={30} height={30} filledColor={colors.white} />
          </IconButton>
          <IconButton label="Download" onPress={() => openOutside(link)} style={styles.button}>
            <DownloadIcon width={24} height={24} filledColor={colors.white} />
          </IconButton>
        </View>
        {children}
      </FadeIn>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black },
  controls: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
});
