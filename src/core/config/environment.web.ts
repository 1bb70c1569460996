import type { settings } from './settings';

/**
 * One browser bundle serves production and staging: the sandbox answers as production on its own port
 * and as staging on the next one, and says in the page which of the two it is.
 */
const page = globalThis as { qlyStaging?: boolean; location?: Location };
const here = new URL(page.location?.origin ?? 'http://localhost:4000');
const at = (port: number) => `${here.protocol}//${here.hostname}:${port}`;
const ownPort = Number(here.port);
const production = at(page.qlyStaging ? ownPort - 1 : ownPort);
const staging = at(page.qlyStaging ? ownPort : ownPort + 1);

export const environment: Partial<typeof settings> = {
  TEST_MODE: page.qlyStaging ?? false,
  showsSamples: true,
  sellerProdUrl: `${production}/seller`,
  sellerStageUrl: `${staging}/seller`,
  publicProdUrl: `${production}/public`,
  publicStageUrl: `${staging}/public`,
  artistStageUrl: `${staging}/artist`,
  documentsProdUrl: `${production}/files`,
  documentsStageUrl: `${staging}/files`,
  assetsUrl: `${here.origin}/files/assets`,
  documentViewerUrl: `${here.origin}/services/document-viewer`,
  officeViewerUrl: `${here.origin}/services/document-viewer`,
  surveyUrl: `${here.origin}/services/survey`,
  linkPageUrl: `${here.origin}/services/link-page`,
  tutorialVideoUrl: `${here.origin}/services/tutorial`,
  helpCentreUrl: `${here.origin}/services/help`,
  instagramApiUrl: `${here.origin}/services/instagram`,
  instagramUrl: `${here.origin}/services/instagram`,
  facebookPageUrl: `${here.origin}/services/social/facebook`,
  instagramPageUrl: `${here.origin}/services/social/instagram`,
  subscribeUrl: `${here.origin}/services/emails`,
  exchangeRateUrl: `${here.origin}/services/rates`,
  placesUrl: `${here.origin}/services/places`,
  mapUrl: { android: `${here.origin}/services/map`, ios: `${here.origin}/services/map` },
  calendarUrl: `${here.origin}/services/calendar`,
  carrierUrl: `${here.origin}/services/carrier`,
};
