import { openUrl } from '@/device/links';

import { isWebLink } from './files';

/** Hands a file to the device, which downloads or shows it. */
export function openOutside(link: string) {
  if (isWebLink(link)) void openUrl(link);
}
