import type { DeviceAppState } from './appState';

const listeners = new Set<(state: DeviceAppState) => void>();
const visible = (): DeviceAppState => (document.visibilityState === 'hidden' ? 'background' : 'active');
let current = visible();

function change(state: DeviceAppState) {
  if (state === current) return;
  current = state;
  listeners.forEach((listener) => listener(state));
}

document.addEventListener('visibilitychange', () => change(visible()));

// A browser under test never hides its page, so it may say what a phone would:
// window.dispatchEvent(new CustomEvent('appstate', { detail: 'background' }))
window.addEventListener('appstate', (event) => change((event as CustomEvent<DeviceAppState>).detail));

export const currentAppState = (): DeviceAppState => current;

export function onAppState(listener: (state: DeviceAppState) => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const onLook = (listener: (isOn: boolean) => void) =>
  onAppState((state) => listener(state === 'active'));
