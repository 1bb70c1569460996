/*
 * Gives the browser build the facts about a device that phones get from the system, taken from
 * localStorage, app.json and the browser's language. They are read once, as the module loads, so a
 * change in storage shows only after a reload.
 */
import app from '../../app.json';

/** The browser plays the phone that its storage describes. */
const stored = (name: string) => localStorage.getItem(name);

export const platform: 'ios' | 'android' = stored('platform') === 'ios' ? 'ios' : 'android';
/**
 * Only a missing entry gives 34.
 */
export const apiLevel: number = platform === 'ios' ? 0 : Number(stored('apiLevel') ?? 34);
export const brand: string = stored('brand') ?? '';
export const buildNumber: string = stored('buildNumber') ?? String(app.expo.android.versionCode);
export const versionName: string = app.expo.version;
export const region: string = new Intl.Locale(navigator.language).region ?? '';
