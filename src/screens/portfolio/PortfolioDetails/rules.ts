import type { PortfolioImage, SellerDetails, ServiceSubCategory, ServiceTag } from '@/core/records';
import { ENOUGH_IMAGES } from '@/domain/artworks';
import { CategoryId } from '@/domain/categories';
import { isRejected } from '@/domain/isRejected';

const { sculpture, tattoo, photography, makeUp, bodyArt, videography } = CategoryId;
const specialised: readonly number[] = [sculpture, tattoo, photography, makeUp, bodyArt, videography];

/** Whether the artworks of a category belong to specialties. */
export const hasSubCategories = (category: number) => specialised.includes(category);

/** Those that clients see: nothing of a specialty that the seller no longer offers. */
export const keptArtworks = (artworks: PortfolioImage[], category: number, own: ServiceSubCategory[]) =>
  hasSubCategories(category)
    ? artworks.filter(({ sub_category_id: its }) => its === 0 || own.some(({ id }) => id === its))
    : artworks;

/** The specialties with something to show. */
export const subCategoryChips = (kept: PortfolioImage[], own: ServiceSubCategory[]) =>
  own.filter(({ id }) => kept.some(({ sub_category_id }) => sub_category_id === id));

/** A photographer's kinds of work within a specialty, those with something to show. */
export const tagChips = (kept: PortfolioImage[], tags: ServiceTag[], subCategory: number | undefined) =>
  tags.filter(
    ({ tag_id, sub_category_id, category_id }) =>
      subCategory !== undefined &&
      category_id === photography &&
      sub_category_id === subCategory &&
      kept.some((artwork) => artwork.tag_id === String(tag_id)),
  );

/** What the seller has chosen to see; nothing chosen is everything. */
export interface Filter {
  subCategory?: number;
  tag?: number;
}

export const shownArtworks = (kept: PortfolioImage[], { subCategory, tag }: Filter) =>
  kept.filter(
    ({ sub_category_id, tag_id }) =>
      (subCategory === undefined || sub_category_id === subCategory) &&
      (tag === undefined || tag_id === String(tag)),
  );

const TOO_FEW =
  "You must upload a minimum of 4 images per category to appear in our search pages. We recommend you place your best work in the first 4 placements, as they'll be featured prominently in our search pages.";
const WALLS =
  'Please add any wall locations you might have access to paint murals for any prospective clients.';

export function noticeOf(category: number, shown: number, seller: SellerDetails | undefined) {
  if (category === CategoryId.wallLocations) return WALLS;
  return shown < ENOUGH_IMAGES && !isRejected(seller) ? TOO_FEW : undefined;
}
