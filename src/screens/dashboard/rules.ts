import type { PortfolioImage, SellerDetails, SellerImageCount, ServiceCategory } from '@/core/records';
import { CategoryId, isChosen } from '@/domain/categories';
import { SubscriptionRole } from '@/domain/tiers';

const isMissing = (size: PortfolioImage['width']) => size === null || size === undefined || size === '';

export const withoutSize = ({ availability, width, height }: PortfolioImage) =>
  availability === 'available' && (isMissing(width) || isMissing(height));

const ENOUGH = 4;

/** The seller's categories that have too few images for clients to find them. */
export const shortOfImages = (
  seller: SellerDetails | undefined,
  categories: ServiceCategory[],
  counts: SellerImageCount[],
) =>
  categories.filter(({ category_id }) => {
    const images = counts.find((row) => row.category_id === category_id)?.image_count ?? 0;
    return category_id !== CategoryId.wallLocations && isChosen(seller, category_id) && images < ENOUGH;
  });

/** As the greeting calls the seller's tier; nothing for a seller without one. */
export function tierName(seller: SellerDetails | undefined) {
  const { subscription_role: tier, subscription_role_name: name, super_artist } = seller ?? {};
  if (tier === undefined || tier === null || String(tier) === '') return undefined;
  if (super_artist === 1 && tier === SubscriptionRole.silver) return 'Gold';
  return (name ?? '').split(' ')[0];
}
