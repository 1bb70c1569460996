import { ApiCall } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import type { PortfolioImage } from '@/core/records';
import { perSession, turns } from '@/core/session';

/** An order that overtook the next one on its way would be the one that stays. */
const queue = perSession(turns);

export const saveOrder = (artworks: PortfolioImage[]) =>
  queue()(async () => {
    const reply = await ApiCall.updatePortfolioOrder(artworks);
    ShowMessage.message(
      reply?.data?.success ? 'Successfully updated image sequence' : 'Image sequence could not be updated',
    );
  });

/** Whoever goes back at once must not be shown the order from before. */
export const orderIsSaved = () => queue()(() => Promise.resolve());
