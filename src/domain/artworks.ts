import type { InstagramPost, PortfolioImage, SellerImageCount, ServerText } from '@/core/records';

/** Clients find an artist in a category from so many pictures on. */
export const ENOUGH_IMAGES = 4;

/** How many the seller has in a category. */
export const imagesIn = (counts: SellerImageCount[] | undefined, category: number | null | undefined) =>
  counts?.find((row) => row.category_id === category)?.image_count ?? 0;

/**
 * The address from which a stored picture is drawn: beside each ".jpg" the server keeps one that is made for
 * this. It is worked out only where it is drawn, and never handed on.
 */
export const artworkPicture = (link: ServerText | undefined) => link?.replace('.jpg', '_o.jpg') || undefined;

export const postPicture = ({ media_type, media_url, thumbnail_url }: InstagramPost) =>
  (media_type === 'VIDEO' ? thumbnail_url : media_url) || undefined;

const isMissing = (size: PortfolioImage['width']) => size === null || size === undefined || size === '';

/** Offered for sale without its size, which clients ask for first. */
export const withoutSize = ({ availability, width, height }: PortfolioImage) =>
  availability === 'available' && (isMissing(width) || isMissing(height));
