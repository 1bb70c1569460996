import type { CommonServiceForSeller } from '../../src/core/records';

import type { Account } from './accounts';

/** What the marketplace keeps beside a seller's record. */
export function serviceData(account: Account): CommonServiceForSeller {
  return {
    sellerInfo: [account.record],
    sellerPricing: [],
    artInfo: [{ total_image: 0 }],
    bankInfo: [],
    all_tags: [],
    photography_images_count: [],
    all_service_sub_categories: [],
    buy_art_count: [{ buy_art_count: 0 }],
    ...account.service,
  };
}
