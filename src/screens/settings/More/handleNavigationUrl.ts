import { MixPanelTrack } from '@/core/analytics';
import { config, sites } from '@/core/config';
import { openIntercomCollection, openSupport } from '@/core/helpers';
import { open, type PlainRoute } from '@/core/navigation';

const showPage = (title: string, link: string) => open('WebViewScreen', { link, title });

function showCollection(title: string, production: string, staging: string) {
  openIntercomCollection([config.TEST_MODE ? staging : production]);
  MixPanelTrack.intercomPages(title);
}

const pages = {
  new: () => showCollection("What's New", '3481390', '3471105'),
  started: () => showCollection('Get Started', '2988831', '3471258'),
  support: openSupport,
  feedback: () => showPage('Feedback', `${config.surveyUrl}/7f3b2c60-d9a8-4e15-b2c4-5a9e1d07f8b6`),
  terms: () => showPage('Terms & Conditions', `${sites.public}/terms`),
  privacy: () => showPage('Privacy Policy', `${sites.public}/privacy`),
};

type Page = keyof typeof pages;
const isPage = (id: string): id is Page => id in pages;

/** What an entry of the menu stands for: a page of its own, or the route of its name. */
export type Destination = Page | PlainRoute;

export function handleNavigationUrl(id: Destination) {
  if (isPage(id)) pages[id]();
  else open(id);
}
