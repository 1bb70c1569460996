import { useEffect, useState } from 'react';

import { useServiceData, useStore } from '@/core/store';

import { createWriteBack } from './writeBack';

/** Looks at the score whenever the records that decide it have changed. */
export function useWriteBack() {
  const [writeBack] = useState(createWriteBack);
  const service = useServiceData();
  const subCategories = useStore((state) => state.allSubCategoriesList);

  useEffect(() => void writeBack(), [writeBack, service, subCategories]);
}
