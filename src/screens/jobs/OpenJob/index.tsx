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
  const seller = useRecords('seller');
  const isLive = useSeller((record) => record?.is_visible === 1);
  const saved = useLoad(() => storage.get('jobsFilter'));
  const isKnown = seller.state === 'there' && saved.data !== undefined;
  return (
    <>
      {!isKnown && <NotThere {...seller} placeholder={<OpenJobSkeletonLoader />} />}
      {isKnown && isLive && <LiveJobs first={firstFilter(getSeller(), saved.data ?? null)} />}
      {isKnown && !isLive && <PreviewJobs />}
    </>
  );
}
