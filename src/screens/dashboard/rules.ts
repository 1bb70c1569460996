import type { PortfolioImage, SellerDetails, SellerImageCount, ServiceCategory } from '@/core/records';

type Chosen = Pick<SellerDetails, 'service_id'> | undefined;

export const isChosen = (seller: Chosen, category: number) =>
  (seller?.service_id ?? '').split(',').includes(String(category));

const isMissing = (size: PortfolioImage['width']) => size === null || size === undefined || size === '';

export const withoutSize = ({ availability, width, height }: PortfolioImage) =>
  availability === 'available' && (isMissing(width) || isMissing(height));

/** This one has no portfolio of its own. */
const WITHOUT_IMAGES = 55;

const ENOUGH = 4;

/** The seller's categories that have too few images for clients to find them. */
export const shortOfImages = (seller: Chosen, categories: ServiceCategory[], counts: SellerImageCount[]) =>
  categories.filter(({ category_id }) => {
    const images = counts.find((row) => row.category_id === category_id)?.image_count ?? 0;
    return category_id !== WITHOUT_IMAGES && isChosen(seller, category_id) && images < ENOUGH;
  });
