import { Linking } from 'react-native';

const tried = (action: Promise<unknown>): Promise<boolean> =>
  action.then(
    () => true,
    () => false,
  );

/** Hands an address to the device: its browser, mail program, telephone. False when nothing takes it. */
export const openUrl = (url: string): Promise<boolean> => tried(Linking.openURL(url));

/**
 * Opens a page in the device's browser even if this app claims its address: Android compares paths letter by
 * letter, and browsers leave out the dot. iOS never hands an app its own links.
 */
export const openInBrowser = (url: string): Promise<boolean> =>
  openUrl(url.replace(/^(https?:\/\/[^/?#]+)\//i, '$1/./'));

/** This app's page in the device's settings. */
export const openSettings = (): Promise<boolean> => tried(Linking.openSettings());

/** Links that arrive while the app runs. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
