import { useSeller, useStore } from '@/core/store';
import { orderNeedsCard } from '@/domain/cardOnFile';
import { isOutsideMembership } from '@/domain/orderAccess';
import { isArchived, isSoldArtwork } from '@/domain/orderFacts';
import { isPayoutAccountReady } from '@/domain/payoutAccount';

import { fetchResponse } from './load';
import { awaitsReview, clockAlertDays } from './offPlatform';
import { paidOffers } from './payments';
import { checkUpdateShippingShowCondition } from './shipping';
import type { OrderState, Question } from './types';
import { useOrderFacts } from './useOrderFacts';
import { useStoredState } from './useStoredState';

/**
 * What holds for the open order. Everything is worked out from the records as they are now, so that a gate
 * opens and closes with whatever it depends on.
 */
export function useOrderState({ orderId, lastMessage, dummyOrder }: Question): OrderState {
  const { facts, tell, now, loading, reload, countAgain } = useOrderFacts(orderId);
  const { order, offers = [], sale, shipment } = facts;
  const seller = useSeller();

  const buyerPaymentList = paidOffers(offers);
  const paid = buyerPaymentList.length > 0;
  const isSold = isSoldArtwork(order);
  const isReady = order !== undefined && facts.offers !== undefined;

  const gates = {
    isStripeAccountCompleted: useStore(isPayoutAccountReady),
    showPaymentSubscriptionBlock: isReady && isOutsideMembership(seller, order, { paid, dummyOrder }),
    showCreditCardBlock: orderNeedsCard(seller, order),
  };
  useStoredState(order, {
    isSuspended: gates.showPaymentSubscriptionBlock,
    canCall: isReady && gates.isStripeAccountCompleted && !gates.showCreditCardBlock && !isArchived(order),
  });

  return {
    order,
    loading,
    reload,
    isReady,
    ...gates,
    mustSign: facts.mustSign ?? false,
    closeAgreement: () => tell({ mustSign: false }),
    offerList: offers,
    buyerPaymentList,
    soldProductDetail: sale ? [sale] : [],
    shipment,
    showUpdateShipping: isReady && checkUpdateShippingShowCondition(order, sale, paid),
    quiteOtpBlock: isReady && order.quite_otp === 1 && !(paid || (isSold && offers.length > 0)),
    counterOTPOrderStatus: facts.counterOTPOrderStatus ?? false,
    getCounterOTPOrderDetail: () => void (order && fetchResponse(order).then(tell)),
    clockAlertDays: order ? clockAlertDays(order, seller, lastMessage, now) : 0,
    showOffPlatformCheckAlert: order !== undefined && awaitsReview(order, now),
    checkOTPDateValidation: countAgain,
  };
}
