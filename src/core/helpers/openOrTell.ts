import { sites } from '@/core/config';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import { openInBrowser, openUrl } from '@/device/links';

/** Hands an address to the device, and tells the seller when nothing there takes it. */
export async function openOrTell(url: string) {
  // Whoever is sent to the seller site has to do there what this app can't.
  const openIt = url.startsWith(sites.seller) ? openInBrowser : openUrl;
  if (!(await openIt(url))) ShowMessage.message(COMMON_FAILURE);
}
