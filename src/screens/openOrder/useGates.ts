import { useSeller, useStore } from '@/core/store';
import { orderNeedsCard } from '@/domain/cardOnFile';
import { isOutsideMembership } from '@/domain/orderAccess';
import { isArchived, isSoldArtwork } from '@/domain/orderFacts';
import { isPayoutAccountReady } from '@/domain/payoutAccount';

import type { Records } from './context';
import { paidDocuments } from './payments';
import { useStoredState } from './useStoredState';

/**
 * What the client has paid, and what holds the seller back. Everything is worked out from the records as they
 * are now, so that a gate opens and closes with whatever it depends on.
 */
export function useGates({ order, offers, invoices, state }: Records, dummyOrder: boolean) {
  const seller = useSeller();
  const documents = [...(offers.data ?? []), ...(invoices.data ?? [])];
  const buyerPaymentList = paidDocuments(documents);
  const hasPaid = buyerPaymentList.length > 0;
  // Without its offers an order is ready only if no payment could have opened it.
  const isReady = order !== undefined && (offers.data !== undefined || state === 'there');

  const gates = {
    isReady,
    isStripeAccountCompleted: useStore(isPayoutAccountReady),
    showPaymentSubscriptionBlock:
      isReady && isOutsideMembership(seller, order, { paid: hasPaid, dummyOrder }),
    showCreditCardBlock: orderNeedsCard(seller, order),
  };
  useStoredState(order, {
    isSuspended: gates.showPaymentSubscriptionBlock,
    canCall: isReady && gates.isStripeAccountCompleted && !gates.showCreditCardBlock && !isArchived(order),
  });
  return { ...gates, documents, buyerPaymentList, paid: hasPaid || isSoldArtwork(order) };
}
