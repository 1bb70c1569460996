import { sites } from '@/core/config';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import { openInBrowser, openUrl } from '@/device/links';

import { mayOpen } from './openLink';

/** As `openLink`, and tells the seller when nothing on the device takes the address. */
export async function openOrTell(url: string) {
  // Whoever is sent to the seller site has to do there what this app can't.
  const openIt = url.startsWith(sites.seller) ? openInBrowser : openUrl;
  if (!mayOpen(url) || !(await openIt(url))) ShowMessage.message(COMMON_FAILURE);
}
