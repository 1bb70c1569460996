import { listIn } from '@/core/helpers';
import { ownPlace } from '@/core/kept';
import type { PortfolioImage, SellerDetails, ServiceSubCategory, ServiceTag } from '@/core/records';
import { CategoryId } from '@/domain/categories';

import { plainTitle } from '../plainTitle';

/** In bytes, for photos of the library only: what the camera takes is never refused. */
export const LARGEST = 50 * 1024 * 1024;

/** What the photographs are added to: a specialty, or one kind of work within it. */
export interface Genre {
  subCategory: ServiceSubCategory;
  tag?: ServiceTag;
}

/** The kinds of photographs that the seller offers. */
export function ownTags(seller: SellerDetails | undefined, tags: ServiceTag[]) {
  const ids = listIn(seller?.tag_id);
  return tags.filter(
    ({ category_id, tag_id }) => category_id === CategoryId.photography && ids.includes(String(tag_id)),
  );
}

/** Those of a kind count wherever they belong, those of a specialty whatever their kind. */
export const photographsIn = (photographs: PortfolioImage[], { subCategory, tag }: Genre) =>
  photographs.filter((photograph) =>
    tag
      ? parseInt(photograph.tag_id ?? '', 10) === tag.tag_id
      : photograph.sub_category_id === subCategory.id,
  ).length;

/**
 * The first number for so many new photographs. None is given twice, whatever becomes of a photograph: those that are
 * still on their way when the seller comes back, or the app was ended, aren't counted yet.
 */
export async function nextNumber(counted: number, count: number) {
  let first = 0;
  await ownPlace<number>('last photograph').change((last = 0) => {
    first = Math.max(counted, last) + 1;
    return first + count - 1;
  });
  return first;
}

export function titleOf({ subCategory, tag }: Genre, firstName: string | null | undefined, number: number) {
  const name = firstName?.trim();
  const kind = tag ? `, ${tag.tag_name}` : '';
  return plainTitle(
    `${name ? `${name}, ` : ''}${subCategory.sub_category_name} ${kind}, Photography - ${number}`,
  );
}
