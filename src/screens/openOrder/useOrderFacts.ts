import { useEffect, useEffectEvent, useState } from 'react';

import type { Id } from '@/core/api';
import { useLoadSteps, useTurn } from '@/core/hooks';
import { actions, getState, useSeller, useStore } from '@/core/store';
import { onAppState } from '@/device/appState';
import { checkPayoutAccount, mayHoldBack } from '@/domain/payoutAccount';

import { loadOrder, type Facts } from './load';

const clearReload = () =>
  actions.addNotesModalVisibility({ showNotesModal: getState().showNotesModal, reloadOrderDetails: false });

/** Asks the server about the open order again whenever the seller comes back to it, from wherever. */
export function useOrderFacts(orderId: Id) {
  const [now, setNow] = useState(() => new Date());
  const reloadAsked = useStore((state) => state.reloadOrderDetails);

  const {
    data: facts,
    state: loading,
    tell,
    reload,
  } = useLoadSteps<Facts>(
    (run) => {
      setNow(new Date());
      return loadOrder(orderId, run.known(), run.tell, run);
    },
    { onFocus: true, reload: [reloadAsked, clearReload] },
  );

  const again = () => void reload();
  const cameBack = useEffectEvent(again);
  useEffect(
    () =>
      onAppState((state) => {
        if (state === 'active') cameBack();
      }),
    [],
  );
  useTurn(
    useStore((state) => state.activeOrderConvTab === 'chat'),
    again,
  );
  useTurn(useSeller(mayHoldBack), () => void checkPayoutAccount('/orders-inquiries'));

  return { facts, tell, now, loading, reload: again, countAgain: () => setNow(new Date()) };
}
