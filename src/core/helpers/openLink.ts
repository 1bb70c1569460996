import { openUrl } from '@/device/links';

/** Messages, documents and pages are written by others: whatever else calls itself a link there does nothing. */
export const mayOpen = (address: string) => /^(https?|mailto|tel):/i.test(address.trim());

export function openLink(address: string) {
  if (mayOpen(address)) void openUrl(address.trim());
}
