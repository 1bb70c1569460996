import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { config } from '@/core/config';
import { growth, modalStyles } from '@/core/theme';
import { CachedImage, CentredText, ModalCard } from '@/widgets';

interface Props {
  onClose: () => void;
  /** False where a button of its own is the only way on that is shown. */
  closeControl?: boolean;
  picture: ReactNode;
  text: string;
  children: ReactNode;
}

/** Good news, over a rain of confetti. */
export const Celebration = ({ onClose, closeControl, picture, text, children }: Props) => (
  <ModalCard
    visible
    onClose={onClose}
    closeControl={closeControl}
    accessibilityLabel="Congratulations!"
    backdrop={
      <CachedImage url={`${config.assetsUrl}/seller/congratulations.gif`} style={StyleSheet.absoluteFill} />
    }
    style={styles.card}
  >
    {picture}
    <CentredText
      accessibilityRole="header"
      // A single long word.
      maxFontSizeMultiplier={growth.inPlace}
      style={modalStyles.modalPrimaryTitleTxt}
    >
      Congratulations!
    </CentredText>
    <CentredText style={[modalStyles.ModalInfoTxt, styles.text]}>{text}</CentredText>
    {children}
  </ModalCard>
);

const styles = StyleSheet.create({ card: { margin: 0 }, text: { marginBottom: 15 } });
