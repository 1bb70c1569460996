import { ApiCall, rowsOf } from '@/core/api';
import { useLoad } from '@/core/hooks';
import type { OrderDetails } from '@/core/records';
import { fetchBuyerContact } from '@/domain/buyerContact';
import { isPresent } from '@/domain/orderFacts';

async function fetchJob({ job_id, type_of_order }: OrderDetails) {
  const id = type_of_order === 'send_message' ? `${job_id}?type=order` : job_id!;
  return rowsOf(await ApiCall.getJobsDetails(id))?.[0];
}

/** What is known of the project beside its order. */
export function useProjectRecords(order: OrderDetails | undefined) {
  const { data: job } = useLoad(() => fetchJob(order!), {
    of: order?.job_id,
    when: isPresent(order?.job_id),
    onFocus: true,
  });
  const { data: buyer } = useLoad(() => fetchBuyerContact(order!), {
    of: order?.user_id,
    // Clients' own contact details come with the leads that the seller bought.
    when: order?.purchased === 'true',
    onFocus: true,
  });
  return { job, buyer };
}
