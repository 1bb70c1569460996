import { useEffect } from 'react';

import { useRecords } from '@/core/hooks';
import { open } from '@/core/navigation';
import { refreshSeller, refreshServiceData, refreshSubCategories } from '@/core/refresh';
import { useSeller } from '@/core/store';
import { MenuRow, NotThere, ScrollPage } from '@/widgets';

import { formsOf } from './formsOf';

/** What the seller's profile is made of, each with its form. */
export function EditProfile() {
  const load = useRecords('seller');
  const seller = useSeller();

  // The forms begin with what is in the store.
  useEffect(() => {
    void refreshSeller();
    void refreshServiceData();
    void refreshSubCategories();
  }, []);

  if (!seller) return <NotThere {...load} />;
  return (
    <ScrollPage showsVerticalScrollIndicator={false} overScrollMode="never">
      {formsOf(seller).map(({ route, category, ...row }) => (
        <MenuRow
          key={route}
          {...row}
          onPress={() => open(route, category ? { id: String(category) } : undefined)}
        />
      ))}
    </ScrollPage>
  );
}
