import { useEffect } from 'react';

import type { OrderDetails } from '@/core/records';
import { actions } from '@/core/store';

interface Gates {
  /** The seller's membership doesn't cover the order. */
  isSuspended: boolean;
  /** Nothing until it is known. */
  canCall: boolean | undefined;
}

/** Tells the header and the order panel what holds for the open order, until it closes. */
export function useStoredState(order: OrderDetails | undefined, { isSuspended, canCall }: Gates) {
  useEffect(() => {
    if (!isSuspended) return;
    actions.suspendOrderActions({ suspendOrderActions: true, suspendOrderActionType: 'subscription' });
    return () => actions.suspendOrderActions({ suspendOrderActions: false, suspendOrderActionType: '' });
  }, [isSuspended]);

  const mobile = order?.mobile ?? null;
  useEffect(() => {
    if (canCall === undefined) return;
    actions.updateNumberForCall({ displayNumber: canCall, number: canCall ? mobile : null });
    return () => actions.updateNumberForCall({ displayNumber: null, number: null });
  }, [canCall, mobile]);

  // The field alone, even an empty one, means that a note can be kept.
  const notes = order?.seller_notes;
  useEffect(() => {
    if (notes === undefined) return;
    actions.showAddNotesIcon({ showAddNotesIcon: true, orderNotes: notes });
    return () => actions.showAddNotesIcon({ showAddNotesIcon: false, orderNotes: '' });
  }, [notes]);
}
