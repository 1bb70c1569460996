import { listIn } from '@/core/helpers';
import type { SellerDetails, ServiceCategory, ServiceSubCategory } from '@/core/records';

/** Stands for the posts of the connected account among the art categories. The server doesn't know it. */
export const INSTAGRAM: ServiceCategory = { category_id: 99999, category_name: 'Instagram' };

/** Those of the rows that a comma list of the seller's record names, in its order. */
function named<Row>(ids: string | null | undefined, rows: Row[], idOf: (row: Row) => number) {
  return listIn(ids).flatMap((id) => rows.find((row) => String(idOf(row)) === id.trim()) ?? []);
}

export const ownCategories = (seller: SellerDetails | undefined, categories: ServiceCategory[]) =>
  named(seller?.service_id, categories, ({ category_id }) => category_id);

/** The specialties that the seller has chosen in a category. */
export const ownSubCategories = (
  seller: SellerDetails | undefined,
  subCategories: ServiceSubCategory[],
  category: number,
) =>
  named(seller?.sub_category_id, subCategories, ({ id }) => id).filter(
    ({ category_id }) => category_id === category,
  );
