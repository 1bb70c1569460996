import type { Id } from '@/core/api';
import type { Offer } from '@/core/records';
import { tellArrival, whatIsSent } from '@/screens/documents';
import { useOpenOrder } from '@/screens/openOrder';

import { countOf, offerByCount } from '../counts';
import { isDraft } from '../isDraft';

/** As for `useSend`. */
export const submissionOf = (orderId: Id, count?: number) =>
  `submission of ${whatIsSent('offer', orderId, count)}`;

/** Gives what finds out, for `once` and `useSettled`, whether the client has been sent a draft. */
export function useSubmissions() {
  const { orderId, refetchDocuments } = useOpenOrder();
  return (offer: Offer) => {
    const count = countOf(offer);
    let now: Offer | undefined;
    async function look() {
      const found = await refetchDocuments();
      now = found && offerByCount(found.offers, count);
      return found;
    }
    return {
      what: submissionOf(orderId, count),
      look,
      /** As the server had it at the last look. */
      now: () => now,
      hasArrived: async () => (await look()) && now !== undefined && !isDraft(now),
      onArrival: () =>
        tellArrival(orderId, {
          kind: 'offer',
          count,
          currency: now?.currency,
          total: now?.total,
          isNews: true,
        }),
    };
  };
}
