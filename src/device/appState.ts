import { AppState, type AppStateStatus } from 'react-native';

export type DeviceAppState = 'active' | 'inactive' | 'background';

const known = (state: AppStateStatus | null): DeviceAppState =>
  state === 'inactive' || state === 'background' ? state : 'active';

export const currentAppState = (): DeviceAppState => known(AppState.currentState);

export function onAppState(listener: (state: DeviceAppState) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(known(state)));
  return () => subscription.remove();
}

/**
 * Tells whether somebody is looking at the app itself. What it shows when they turn to another one stays in the app
 * switcher. Android draws nothing any more once it says "background", but takes the focus away before.
 */
export function onLook(listener: (isOn: boolean) => void): () => void {
  const subscriptions = [
    AppState.addEventListener('change', (state) => listener(known(state) === 'active')),
    AppState.addEventListener('blur', () => listener(false)),
    AppState.addEventListener('focus', () => listener(true)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}
