import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import { openUrl } from '@/device/links';

/** Hands an address to the device, and tells the seller when nothing there takes it. */
export async function openOrTell(url: string) {
  if (!(await openUrl(url))) ShowMessage.message(COMMON_FAILURE);
}
