import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';

import { ScrollToContext, useScrolling } from './useScrollTo';

/** Browsers bring the focused input into view by themselves. */
export function ScreenScroll(props: Omit<ComponentProps<typeof ScrollView>, 'ref'>) {
  const { ref, scrollTo } = useScrolling();
  return (
    <ScrollToContext value={scrollTo}>
      <ScrollView ref={ref} keyboardShouldPersistTaps="handled" {...props} />
    </ScrollToContext>
  );
}
