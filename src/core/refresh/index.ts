import { ApiCall, rowsOf } from '@/core/api';
import type { SubscriptionPackage } from '@/core/records';
import { actions } from '@/core/store';
import { storage } from '@/device/storage';

import { shared } from './shared';

/**
 * The records that several screens read live only in the store. Each function fetches one of them, puts it
 * there and gives it back, or nothing when that failed.
 */
export const refreshSeller = shared(async (stillOurs) => {
  const sellers = rowsOf(await ApiCall.getSellerDetails());
  if (!sellers?.length || !stillOurs()) return undefined;
  actions.doSeller(sellers);
  void storage.set('sellerDetails', JSON.stringify(sellers));
  return sellers[0];
});

export const refreshServiceData = shared(async (stillOurs) => {
  const reply = await ApiCall.getCommonServiceSeller();
  if (!reply?.data?.success || !reply.data.result || !stillOurs()) return undefined;
  actions.doCommonSeller(reply.data.result);
  return reply.data.result;
});

export const refreshStatuses = shared(async (stillOurs) => {
  const statuses = rowsOf(await ApiCall.getOrderStatusList());
  if (!statuses || !stillOurs()) return undefined;
  actions.orderStatusList(statuses);
  return statuses;
});

export const refreshPriceRange = shared(async (stillOurs) => {
  const range = (await ApiCall.getLowHighRangeValue())?.data;
  if (!range || !stillOurs()) return undefined;
  actions.storeLowHighRange(range);
  return range;
});

/** The membership packages; the device's copy serves while the server can't. */
export const refreshPackages = shared(async (stillOurs) => {
  const packages = rowsOf(await ApiCall.getSubscriptionPackagesV3()) ?? (await rememberedPackages());
  if (!packages || !stillOurs()) return undefined;
  actions.storeSubscriptionDetails(packages);
  void storage.set('subscriptionDetails', JSON.stringify(packages));
  return packages;
});

async function rememberedPackages() {
  try {
    return JSON.parse((await storage.get('subscriptionDetails')) ?? 'null') as SubscriptionPackage[] | null;
  } catch {
    return null;
  }
}
