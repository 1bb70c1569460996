import { config } from '@/core/config';
import { getState } from '@/core/store';

import { openIntercomArticle } from './helpCentre';
import { openLinkInWebView } from './openLinkInWebView';

export const helpPage = (id: number) => `${config.helpCentreUrl}/quellary/en/articles/${id}`;

/** Staging has no messenger to show the article in: there its page opens inside the app, under `title`. */
export function openHelpArticle(id: number, title: string) {
  if (getState().testMode) openLinkInWebView(title, helpPage(id));
  else openIntercomArticle(id);
}
