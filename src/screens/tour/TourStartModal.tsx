/*
 * Shows the offer of the tour as a card with a start button and a cross. Neither of them hides the
 * card: `visibility` comes from outside, and its owner has to change it in `modalOff` or
 * `startTour`.
 */
import { StyleSheet, View } from 'react-native';

import { tourStyles } from '@/core/theme';
import { TourStartIllustration } from '@/icons';
import { CentredText, ModalCard } from '@/widgets';

import { StepButton } from './StepButton';

interface Props {
  visibility: boolean;
  /**
   * Called by the cross. `useOrdersTour` takes it as a refusal: the tour is switched off and noted
   * as taken, so `offerTour` won't bring it up again.
   */
  modalOff: () => void;
  startTour: () => void;
}

/** Offers the tour. The cross is the only way past it. */
export const TourStartModal = ({ visibility, modalOff, startTour }: Props) => (
  <ModalCard
    visible={visibility}
    onClose={modalOff}
    dismissable={false}
    closeControl
    queue="productTour"
    title="Welcome to a quick Dashboard tour"
    titleStyle={[tourStyles.titleTxt, styles.title]}
  >
    <CentredText style={tourStyles.titleInfoTxt}>
      This Dashboard tour will get you acquainted to Quellary messaging and invoicing functionality.
    </CentredText>
    <View style={styles.centred}>
      <TourStartIllustration width={140} height={150} />
      <StepButton label="Start Tour" isMain onPress={startTour} />
    </View>
  </ModalCard>
);

const styles = StyleSheet.create({
  // Clear of the cross.
  title: { marginTop: 15 },
  centred: { alignItems: 'center', gap: 15, marginTop: 10 },
});
