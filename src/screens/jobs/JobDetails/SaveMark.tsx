import { StyleSheet } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { accepted, ApiCall } from '@/core/api';
import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import { getSeller } from '@/core/store';
import { colors } from '@/core/theme';
import { BookMarkFilledIcon } from '@/icons';
import { IconButton } from '@/widgets';

import { tellJobChanged } from '../changes';

import { useOpenJob } from './openJob';

/** Puts the job on the seller's own list, or takes it off. */
export function SaveMark() {
  const { job, facts, reload } = useOpenJob();
  const [send, busy] = useSend(`favourite job ${job.id}`);
  const saved = job.wishlist_id ?? null;

  async function updateJobFavourite() {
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
    const reply = await ApiCall.updateJobsFavouriteList(entry);
    if (!accepted(reply)) {
      // It may have come in all the same.
      if (!reply) void reload();
      return;
    }
    const wishlist_id = (reply.data.result && reply.data.result.wishlist_id) || null;
    tellJobChanged(job.id, { wishlist_id });
    ShowMessage.message(wishlist_id === null ? 'Job Removed from Favourite' : 'Job Added to Favourite');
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
