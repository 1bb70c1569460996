import type {
  CommonServiceForSeller,
  PortfolioParams,
  SellerDetails,
  SellerImageCount,
  ServiceCategory,
  ServiceSubCategory,
} from '@/core/records';
import { ENOUGH_IMAGES, imagesIn } from '@/domain/artworks';
import { CategoryId } from '@/domain/categories';

import { INSTAGRAM, ownCategories, ownSubCategories } from '../rules';

export function rowsOfPortfolio(seller: SellerDetails | undefined, categories: ServiceCategory[]) {
  const showsPosts = seller?.insta_user_id != null && seller.instagram_visible === 1;
  return [...ownCategories(seller, categories), ...(showsPosts ? [INSTAGRAM] : [])];
}

interface Records {
  seller: SellerDetails | undefined;
  service: CommonServiceForSeller | undefined;
  subCategories: ServiceSubCategory[];
  counts: SellerImageCount[] | undefined;
}

/** Clients look for photographers by specialty, so each needs pictures of its own. */
function hasAllSpecialties({ seller, service, subCategories }: Records) {
  const counts = service?.photography_images_count ?? [];
  return ownSubCategories(seller, subCategories, CategoryId.photography).every(
    ({ id }) => (counts.find((row) => row.sub_category_id === id)?.image_count ?? 0) >= ENOUGH_IMAGES,
  );
}

/** What a category lacks before clients find the artist in it. */
export function lackOf(category: number, records: Records) {
  if (imagesIn(records.counts, category) < ENOUGH_IMAGES) return 'Minimum of 4 images needed';
  if (category !== CategoryId.photography || hasAllSpecialties(records)) return undefined;
  return 'Minimum of 4 images needed in all sub categories';
}

/** Orders name their kind of work otherwise than the categories do. */
const otherNames: Record<string, string> = {
  digital_design: 'Illustrator',
  'Digital Design': 'Illustrator',
};

/** Orders write "Mural / Graffiti" without its blanks, too. */
const plain = (name: string) => name.replaceAll(' ', '');

/** The row that the opener of the screen wants to see at once. */
export function wantedRow(
  { navigateTo = '', category, imageLink }: PortfolioParams,
  rows: ServiceCategory[],
): ServiceCategory | undefined {
  if (navigateTo !== '') {
    const id = Number(navigateTo);
    return Number.isInteger(id) ? rows.find(({ category_id }) => category_id === id) : rows[0];
  }
  if (!category || !imageLink) return undefined;
  const name = plain(otherNames[category] ?? category);
  return rows.find(({ category_name }) => plain(category_name) === name) ?? rows[0];
}
