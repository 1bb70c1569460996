import { useEffect } from 'react';
import { ScrollView } from 'react-native';

import { useRecords } from '@/core/hooks';
import { open } from '@/core/navigation';
import { refreshSeller, refreshServiceData, refreshSubCategories } from '@/core/refresh';
import { useSeller } from '@/core/store';
import { colors } from '@/core/theme';
import { MenuRow, NotThere } from '@/widgets';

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
    <ScrollView
      showsVerticalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
      style={{ flex: 1, backgroundColor: colors.white }}
    >
      {formsOf(seller).map(({ route, category, ...row }) => (
        <MenuRow
          key={route}
          {...row}
          onPress={() => open(route, category ? { id: String(category) } : undefined)}
        />
      ))}
    </ScrollView>
  );
}
