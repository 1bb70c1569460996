import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { back } from '@/core/navigation';
import { actions, getState, useStore } from '@/core/store';
import { buttonStyles, layoutStyles, modalStyles } from '@/core/theme';
import { BusyButton, ModalCard } from '@/widgets';

const TITLE = 'Are you sure you wish to leave the checkout page';

const stay = () => actions.showCheckoutLeaveModal(false);

const leave = () => {
  back();
  actions.showCheckoutLeaveModal(false);
};

export function CheckoutLeaveModal() {
  const visible = useStore((state) => state.checkoutLeaveModalVisible);

  // A payment can end while the question is open: the next checkout mustn't start with it.
  useEffect(
    () => () => {
      if (getState().checkoutLeaveModalVisible) stay();
    },
    [],
  );

  return (
    <ModalCard visible={visible} onClose={stay} accessibilityLabel={TITLE}>
      <Text accessibilityRole="header" style={[modalStyles.modalQuadrantTitleTxt, layoutStyles.semiBoldTxt]}>
        {TITLE}
      </Text>
      <View style={styles.buttons}>
        <BusyButton label="Cancel" onPress={stay} style={buttonStyles.modalHalfbtn} />
        <BusyButton label="Yes" variant="btnSecondary" onPress={leave} style={buttonStyles.modalHalfbtn} />
      </View>
    </ModalCard>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row' } });
