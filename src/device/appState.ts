import { AppState, type AppStateStatus } from 'react-native';

export type DeviceAppState = 'active' | 'inactive' | 'background';

const known = (state: AppStateStatus | null): DeviceAppState =>
  state === 'inactive' || state === 'background' ? state : 'active';

export const currentAppState = (): DeviceAppState => known(AppState.currentState);

export function onAppState(listener: (state: DeviceAppState) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(known(state)));
  return () => subscription.remove();
}
