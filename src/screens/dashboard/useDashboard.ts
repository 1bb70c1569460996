import { useEffect } from 'react';

import { ApiCall, rowsOf } from '@/core/api';
import { useLoad, useLoadSteps } from '@/core/hooks';
import { refreshImageCounts, refreshServiceData } from '@/core/refresh';
import { actions, getSeller, getState, useSeller, useServiceData, useStore } from '@/core/store';
import { push } from '@/device/push';

import {
  loadCounts,
  loadEarnings,
  loadRating,
  loadSeller,
  loadUnmeasured,
  loadUnread,
  loadViews,
} from './load';
import { shortOfImages } from './rules';

/** Every load hears of the request in the same moment; the first one takes it away. */
function taken() {
  if (getState().reloadDashboard) actions.reloadDashboard(false);
}

function useCategories() {
  const { data } = useLoadSteps<{ categories: Awaited<ReturnType<typeof fetchCategories>> }>(
    async ({ known, tell }) => {
      const categories = known().categories ?? (await fetchCategories());
      tell({ categories });
      return categories ? 'there' : 'failed';
    },
    { onFocus: true },
  );
  return data.categories;
}

const fetchCategories = async () => rowsOf(await ApiCall.getAllServiceCategories());

/** Lets push messages be sent to this seller by who they are. */
function usePushUser(isKnown: boolean) {
  useEffect(() => {
    const seller = isKnown && getSeller();
    if (!seller) return;
    const { email, seller_id } = seller;
    push.describeUser({ email: email ?? '', tags: { sellerId: String(seller_id), isSeller: 'true' } });
  }, [isKnown]);
}

/**
 * All that the dashboard shows. Everything is asked for at once and shows as soon as it is there; what fails
 * keeps what was known and is asked for again on the next visit.
 */
export function useDashboard() {
  const seller = useSeller();
  const service = useServiceData();
  const imageCounts = useStore((state) => state.sellerImagesCount);
  const asked = useStore((state) => state.reloadDashboard);
  const always = { onFocus: true, reload: [asked, taken] } as const;

  const loads = {
    seller: useLoad(loadSeller, always),
    service: useLoad(refreshServiceData, always),
    counts: useLoad(loadCounts, always),
    rating: useLoad(loadRating, always),
    earnings: useLoad(loadEarnings, always),
    views: useLoad(loadViews, always),
    unread: useLoad(loadUnread, always),
    images: useLoad(refreshImageCounts, always),
    unmeasured: useLoad(loadUnmeasured, always),
    accounts: useLoad(async () => rowsOf(await ApiCall.getAccounts()), always),
  };
  const categories = useCategories();
  usePushUser(Boolean(seller && service));

  return {
    loads,
    seller,
    service,
    categories,
    /** How many notifications wait behind the bell. */
    unread: loads.unread.data ?? 0,
    /** Canvas artworks for sale that have no size. */
    unmeasured: loads.unmeasured.data,
    bankAccounts: loads.accounts.data,
    /** Nothing until it is known. */
    shortOfImages: categories && imageCounts && shortOfImages(seller, categories, imageCounts),
    /** The seller's record and all that depends on it. */
    async reload() {
      const { seller: record, service: data, counts, rating, earnings } = loads;
      await Promise.all([record, data, counts, rating, earnings].map((load) => load.reload()));
    },
  };
}

export type DashboardData = ReturnType<typeof useDashboard>;
