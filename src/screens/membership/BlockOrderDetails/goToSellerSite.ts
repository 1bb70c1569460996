import { sites } from '@/core/config';
import { openOrTell } from '@/core/helpers';
import { actions } from '@/core/store';

/** Memberships are bought in the browser. Whoever comes back from there is asked about again. */
export function goToSellerSite(path: string) {
  actions.setPlanPurchasedFromWebview(true);
  void openOrTell(sites.seller + path);
}
