import { ApiCall } from '@/core/api';
import { changeSeller, refreshSeller, refreshServiceData } from '@/core/refresh';
import { getSeller, getServiceData, getState } from '@/core/store';
import { profileScore } from '@/domain/profileScore';

/** What the server should hear; nothing when it knows the score, or when that can't be told yet. */
function dueScore() {
  const service = getServiceData();
  const seller = service?.sellerInfo?.[0] ?? getSeller();
  const { allSubCategoriesList } = getState();
  // Without figures of the server the score would come out too low. It has none for an artist without images.
  if (!service?.sellerInfo || !seller || !allSubCategoriesList.length) return undefined;
  const { total } = profileScore(seller, service, allSubCategoriesList);
  return seller.progress_meter === total ? undefined : { total, seller_id: seller.seller_id };
}

/**
 * Keeps the server's score in step with the seller's records: one write at a time, and never the same score
 * twice in a row, whatever the server makes of it. One for each session.
 */
export function createWriteBack() {
  let last: number | undefined;
  let isRunning = false;

  async function write() {
    for (let due = dueScore(); due && due.total !== last; due = dueScore()) {
      const { total, seller_id } = due;
      const reply = await ApiCall.updateProgressMeter({ progress_meter: String(total), seller_id });
      if (!reply?.data?.success) return;
      last = total;
      changeSeller({ progress_meter: total });
      await Promise.all([refreshSeller(), refreshServiceData()]);
    }
  }

  return async () => {
    if (isRunning) return;
    isRunning = true;
    await write();
    isRunning = false;
  };
}
