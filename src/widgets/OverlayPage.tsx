import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { colors, modalStyles } from '@/core/theme';

import { BackButton } from './BackButton';
import { FadeIn } from './FadeIn';
import { HeaderTitle } from './HeaderTitle';
import { Overlay } from './overlay';

interface Props {
  title: string;
  /** The arrow and the system's back. */
  onClose: () => void;
  children: ReactNode;
}

/** A page of its own that opens over the app, for what is done and left again. Draw it only while it is open. */
export const OverlayPage = ({ title, onClose, children }: Props) => (
  <Overlay visible onClose={onClose}>
    <FadeIn role="dialog" aria-modal accessibilityLabel={title} style={modalStyles.fullViewModal}>
      <SafeAreaView edges={['top', 'left', 'right']} style={styles.fill}>
        <View style={styles.head}>
          <BackButton onPress={onClose} />
          <HeaderTitle beside={75} style={styles.title}>
            {title}
          </HeaderTitle>
        </View>
        {children}
      </SafeAreaView>
    </FadeIn>
  </Overlay>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  title: { flex: 1, marginRight: 20 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 63,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDivisionColor,
  },
});
