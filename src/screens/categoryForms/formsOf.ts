import { listIn } from '@/core/helpers';
import type { SellerDetails } from '@/core/records';
import { VideographerIcon } from '@/icons';

import { additionalInfo, basicInfo, categoryForms, type ProfileForm } from './forms';

/** The forms that a seller fills in, in the order in which their categories are listed. */
export function formsOf({ service_id }: Pick<SellerDetails, 'service_id'>): ProfileForm[] {
  if (!service_id) {
    return [
      { ...basicInfo, icon: VideographerIcon, size: 40 },
      { ...additionalInfo, size: 30 },
    ];
  }
  const own = listIn(service_id).flatMap(
    (id) => categoryForms.find(({ category }) => String(category) === id) ?? [],
  );
  return [basicInfo, ...own, additionalInfo];
}
