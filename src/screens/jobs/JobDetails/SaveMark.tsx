import { StyleSheet } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, resultOf } from '@/core/api';
import { useSend, type Once } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { Job } from '@/core/records';
import { getSeller } from '@/core/store';
import { colors } from '@/core/theme';
import { BookMarkFilledIcon } from '@/icons';
import { IconButton } from '@/widgets';

import { tellJobChanged } from '../changes';

import { fetchJob } from './loadJob';
import { useOpenJob } from './openJob';
import { titleOf } from './rules';

/** Puts the job on the seller's own list, or takes it off. */
export function SaveMark() {
  const { job, facts } = useOpenJob();
  const [send, busy, named] = useSend(`favourite job ${job.id}`, { title: titleOf(job) });
  const saved = job.wishlist_id ?? null;

  /** Only the server knows the number of the entry. */
  const show = (now: Pick<Job, 'wishlist_id'> | undefined) =>
    tellJobChanged(job.id, { wishlist_id: now?.wishlist_id ?? null });

  async function updateJobFavourite(once: Once) {
    MixPanelTrack.favouriteJobById(
      getSeller()?.seller_id,
      job.id,
      saved === null ? 'add' : 'remove',
      facts.isInternational,
      facts.subscriptionBlock,
      facts.subscriptionBlockBlur,
      job.discount_commission,
      facts.isInterstate,
    );
    const entry = saved === null ? { job_id: job.id } : { job_id: job.id, id: saved };
    const done = await once({
      content: entry,
      // Saved twice, it would stand on the list twice.
      isRepeatable: saved !== null,
      write: () => ApiCall.updateJobsFavouriteList(entry),
      async hasArrived() {
        const now = await fetchJob(job.id);
        if (now) show(now);
        return now ? (now.wishlist_id ?? null) !== saved : undefined;
      },
    });
    if (!done) return;
    if (done.reply) show(resultOf(done.reply));
    ShowMessage.message(named(saved === null ? 'Job Added to Favourite' : 'Job Removed from Favourite'));
  }

  return (
    <IconButton
      label={saved === null ? 'Save this job' : 'Remove from saved jobs'}
      busy={busy}
      onPress={() => void send(updateJobFavourite)}
      style={styles.mark}
    >
      <BookMarkFilledIcon
        width={30}
        height={30}
        OutlineColor={colors.primary}
        filledColor={saved === null ? colors.white : colors.lemonColor}
      />
    </IconButton>
  );
}

const styles = StyleSheet.create({
  mark: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
});
