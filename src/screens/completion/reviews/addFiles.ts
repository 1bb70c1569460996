import { ApiCall, type Id } from '@/core/api';
import type { Once } from '@/core/hooks';
import { linksOf } from '@/screens/attachments';

import { storedReport } from '../storedReviews';

/** Adds files to the seller's report, each once, however often this is sent. */
export const addFiles = (once: Once, orderId: Id, links: string[]) =>
  once({
    part: 'files',
    content: links,
    isRepeatable: true,
    async write() {
      // The server takes the whole list: what was added meanwhile, here or elsewhere, must not be lost.
      const report = await storedReport(orderId);
      if (!report) return undefined;
      const stored = linksOf(report.uploaded_img);
      const missing = links.filter((link) => !stored.includes(link));
      return ApiCall.updateExperience(report.id, { uploaded_img: [...stored, ...missing].join(',') });
    },
    async hasArrived() {
      const now = await storedReport(orderId);
      if (!now) return undefined;
      const stored = linksOf(now.uploaded_img);
      return links.every((link) => stored.includes(link));
    },
  });
