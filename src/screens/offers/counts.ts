import type { Id } from '@/core/api';
import type { Offer } from '@/core/records';

/** The number of an offer within its order: nothing else tells the offers of an order apart. */
export const countOf = ({ offer_count }: Offer) => offer_count ?? 0;

export const offerByCount = (offers: Offer[], count: number) =>
  offers.find((offer) => countOf(offer) === count);

/** How sellers, clients and reports name an offer. */
export const offerId = (orderId: Id, count: number) => `${orderId}-${count}`;

/** The number that the next new offer of an order gets. */
export const nextCount = (offers: Offer[]) => Math.max(0, ...offers.map(countOf)) + 1;
