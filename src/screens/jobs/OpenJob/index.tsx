/*
 * Decides what the tab shows: a skeleton until the seller and the saved filter are both known,
 * then the live screen or the preview, depending on is_visible.
 */
import { useLoad, useRecords } from '@/core/hooks';
import { getSeller, useSeller } from '@/core/store';
import { storage } from '@/device/storage';
import { NotThere } from '@/widgets';

import { firstFilter } from '../filter';
import { OpenJobSkeletonLoader } from '../placeholders';

import { LiveJobs } from './LiveJobs';
import { PreviewJobs } from './PreviewJobs';

/** The Open Jobs tab: what clients are looking for. */
export function OpenJob() {
  const isLive = useSeller((seller) => seller?.is_visible === 1);
  const records = useRecords('seller');
  const saved = useLoad(() => storage.get('jobsFilter'));
  // Undefined means that storage hasn't answered yet; any other value, null too, counts as an
  // answer.
  const isKnown = records.state === 'there' && saved.data !== undefined;
  return (
    <>
      {!isKnown && <NotThere {...records} placeholder={<OpenJobSkeletonLoader />} />}
      {isKnown && isLive && <LiveJobs first={firstFilter(getSeller(), saved.data ?? null)} />}
      {isKnown && !isLive && <PreviewJobs />}
    </>
  );
}
