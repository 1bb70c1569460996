import { ApiCall, type Id } from '@/core/api';
import type { Once } from '@/core/hooks';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import { linksOf } from '@/screens/attachments';

import { storedReport } from '../storedReviews';

/**
 * Adds files to the seller's report. The server takes the whole list each time, so it is read first: what was
 * added meanwhile, here or elsewhere, must not be lost.
 */
export async function addFiles(once: Once, orderId: Id, links: string[]) {
  const report = await storedReport(orderId);
  if (!report) return void ShowMessage.message(COMMON_FAILURE);
  const uploaded_img = [report.uploaded_img, ...links].filter(Boolean).join(',');
  return once({
    content: links,
    write: () => ApiCall.updateExperience(report.id, { uploaded_img }),
    async hasArrived() {
      const now = await storedReport(orderId);
      if (!now) return undefined;
      const stored = linksOf(now.uploaded_img);
      return links.every((link) => stored.includes(link));
    },
  });
}
