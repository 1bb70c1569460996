import type { Id } from '@/core/api';
import { lookBack } from '@/core/hooks';
import type { Job } from '@/core/records';
import { draftOf, loadDrafts } from '@/domain/drafts';

import { draftOfJob, sendingOf, type Outgoing } from './rules';

/** A job is answered once: what was typed too late for that waits in the conversation that the answer has opened. */
export async function handOver(id: Job['id'], order: Id) {
  await loadDrafts();
  const [typed, next] = [draftOf(draftOfJob(id)), draftOf(order)];
  await lookBack<Outgoing>(sendingOf(id), {
    hasArrived: async () => true,
    onArrival: ({ text }) => typed.sent(text),
  });
  const rest = typed.read().trim();
  if (!rest || next.read()) return;
  next.write(rest);
  typed.write('');
}
