import {
  refreshPackages,
  refreshPriceRange,
  refreshSeller,
  refreshServiceData,
  refreshStatuses,
} from '@/core/refresh';
import { getState, useStore, type ListState } from '@/core/store';

import { useLoadSteps } from './useLoadSteps';

const records = {
  seller: { fetch: refreshSeller, isIn: (state: ListState) => state.sellerDetails.length > 0 },
  serviceData: {
    fetch: refreshServiceData,
    isIn: (state: ListState) => !Array.isArray(state.commonServiceForSeller),
  },
  statuses: { fetch: refreshStatuses, isIn: (state: ListState) => state.orderStatusList.length > 0 },
  packages: { fetch: refreshPackages, isIn: (state: ListState) => state.subscriptionDetails.length > 0 },
  priceRange: {
    fetch: refreshPriceRange,
    isIn: (state: ListState) => Object.keys(state.getLowHighRange ?? {}).length > 0,
  },
};

/**
 * For screens that show records of the store: `useRecords('seller', 'serviceData')` fetches those that
 * aren't there yet, as when a link opened the screen, and says how that stands.
 */
export function useRecords(...names: (keyof typeof records)[]) {
  const areThere = useStore((state) => names.every((name) => records[name].isIn(state)));
  const { state, reload } = useLoadSteps(
    async () => {
      const missing = names.filter((name) => !records[name].isIn(getState()));
      const found = await Promise.all(missing.map((name) => records[name].fetch()));
      return found.includes(undefined) ? 'failed' : 'there';
    },
    { of: names },
  );
  return { state: areThere ? ('there' as const) : state, reload };
}
