import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { useForm } from '@/core/hooks';
import { back, type StackParams } from '@/core/navigation';
import { getState, useSeller, useStore } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { CentredText } from '@/widgets';
import { FormScreen } from '@/widgets/form';

import { Estimate } from './Estimate';
import { Inputs } from './Inputs';
import { answersOf, hasSizes, isComplete, type Answers } from './rules';

/** The seller first sees what the price of an order is made of. */
const UNTIL_ESTIMATE = 1000;

/** Works out what a mural should cost. An order that opened it gets the figure back for an offer. */
export function PricingCalculator() {
  const { onReturn } = useRoute<RouteProp<StackParams, 'PricingCalculator'>>().params ?? {};
  const navigation = useNavigation();
  const order = useStore((state) => state.orderDetails[0]);
  const seller = useSeller();
  const form = useForm(() => answersOf(seller, order));
  const { answers } = form;
  const [showEstimate, setShowEstimate] = useState(false);

  const track = (action: string) =>
    MixPanelTrack.pricingCalculator(getState().sellerDetails, action, order?.order_id ?? null);
  const opened = useEffectEvent(() => track('page_visit'));
  useEffect(() => opened(), []);

  const estimate = useEffectEvent(() => {
    if (hasSizes(answers)) setShowEstimate(true);
  });
  useEffect(() => {
    if (!order) return;
    const timer = setTimeout(() => estimate(), UNTIL_ESTIMATE);
    return () => clearTimeout(timer);
  }, [order]);

  function change(changed: Partial<Answers>) {
    form.set(changed);
    setShowEstimate(isComplete({ ...answers, ...changed }));
  }

  function createNewOffer(total: string) {
    // A second press may come before the screen has gone.
    if (!navigation.isFocused()) return;
    track('make_an_offer');
    onReturn?.(total, order?.project_name ?? '', answers.currency);
    back();
  }

  return (
    <FormScreen>
      <CentredText style={[layoutStyles.pageTitleTextTernary, layoutStyles.mt20]}>
        Calculate Your Custom Mural Cost for Commissioning on Quellary
      </CentredText>
      <Inputs answers={answers} change={change} />
      {showEstimate && (
        <Estimate
          answers={answers}
          choosesCurrency={seller?.country_name?.toLowerCase() !== 'australia'}
          onCurrency={(currency) => form.set({ currency })}
          onOffer={order && onReturn && createNewOffer}
        />
      )}
    </FormScreen>
  );
}
