import { useState } from 'react';

import { ApiCall, rowsOf } from '@/core/api';
import { useSend, type Once } from '@/core/hooks';
import { back, useIsHere } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import { actions } from '@/core/store';
import { buttonStyles, colors } from '@/core/theme';
import { BusyButton, Question } from '@/widgets';

import { tellJobChanged } from '../changes';
import { PAGE_SIZE } from '../filter';

import { useOpenJob } from './openJob';
import { titleOf } from './rules';

/** The question has faded out, then the notice can be read before the page goes. */
const UNTIL_NOTICE = 100;
const UNTIL_BACK = 500;

/** Drops the job from the seller's lists. */
export function NotInterested() {
  const { job } = useOpenJob();
  const [open, setOpen] = useState(false);
  const [send, busy, named] = useSend(`refusal of job ${job.id}`, { title: titleOf(job) });
  const isHere = useIsHere();

  async function notInterestedInJob(once: Once) {
    const isGone = await once({
      content: job.id,
      isRepeatable: true,
      write: () => ApiCall.notInterestedJob({ job_id: job.id }),
      async hasArrived() {
        const archived = rowsOf(await ApiCall.getArchivedJobsList({ page: 1, limit: PAGE_SIZE }));
        // It may also stand on a later page.
        return archived?.some(({ id }) => id === job.id) || undefined;
      },
    });
    if (!isGone) return;
    // Gone from the list before that has been loaded anew.
    tellJobChanged(job.id, { is_deleted: 1 });
    actions.reloadJobList(true);
    setOpen(false);
    setTimeout(() => ShowMessage.message(named('Job marked as not interested successfully')), UNTIL_NOTICE);
    // The same screen may show another job by now.
    setTimeout(() => isHere() && back(), UNTIL_BACK);
  }

  return (
    <>
      <BusyButton
        label="I'm not interested"
        variant="btnSecondary"
        onPress={() => setOpen(true)}
        style={{ borderColor: colors.customRed }}
        textStyle={{ color: colors.customRed }}
      />
      <Question
        visible={open}
        onClose={() => setOpen(false)}
        title="Are you sure you want to permanently remove this job from the list?"
        answers={[
          { label: 'Cancel', textStyle: buttonStyles.btntxtSmall },
          {
            label: 'Not Interested',
            busy,
            onPress: () => void send(notInterestedInJob),
            textStyle: buttonStyles.btntxtSmall,
          },
        ]}
      >
        Note : This will permanently remove this job from your view
      </Question>
    </>
  );
}
