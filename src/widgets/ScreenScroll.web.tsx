import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';

/** Browsers bring the focused input into view by themselves. */
export function ScreenScroll(props: Omit<ComponentProps<typeof ScrollView>, 'ref'>) {
  return <ScrollView keyboardShouldPersistTaps="handled" {...props} />;
}
