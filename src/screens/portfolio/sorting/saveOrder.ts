import { ApiCall } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import type { PortfolioImage } from '@/core/records';
import { writeOnce } from '@/core/sending';
import { perSession, serialQueue } from '@/core/session';

/** An order that overtook the next one on its way would be the one that stays. */
const queue = perSession(serialQueue);

const FAILURE = 'Image sequence could not be updated';

export const saveOrder = (artworks: PortfolioImage[]) =>
  queue()(async () => {
    const isSaved = await writeOnce(`order of artworks in category ${artworks[0].category_id}`, {
      content: artworks.map(({ id }) => id),
      isRepeatable: true,
      write: () => ApiCall.updatePortfolioOrder(artworks),
      // Whoever asks for the artworks waits for their order.
      hasArrived: async () => undefined,
      refusal: () => FAILURE,
      failure: FAILURE,
    });
    if (isSaved) ShowMessage.message('Successfully updated image sequence');
  });

/** Whoever goes back at once must not be shown the order from before. */
export const orderIsSaved = () => queue()(() => Promise.resolve());
