import { ApiCall } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import type { PortfolioImage } from '@/core/records';
import { sessionNumber, turns } from '@/core/session';

/** An order that overtook the next one on its way would be the one that stays. */
const inTurn = turns();

export function saveOrder(artworks: PortfolioImage[]) {
  const session = sessionNumber();
  return inTurn(async () => {
    // What still waits when the seller signs out must not be written in the name of the next.
    if (session !== sessionNumber()) return;
    const reply = await ApiCall.updatePortfolioOrder(artworks);
    ShowMessage.message(
      reply?.data?.success ? 'Successfully updated image sequence' : 'Image sequence could not be updated',
    );
  });
}

/** Whoever goes back at once must not be shown the order from before. */
export const orderIsSaved = () => inTurn(() => Promise.resolve());
