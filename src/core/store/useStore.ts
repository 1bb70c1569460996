import { useSelector } from 'react-redux';

import type { ListState } from './state';
import type { store } from './store';

/** Select single fields, so that a component draws again only when what it shows has changed. */
export function useStore<Value>(select: (state: ListState) => Value): Value {
  return useSelector((all: ReturnType<typeof store.getState>) => select(all.list));
}
