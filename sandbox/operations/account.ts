import { serviceData } from '../data/serviceData';

import { ok, Refusal, type Handlers } from './call';

export const accountOperations: Handlers = {
  getSellerDetails: ({ seller }) => ok([seller.record]),
  getCommonServiceSeller: ({ seller }) => ok(serviceData(seller)),
  getLowHighRangeValue: () => ({ low: 2000, high: 10000 }),
  saveDeviceId: () => ok(),
  updateSellerDetails: ({ seller, body, params }) => {
    if (params[0] !== String(seller.record.seller_id)) throw new Refusal(404, 'No such seller');
    Object.assign(seller.record, body, { seller_id: seller.record.seller_id });
    return ok();
  },
};
