import { useEffect } from 'react';

import { refreshSeller, refreshServiceData } from '@/core/refresh';
import { useSeller, useStore } from '@/core/store';

import { ticksIn } from './lists';

/** The specialities of a category: those to choose from, and those that the seller has. */
export function useSpecialities(category: number) {
  const list = useSeller((seller) => seller?.sub_category_id);
  const all = useStore((state) => state.allSubCategoriesList);
  const offered = all.filter(({ category_id }) => category_id === category);

  // The other categories share the list, on other devices too.
  useEffect(() => {
    void refreshSeller();
    void refreshServiceData();
  }, []);

  return {
    offered: offered.map(({ id, sub_category_name }) => ({ value: String(id), label: sub_category_name })),
    specialities: ticksIn(
      list,
      offered.map(({ id }) => id),
    ),
  };
}
