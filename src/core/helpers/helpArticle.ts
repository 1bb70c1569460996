import { config } from '@/core/config';
import { getState } from '@/core/store';

import { openIntercomArticle } from './helpCentre';
import { openLinkInWebView } from './openLinkInWebView';

/** Its number, or the name of its page, which begins with the number. */
type Article = number | string;

export const helpPage = (article: Article) => `${config.helpCentreUrl}/quellary/en/articles/${article}`;

/** Staging has no messenger to show the article in: there its page opens inside the app, under `title`. */
export function openHelpArticle(article: Article, title: string) {
  if (getState().testMode) openLinkInWebView(title, helpPage(article));
  else openIntercomArticle(parseInt(String(article), 10));
}
