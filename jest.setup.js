/* global jest */

// What the browser sides of `src/device` find in a browser.
const kept = new Map();
const page = new EventTarget();

Object.assign(globalThis, {
  localStorage: {
    getItem: (name) => kept.get(name) ?? null,
    setItem: (name, value) => void kept.set(name, String(value)),
    removeItem: (name) => void kept.delete(name),
  },
  document: Object.assign(new EventTarget(), { visibilityState: 'visible' }),
  navigator: { ...globalThis.navigator, language: 'en-AU', onLine: true },
  addEventListener: page.addEventListener.bind(page),
  removeEventListener: page.removeEventListener.bind(page),
  dispatchEvent: page.dispatchEvent.bind(page),
  EventSource: EventTarget,
});

// What draws or plays only in a real browser or on a phone.
jest.mock('expo-audio', () => ({}));
jest.mock('expo-video', () => ({}));
jest.mock('./src/device/browserPanel', () => ({ showNote() {}, showPanel() {} }));
