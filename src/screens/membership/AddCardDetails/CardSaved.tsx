import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { modalStyles } from '@/core/theme';
import { CheckFilledRoundIcon } from '@/icons';
import { BusyButton, CentredText } from '@/widgets';

import { keepCard } from './keepCard';

export const CARD_SAVED = 'Card Details Added Successfully';

export function CardSaved({ close }: { close: () => void }) {
  // The seller's new record takes the whole notice away, so it has to wait until the good news is read, or
  // left behind for another order.
  useEffect(() => keepCard, []);

  return (
    <View>
      <View style={styles.picture}>
        <CheckFilledRoundIcon width={70} height={70} />
      </View>
      <CentredText accessibilityRole="header" style={modalStyles.modalSecondaryTitleTxt}>
        {CARD_SAVED}
      </CentredText>
      <BusyButton label="Okay" onPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });
