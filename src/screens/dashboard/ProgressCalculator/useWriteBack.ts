import { useEffect, useState } from 'react';

import { refreshServiceData } from '@/core/refresh';
import { actions, useServiceData, useStore } from '@/core/store';

import { createWriteBack } from './writeBack';

/** Looks at the score whenever the records that decide it have changed. */
export function useWriteBack() {
  const [writeBack] = useState(createWriteBack);
  const service = useServiceData();
  const subCategories = useStore((state) => state.allSubCategoriesList);
  const isOld = useStore((state) => state.reloadProfile);

  useEffect(() => void writeBack(), [writeBack, service, subCategories]);

  useEffect(() => {
    if (!isOld) return;
    actions.reloadProfile(false);
    void refreshServiceData();
  }, [isOld]);
}
