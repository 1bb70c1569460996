import { useEffect, useEffectEvent } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import type { Job } from '@/core/records';
import { getSeller, useStore } from '@/core/store';

import { hasPortfolioFor } from './rules';

/** Reports, once for each opening, a seller who shows too little for a job of this category. */
export function useArtworkReport(job: Job, isKnown: boolean) {
  const isMissing = useStore((state) => isKnown && !hasPortfolioFor(job, state.sellerImagesCount));
  const report = useEffectEvent(() =>
    MixPanelTrack.sendMessageBlockPOJ(getSeller()?.seller_id, job.id, job.category_name),
  );
  useEffect(() => {
    if (isMissing) report();
  }, [isMissing]);
}
