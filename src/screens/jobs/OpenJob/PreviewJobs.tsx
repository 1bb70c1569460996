/*
 * Shows a seller who isn't live a limited stretch of jobs, with a notice before or after them. The
 * pages come from usePages, jobs that aren't active are dropped on the way to the list, and the
 * notices are worked out from the seller. After a renewal the jobs are loaded again.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, rowsOf } from '@/core/api';
import { usePages } from '@/core/hooks';
import { getSeller, useSeller } from '@/core/store';
import { headerStyles, layoutStyles } from '@/core/theme';
import { CentredText, ListScreen } from '@/widgets';

import { CompleteProfile } from '../CompleteProfile';
import { PAGE_SIZE } from '../filter';
import { JobBlockInActive } from '../JobBlockInActive';
import { noticeAbove, noticeBelow, noticeInstead } from '../notLive';
import { JobBlockInActiveSekeletonLoader, JobsPlaceholder } from '../placeholders';

import { Heading } from './Heading';
import { NoJobsBecause } from './NoJobs';
import { Notice } from './Notice';
import { useRenewal } from './useRenewal';

/**
 * Compared with what has been loaded so far, page by page, so the list can go past it: with pages
 * of 20, for example, loading would stop at 60.
 */
const MOST = 50;

/** What a seller sees who isn't live yet: some of the jobs, and what is still to do. */
export function PreviewJobs() {
  const seller = useSeller();
  const jobs = usePages(
    async (page) => rowsOf(await ApiCall.getInActiveSellerJobsList({ page, limit: PAGE_SIZE })),
    { size: PAGE_SIZE, idOf: ({ id }) => id },
  );
  useRenewal(() => void jobs.reload());
  // Dropped jobs still count towards the end: if 50 were loaded and 30 are active, paging stops
  // with 30 rows shown.
  const shown = jobs.data?.filter(({ is_active }) => is_active);
  const isEnd = jobs.rest === 'end' || (jobs.data?.length ?? 0) >= MOST;

  useEffect(() => {
    // Read from the store at this moment, not taken from the hook, so the effect needs no
    // dependency and a later change of the seller sends no second event.
    const { seller_id, progress_meter } = getSeller() ?? {};
    MixPanelTrack.findJobsAccountNotLive(seller_id, progress_meter);
  }, []);

  // One of them is enough: they say the same, or contradict each other.
  const above = (!isEnd && noticeAbove(seller)) || '';
  // Shown only at the end, where no notice is asked for above, so the two don't appear together.
  // If there is no text, the prompt to complete the profile takes its place.
  const below = noticeBelow(seller);
  // The first row is a string and the others are jobs, which is how idOf and render tell them
  // apart. It is added only when there are jobs to show; otherwise it would count as a row and the
  // empty state could not appear.
  return (
    <>
      <View style={headerStyles.headerWrapper}>
        <Heading />
      </View>
      <ListScreen
        {...jobs}
        // What stands above is a row, too: the list keeps the jobs in their place when it goes.
        data={shown?.length ? [above, ...shown] : shown}
        idOf={(row) => (typeof row === 'string' ? 'above' : row.id)}
        more={isEnd ? undefined : jobs.more}
        render={(row) => (typeof row === 'string' ? <Above notice={row} /> : <JobBlockInActive item={row} />)}
        list={{ maintainVisibleContentPosition: {} }}
        empty={<NoJobsBecause>{noticeInstead(seller)}</NoJobsBecause>}
        failed="The jobs could not be loaded."
        placeholder={<JobsPlaceholder />}
        restPlaceholder={<JobBlockInActiveSekeletonLoader />}
        footer={isEnd ? below ? <Notice>{below}</Notice> : <ToComplete /> : undefined}
      />
    </>
  );
}

/**
 * Without a notice the row still keeps a gap of 20 above the first job.
 */
const Above = ({ notice }: { notice: string }) =>
  notice ? <Notice>{notice}</Notice> : <View style={{ height: 20 }} />;

const ToComplete = () => (
  <View style={[layoutStyles.px20, layoutStyles.pb30]}>
    <CentredText style={layoutStyles.regularTxt}>
      Still looking for something, Please complete your profile to view more open jobs.
    </CentredText>
    <CompleteProfile />
  </View>
);
