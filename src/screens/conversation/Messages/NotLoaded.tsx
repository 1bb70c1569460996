import type { LoadState } from '@/core/hooks';
import { NotThere } from '@/widgets';

/** In place of the messages. */
export const NotLoaded = (load: { state: LoadState; reload: () => unknown }) => (
  <NotThere {...load} failed="This conversation could not be loaded." />
);
