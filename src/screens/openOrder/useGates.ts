import { useEffect, useEffectEvent } from 'react';

import { useLoad } from '@/core/hooks';
import { useSeller, useStore } from '@/core/store';
import { orderNeedsCard } from '@/domain/cardOnFile';
import { isOutsideMembership, mustSignAgreement } from '@/domain/orderAccess';
import { isArchived, isSoldArtwork } from '@/domain/orderFacts';
import { paidDocuments } from '@/domain/payments';
import { isPayoutAccountReady } from '@/domain/payoutAccount';

import type { Records } from './context';
import { useStoredState } from './useStoredState';

/**
 * What the client has paid, and what holds the seller back. Everything is worked out from the records as they
 * are now, so that a gate opens and closes with whatever it depends on.
 */
export function useGates({ order, asOf, offers, invoices, state }: Records, dummyOrder: boolean) {
  const seller = useSeller();
  const documents = [...(offers.data ?? []), ...(invoices.data ?? [])];
  const buyerPaymentList = paidDocuments(documents);
  const hasPaid = buyerPaymentList.length > 0;
  // Without its offers an order is ready only if no payment could have opened it.
  const isReady = order !== undefined && (offers.data !== undefined || state === 'there');

  const paid = hasPaid || isSoldArtwork(order);
  const isUnpaid = offers.data !== undefined && !paid;
  // It may need an exchange rate, and is decided as soon as there is one.
  const agreement = useLoad(() => mustSignAgreement(seller, order), { when: isUnpaid });
  const decide = useEffectEvent(() => void agreement.reload());
  useEffect(() => decide(), [asOf]);

  const gates = {
    isReady,
    isStripeAccountCompleted: useStore(isPayoutAccountReady('orders')),
    isOutsideMembership: isReady && isOutsideMembership(seller, order, { paid: hasPaid, dummyOrder }),
    needsCard: orderNeedsCard(seller, order),
    mustSign: isUnpaid && agreement.data === true,
    closeAgreement: () => agreement.change(() => false),
  };
  useStoredState(order, {
    isSuspended: gates.isOutsideMembership,
    canCall: isReady ? gates.isStripeAccountCompleted && !gates.needsCard && !isArchived(order) : undefined,
  });
  return { ...gates, documents, buyerPaymentList, paid };
}
