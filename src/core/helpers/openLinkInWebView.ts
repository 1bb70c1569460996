import { open } from '@/core/navigation';

/** Opens a page inside the app, from where it can be taken to the device's browser. */
export function openLinkInWebView(title: string, link: string) {
  open('WebViewScreen', { title, link, linkToOpen: link });
}
