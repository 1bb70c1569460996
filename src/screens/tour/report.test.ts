/*
 * Checks that `tourIsTaken` marks the seller in the store, so that a later `offerTour` opens
 * nothing, and that the server is told under the seller's id.
 */
import { ApiCall } from '@/core/api';
import { actions, getState } from '@/core/store';

import { offerTour, tourIsTaken } from './report';

test('whoever has left the tour isn’t offered it by a screen that was still loading', async () => {
  const update = jest.spyOn(ApiCall, 'updateSellerDetails').mockResolvedValue(undefined);
  // 0 counts as not taken: without `tourIsTaken` the offer would go through.
  actions.doSeller([{ seller_id: 7, product_tour: 0 }]);
  await tourIsTaken();
  offerTour();
  expect(getState().productTourActive).toBe(false);
  expect(update).toHaveBeenCalledWith({ product_tour: 1 }, 7);
});
