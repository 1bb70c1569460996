import { useState } from 'react';

import { ApiCall, rowsOf } from '@/core/api';
import { useLoad } from '@/core/hooks';
import type { BuyerContact, Job, OrderDetails } from '@/core/records';
import { isPresent } from '@/domain/orderFacts';

async function fetchJob({ job_id, type_of_order }: OrderDetails) {
  if (!isPresent(job_id)) return undefined;
  const id = type_of_order === 'send_message' ? `${job_id}?type=order` : job_id!;
  return rowsOf(await ApiCall.getJobsDetails(id))?.[0];
}

/** Clients' own contact details come with the leads that the seller bought. */
async function fetchBuyer({ purchased, user_id }: OrderDetails) {
  if (purchased !== 'true') return undefined;
  const reply = await ApiCall.getBuyerDetails({ user_id });
  const contact = reply?.data?.success ? reply.data.result : undefined;
  return contact && !Array.isArray(contact) ? contact : undefined;
}

/** What is known of the project beside its order. A later failure takes nothing away. */
export function useRecords(order: OrderDetails | undefined) {
  const [job, setJob] = useState<Job>();
  const [buyer, setBuyer] = useState<BuyerContact>();

  useLoad(
    async ({ goesOn }) => {
      if (!order) return 'empty';
      const [newJob, newBuyer] = await Promise.all([fetchJob(order), fetchBuyer(order)]);
      if (goesOn() && newJob) setJob(newJob);
      if (goesOn() && newBuyer) setBuyer(newBuyer);
    },
    { of: order },
  );

  return { job, buyer };
}
