import { ApiCall, type Id, type OfferBody } from '@/core/api';
import type { OrderDetails } from '@/core/records';

/** Those who ask at the same moment, as an order and the editor that opens in it, share the answer. */
function together<Reply>(list: (orderId: Id) => Promise<Reply>) {
  const asked = new Map<Id, Promise<Reply>>();
  return (orderId: Id) => {
    const reply = asked.get(orderId) ?? list(orderId);
    if (!asked.has(orderId)) setTimeout(() => asked.delete(orderId));
    asked.set(orderId, reply);
    return reply;
  };
}

const listV2 = together((orderId) => ApiCall.getOffersListV2(orderId));
const listV3 = together((orderId) => ApiCall.getOffersListV3(orderId));

const older = () => ({
  list: listV2,
  make: (offer: OfferBody, count: number) =>
    count === 1 ? ApiCall.makeAnOffer(offer) : ApiCall.makeMultipleOffers(offer),
  edit: ApiCall.editOffer,
  remove: ApiCall.deleteOffer,
});

const newer = (): ReturnType<typeof older> => ({
  list: listV3,
  make: ApiCall.makeAnOfferV2,
  edit: ApiCall.editOfferV2,
  remove: ApiCall.deleteOfferV2,
});

/** Orders that once had an invoice of the old kind keep to the server's older operations. */
export const offerCalls = ({ has_old_invoice }: Pick<OrderDetails, 'has_old_invoice'>) =>
  has_old_invoice === 1 ? older() : newer();
