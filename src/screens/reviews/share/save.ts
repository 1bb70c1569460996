import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import type { Review } from '@/core/records';

import { pictureName } from './rules';

export const trackShare = ({ seller_id, order_id, user_id }: Review, action: string) =>
  MixPanelTrack.reviewImageShare(seller_id, order_id, user_id, action);

/** Gives the server the picture of a review, and gives back the link under which it lies there. */
export async function savePicture(review: Review, draw: () => Promise<string>) {
  try {
    const reply = await ApiCall.uploadReviewImage({
      file_name: pictureName(review),
      image_url: await draw(),
      type: 'image/jpeg',
      id: review.id,
    });
    if (reply?.data?.success) return reply.data.url;
  } catch (error) {
    ShowMessage.consoleError(error);
  }
  return undefined;
}
