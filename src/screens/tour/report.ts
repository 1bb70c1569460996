import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, type Id } from '@/core/api';
import { changeSeller } from '@/core/refresh';
import { actions, getSeller } from '@/core/store';

const PATH = 'orders-inquiries';

export function trackTour(action: string, orderId: Id = '', pathname = PATH) {
  const seller = getSeller();
  MixPanelTrack.productTour(seller?.seller_id, seller?.email, seller?.country, orderId, action, pathname);
}

/** Steps within an order name it. */
export const trackTourSteps = (step: number, orderId?: Id) =>
  trackTour(`Step-${step}`, orderId, orderId === undefined ? PATH : `${PATH}/${orderId}`);

const isTaken = () => Boolean(getSeller()?.product_tour);

/** Opens nothing: the Orders tab asks when it is opened the next time. */
export function offerTour() {
  if (getSeller() && !isTaken()) actions.showProductTour(true);
}

/** The server keeps that the seller has taken the tour, or didn't want it. The tour doesn't wait for its answer. */
export async function tourIsTaken() {
  const seller = getSeller();
  if (!seller || isTaken()) return;
  // At once: the Orders tab may only now be about to offer the tour.
  changeSeller({ product_tour: 1 });
  await ApiCall.updateSellerDetails({ product_tour: 1 }, seller.seller_id);
}
