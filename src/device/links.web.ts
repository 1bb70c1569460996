/*
 * Opens addresses in a new tab and passes on links that the sandbox sends, while the settings page
 * is only a note.
 */
import { showNote } from './browserPanel';
import { onIncoming, report } from './sandbox.web';

export async function openUrl(url: string): Promise<boolean> {
  report({ kind: 'service', service: 'device', call: 'openUrl', url });
  // With `noopener` this returns null even when a tab opens, so the result tells nothing.
  window.open(url, '_blank', 'noopener');
  return true;
}

export const openInBrowser = openUrl;

/** "missing" stored under "settings" plays a device that can't open them. */
export async function openSettings(): Promise<boolean> {
  // Reported before the check, so a refused attempt is recorded too.
  report({ kind: 'service', service: 'device', call: 'openSettings' });
  if (localStorage.getItem('settings') === 'missing') return false;
  showNote("On a phone the app's page in the settings opens here.");
  return true;
}

export const onLink = (listener: (url: string) => void): (() => void) =>
  onIncoming('link', ({ url }) => listener(url));
