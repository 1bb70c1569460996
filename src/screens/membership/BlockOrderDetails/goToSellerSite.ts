import { COMMON_FAILURE } from '@/core/api';
import { sites } from '@/core/config';
import { ShowMessage } from '@/core/notices';
import { actions } from '@/core/store';
import { openUrl } from '@/device/links';

/** Memberships are bought in the browser. Whoever comes back from there is asked about again. */
export async function goToSellerSite(path: string) {
  actions.setPlanPurchasedFromWebview(true);
  if (!(await openUrl(sites.seller + path))) ShowMessage.message(COMMON_FAILURE);
}
