import { useEffect } from 'react';

import { back } from '@/core/navigation';
import { actions, getState, useStore } from '@/core/store';
import { layoutStyles, modalStyles } from '@/core/theme';
import { Question } from '@/widgets';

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
    <Question
      visible={visible}
      onClose={stay}
      title="Are you sure you wish to leave the checkout page"
      titleStyle={[modalStyles.modalQuadrantTitleTxt, layoutStyles.semiBoldTxt]}
      answers={[
        { label: 'Cancel', variant: 'btnPrimary' },
        { label: 'Yes', variant: 'btnSecondary', onPress: leave },
      ]}
    />
  );
}
