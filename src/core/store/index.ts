export { getSeller, getServiceData, useSeller, useServiceData } from './seller';
export { initialState } from './state';
export type { ListState } from './state';
export { actions, getState, list, RESET, store } from './store';
export { useStore } from './useStore';
