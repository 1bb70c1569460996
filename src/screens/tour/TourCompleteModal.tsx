/*
 * Fills a `TourBox` with the closing illustration and a single button. It holds no state and
 * doesn't close itself: `modalOff` goes straight to the button, and the caller decides what
 * follows, in `TourStep` the step's `next` move.
 */
import { StyleSheet, View } from 'react-native';

import { buttonStyles } from '@/core/theme';
import { TourCompleteIllustration } from '@/icons';
import { BusyButton } from '@/widgets';

import { TourBox } from './TourBox';

interface Props {
  title: string;
  text: string;
  modalOff: () => void;
}

/** The last word of the tour. */
export const TourCompleteModal = ({ title, text, modalOff }: Props) => (
  <TourBox
    title={title}
    description={text}
    picture={
      <View style={styles.picture}>
        <TourCompleteIllustration width={140} height={100} />
      </View>
    }
    btnView={
      <BusyButton
        label="Finish"
        variant="btn"
        onPress={modalOff}
        style={styles.button}
        textStyle={buttonStyles.btntxtSmallWhite}
      />
    }
  />
);

const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginVertical: 30 },
  button: { width: '50%', alignSelf: 'center' },
});
