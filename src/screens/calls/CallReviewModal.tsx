import { StyleSheet, View } from 'react-native';

import { colors, modalStyles } from '@/core/theme';
import { StarIcon } from '@/icons';
import { BusyButton, CentredText, ModalCard } from '@/widgets';

const TITLE = 'Your opinion matters to us!';

interface Props {
  callReviewModalOff: () => void;
  navigateToCallReview: () => void;
}

export const CallReviewModal = ({ callReviewModalOff, navigateToCallReview }: Props) => (
  <ModalCard visible onClose={callReviewModalOff} accessibilityLabel={TITLE}>
    <View style={styles.star}>
      <StarIcon width={125} height={125} filledColor={colors.sungoldColor} />
    </View>
    <CentredText accessibilityRole="header" style={modalStyles.modalSecondaryTitleTxt}>
      {TITLE}
    </CentredText>
    <CentredText style={[modalStyles.ModalInfoTxt, styles.text]}>
      Did you enjoy using the voice calling feature? Please take a moment to rate it.
    </CentredText>
    <BusyButton label="Rate Voice Call" onPress={navigateToCallReview} />
    <BusyButton
      label="No thanks"
      variant="btnUnderLine"
      onPress={callReviewModalOff}
      textStyle={styles.refusal}
    />
  </ModalCard>
);

const styles = StyleSheet.create({
  star: { alignItems: 'center' },
  text: { marginBottom: 15 },
  refusal: { ...StyleSheet.flatten(modalStyles.ModalSkipTxt), textDecorationLine: 'underline' },
});
