import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
import type { Once } from '@/core/hooks';
import { ownPlace } from '@/core/kept';
import type { OrderDetails } from '@/core/records';
import { getSeller } from '@/core/store';

import { storedReport } from '../storedReviews';

import { completionOf } from './rules';

export interface Report {
  ratings: number;
  hours: string;
  experience: string;
  /** Links, in the order in which they are listed. */
  files: string[];
}

export const FAILURE = 'Some Error has occured. Please try again';

/** Sends what the seller tells of a finished job. Gives nothing when the seller has been told why it didn't go. */
export async function sendReport(once: Once, order: OrderDetails, report: Report) {
  const { order_id, user_id, first_name, last_name } = order;
  const { ratings, hours, experience, files } = report;
  const seller = getSeller()!;
  const body = {
    seller_id: seller.seller_id,
    user_id,
    order_id,
    experience,
    first_name: first_name ?? '',
    last_name: last_name ?? '',
    ratings,
    uploaded_img: files.join(','),
    hours_taken: hours,
  };
  const sent = await once({
    part: 'report',
    content: body,
    // Remembered over the end of the app: the server takes a second one as well.
    trace: null,
    write: () => ApiCall.sellerExperienceRequest(body),
    async hasArrived() {
      const stored = await storedReport(order_id);
      return stored === undefined ? undefined : stored !== null;
    },
    // Its form may have been left, and knows nothing of it.
    onArrival: () => ownPlace(completionOf(order_id)).change(() => undefined),
    failure: FAILURE,
  });
  MixPanelTrack.sellerExperience(seller.seller_id, seller.email, order_id, experience, ratings, hours);
  return sent;
}
