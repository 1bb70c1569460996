/*
 * Gathers one answer about a seller by filtering the shared tables down to rows that bear the
 * seller's id and adding the full lists of tags and sub categories. Every list is worked out anew
 * at each call, so changes to the tables show at once.
 */
import type { CommonServiceForSeller } from '../../src/core/records';

import type { Account } from './accounts';
import { subCategories, tags } from './catalogue';

import type { Data } from '.';

function photographs({ artworks }: Data, sellerId: number) {
  const counts = new Map<number, number>();
  for (const { seller_id, category_id, sub_category_id } of artworks) {
    // Two matches in sub category 5 and one in 9 give entries with counts 2 and 1; a sub category
    // without matches gets no entry.
    if (seller_id === sellerId && category_id === 47) {
      counts.set(sub_category_id, (counts.get(sub_category_id) ?? 0) + 1);
    }
  }
  return [...counts].map(([sub_category_id, image_count]) => ({ sub_category_id, image_count }));
}

/** What the marketplace keeps beside a seller's record. */
export function serviceData(data: Data, account: Account): CommonServiceForSeller {
  const id = account.record.seller_id;
  const isOwn = ({ seller_id }: { seller_id: number }) => seller_id === id;
  // The account's own service part is spread last, so its fields replace computed ones of the same
  // name.
  return {
    sellerInfo: [account.record],
    sellerPricing: data.pricing.filter((row) => isOwn(row) && !row.is_deleted),
    artInfo: [{ total_image: data.artworks.filter(isOwn).length }],
    bankInfo: data.banks.filter(isOwn),
    all_tags: tags,
    photography_images_count: photographs(data, id),
    all_service_sub_categories: subCategories,
    buy_art_count: [{ buy_art_count: data.sales.filter(isOwn).length }],
    ...account.service,
  };
}
