import { useSelector } from 'react-redux';

import type { ListState } from './state';
import type { store } from './store';

export { actions, getList, list, RESET, store } from './store';
export { initialState } from './state';
export type { ListState } from './state';

/** Select single fields, so that a component draws again only when what it shows has changed. */
export function useList<Value>(select: (list: ListState) => Value): Value {
  return useSelector((state: ReturnType<typeof store.getState>) => select(state.list));
}
