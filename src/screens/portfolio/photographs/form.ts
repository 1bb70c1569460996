import type { FormPart } from '@/core/api';
import { getSeller } from '@/core/store';
import type { PickedFile } from '@/device/pickedFile';
import { CategoryId } from '@/domain/categories';

import type { Genre } from './rules';

/** A photograph is described by its genre alone; what other artworks tell is left empty. */
export const formOf = (file: PickedFile, title: string, { subCategory, tag }: Genre): FormPart[] => [
  ['file', file],
  ['image_title', title],
  ['image_description', ''],
  ['category_id', CategoryId.photography],
  ['subcategory_id', subCategory.id],
  ['sub_category_id', subCategory.id],
  ['tags', tag?.tag_id],
  ['tag_id', tag?.tag_id],
  ['time_taken', null],
  ['seller_id', getSeller()?.seller_id],
  ['collection', null],
  ['medium', null],
  ['availability', null],
  ['art_mul_imgs', null],
  ['is_active', 1],
  ['width', null],
  ['height', null],
  ['unit', null],
  ['size', null],
  ['full_location', null],
  ['city', null],
  ['lat', null],
  ['lng', null],
  ['sub_images', false],
  ['have_sub_images', 0],
  ['sub_images_count', 0],
];
