import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';

import { EmptyState } from './EmptyState';

/** An `EmptyState` in place of a whole page: where text is large and the phone small, its button lies further down. */
export const EmptyPage = (state: ComponentProps<typeof EmptyState>) => (
  <ScrollView bounces={false} contentContainerStyle={{ flexGrow: 1 }}>
    <EmptyState {...state} />
  </ScrollView>
);
