import { ApiCall, type OfferBody } from '@/core/api';
import type { OrderDetails } from '@/core/records';

const older = () => ({
  list: ApiCall.getOffersListV2,
  make: (offer: OfferBody, count: number) =>
    count === 1 ? ApiCall.makeAnOffer(offer) : ApiCall.makeMultipleOffers(offer),
  edit: ApiCall.editOffer,
  remove: ApiCall.deleteOffer,
});

const newer = (): ReturnType<typeof older> => ({
  list: ApiCall.getOffersListV3,
  make: ApiCall.makeAnOfferV2,
  edit: ApiCall.editOfferV2,
  remove: ApiCall.deleteOfferV2,
});

/** Orders that once had an invoice of the old kind keep to the server's older operations. */
export const offerCalls = ({ has_old_invoice }: Pick<OrderDetails, 'has_old_invoice'>) =>
  has_old_invoice === 1 ? older() : newer();
