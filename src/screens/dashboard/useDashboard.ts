import { useEffect } from 'react';

import { ApiCall, resultOf, rowsOf } from '@/core/api';
import { useLoad, useLoadSteps } from '@/core/hooks';
import { refreshImageCounts, refreshServiceData } from '@/core/refresh';
import { actions, getSeller, getState, useSeller, useServiceData, useStore } from '@/core/store';
import { push } from '@/device/push';
import { useRestrictedAccount } from '@/screens/payments';

import {
  loadCounts,
  loadEarnings,
  loadRating,
  loadSeller,
  loadUnmeasured,
  loadUnread,
  loadViews,
} from './load';
import { shortOfImages, tierName } from './rules';

type Options = Parameters<typeof useLoadSteps>[1];

/** For what doesn't change from one visit to the next: asked for again only until it is there. */
function useOnce<Data>(fetch: () => Promise<Data | undefined>, options: Options) {
  const { data, state } = useLoadSteps<{ data: Data }>(async ({ known, tell }) => {
    const found = known().data ?? (await fetch());
    if (found === undefined) return 'failed';
    tell({ data: found });
  }, options);
  return { data: data.data, state };
}

/** Every load hears of the request in the same moment; the first one takes it away. */
function taken() {
  if (getState().reloadDashboard) actions.reloadDashboard(false);
}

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
  const forSeller = { ...always, when: Boolean(seller) };

  const loads = {
    seller: useLoad(loadSeller, always),
    service: useLoad(refreshServiceData, always),
    counts: useLoad(loadCounts, always),
    rating: useLoad(loadRating, forSeller),
    earnings: useLoadSteps(loadEarnings, forSeller),
    views: useLoad(loadViews, forSeller),
    unread: useLoad(loadUnread, always),
    images: useLoad(refreshImageCounts, always),
    unmeasured: useLoad(loadUnmeasured, forSeller),
    accounts: useLoad(async () => rowsOf(await ApiCall.getAccounts()), always),
  };
  const { data: categories, state: categoriesState } = useOnce(
    async () => rowsOf(await ApiCall.getAllServiceCategories()),
    always,
  );
  const levels = useOnce(async () => resultOf(await ApiCall.getTrackLevelsData()), {
    ...always,
    when: tierName(seller) !== undefined,
  });
  usePushUser(Boolean(seller && service));
  const isRestricted = useRestrictedAccount();
  const states = [loads.seller, loads.accounts, loads.images, loads.unmeasured].map(({ state }) => state);

  return {
    loads,
    seller,
    service,
    categories,
    /** What the seller's figures would earn, for those who have a tier. */
    levels,
    /** How many notifications wait behind the bell. */
    unread: loads.unread.data ?? 0,
    /** Canvas artworks for sale that have no size. */
    unmeasured: loads.unmeasured.data,
    bankAccounts: loads.accounts.data,
    /** The payment service holds payouts back until it knows more. */
    isRestricted,
    /** Nothing until it is known. */
    shortOfImages: categories && imageCounts && shortOfImages(seller, categories, imageCounts),
    /** Whether all is known that the banners depend on. */
    knowsBanners: isRestricted !== undefined && ![categoriesState, ...states].includes('loading'),
    reload: () => actions.reloadDashboard(true),
  };
}

export type DashboardData = ReturnType<typeof useDashboard>;
