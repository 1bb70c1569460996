import { ApiCall, recordOf } from '@/core/api';
import { useLoad, useLoadSteps } from '@/core/hooks';
import type { Job, OrderDetails } from '@/core/records';
import { fetchBuyerContact } from '@/domain/buyerContact';
import { isPresent } from '@/domain/orderFacts';

async function fetchJob({ job_id, type_of_order }: OrderDetails) {
  const id = type_of_order === 'send_message' ? `${job_id}?type=order` : job_id!;
  return recordOf(await ApiCall.getJobsDetails(id));
}

/** What is known of the project beside its order. */
export function useProjectRecords(order: OrderDetails | undefined) {
  const hasJob = isPresent(order?.job_id);
  const { data, ...jobLoad } = useLoadSteps<{ job: Job | null }>(
    async ({ known, tell }) => {
      const job = await fetchJob(order!);
      if (job === undefined) return 'failed';
      // One that is there stays, also when the server no longer gives it.
      if (job || !known().job) tell({ job });
    },
    { of: order?.job_id, when: hasJob, onFocus: true },
  );
  const { data: buyer } = useLoad(() => fetchBuyerContact(order!), {
    of: order?.user_id,
    // Clients' own contact details come with the leads that the seller bought.
    when: order?.purchased === 'true',
    onFocus: true,
  });
  return {
    /** Null where there is none, or none any more, and missing until that is known. */
    job: hasJob ? data.job : null,
    jobLoad,
    buyer,
  };
}
