import type { SellerDetails, SellerImageCount, ServiceCategory } from '@/core/records';
import { ENOUGH_IMAGES, imagesIn } from '@/domain/artworks';
import { CategoryId, isChosen } from '@/domain/categories';
import { hasTier, isTopArtist } from '@/domain/tiers';

/** The seller's categories that have too few images for clients to find them. */
export const shortOfImages = (
  seller: SellerDetails | undefined,
  categories: ServiceCategory[],
  counts: SellerImageCount[],
) =>
  categories.filter(
    ({ category_id }) =>
      category_id !== CategoryId.wallLocations &&
      isChosen(seller, category_id) &&
      imagesIn(counts, category_id) < ENOUGH_IMAGES,
  );

/** As the greeting calls the seller's tier; nothing for a seller without one. */
export function tierName(seller: SellerDetails | undefined) {
  if (!hasTier(seller)) return undefined;
  return isTopArtist(seller) ? 'Gold' : (seller?.subscription_role_name ?? '').split(' ')[0];
}
