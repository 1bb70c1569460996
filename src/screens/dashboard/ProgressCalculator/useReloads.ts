import { useEffect } from 'react';

import { refreshSeller, refreshServiceData } from '@/core/refresh';
import { actions, useStore } from '@/core/store';

/** Answers screens that have changed the seller's profile and ask for its records anew. */
export function useReloads() {
  const isServiceOld = useStore((state) => state.reloadProfile);
  const isSellerOld = useStore((state) => state.reloadSellerDetails);

  useEffect(() => {
    if (!isServiceOld) return;
    actions.reloadProfile(false);
    void refreshServiceData();
  }, [isServiceOld]);

  useEffect(() => {
    if (!isSellerOld) return;
    actions.reloadSellerDetails(false);
    void refreshSeller();
    void refreshServiceData();
  }, [isSellerOld]);
}
