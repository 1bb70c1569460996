/**
 * Settings of a build. The values here are samples; a build sets its own as environment variables
 * (or in .env). They end up in the app, so none of them may be a secret.
 */
export const settings = {
  TEST_MODE: process.env.EXPO_PUBLIC_TEST_MODE === 'true',
  /** Whether content is shown that is only made up as long as the marketplace hasn't put in its own. */
  showsSamples: process.env.EXPO_PUBLIC_TEST_MODE === 'true',
  sentry_dsn:
    process.env.EXPO_PUBLIC_SENTRY_DSN ?? 'https://00000000000000000000000000000000@crash.quellary.test/1',
  onesignal_app_id: process.env.EXPO_PUBLIC_ONESIGNAL_APP_ID ?? '00000000-0000-0000-0000-000000000000',
  mixpanel_stage: process.env.EXPO_PUBLIC_MIXPANEL_STAGE ?? 'staging0000000000000000000000000',
  mixpanel_prod: process.env.EXPO_PUBLIC_MIXPANEL_PROD ?? '11111111111111111111111111111111',
  google_map_api_key: process.env.EXPO_PUBLIC_GOOGLE_MAP_API_KEY ?? 'sample00000000000000000000000000000maps',
  google_places_api_key:
    process.env.EXPO_PUBLIC_GOOGLE_PLACES_API_KEY ?? 'sample0000000000000000000000000000places',
  google_signin_scope: 'https://www.googleapis.com/auth/userinfo.email',
  google_web_client_id:
    process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? 'sample-web.apps.googleusercontent.com',
  google_android_client_id:
    process.env.EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID ?? 'sample-android.apps.googleusercontent.com',
  google_ios_client_id:
    process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID ?? 'sample-ios.apps.googleusercontent.com',
  playStoreUrl:
    process.env.EXPO_PUBLIC_PLAY_STORE_URL ??
    'https://play.google.com/store/apps/details?id=com.quellary.seller',
  appStoreUrl: process.env.EXPO_PUBLIC_APP_STORE_URL ?? 'https://apps.apple.com/app/id0000000000',
  googleUrl: process.env.EXPO_PUBLIC_GOOGLE_REVIEW_URL ?? 'https://reviews.quellary.test',
  /** Where sellers write to the marketplace's team. */
  contactEmail: process.env.EXPO_PUBLIC_CONTACT_EMAIL ?? 'support@quellary.test',
  sellerStageUrl: process.env.EXPO_PUBLIC_SELLER_STAGE_URL ?? 'https://seller.staging.quellary.test',
  sellerProdUrl: process.env.EXPO_PUBLIC_SELLER_PROD_URL ?? 'https://seller.quellary.test',
  publicStageUrl: process.env.EXPO_PUBLIC_PUBLIC_STAGE_URL ?? 'https://staging.quellary.test',
  publicProdUrl: process.env.EXPO_PUBLIC_PUBLIC_PROD_URL ?? 'https://quellary.test',
  artistStageUrl: process.env.EXPO_PUBLIC_ARTIST_STAGE_URL ?? 'https://artist.staging.quellary.test',
  relayMailStageDomain: process.env.EXPO_PUBLIC_RELAY_MAIL_STAGE_DOMAIN ?? 'mail.staging.quellary.test',
  relayMailProdDomain: process.env.EXPO_PUBLIC_RELAY_MAIL_PROD_DOMAIN ?? 'mail.quellary.test',
  documentsStageUrl: process.env.EXPO_PUBLIC_DOCUMENTS_STAGE_URL ?? 'https://files.quellary.test/staging',
  documentsProdUrl: process.env.EXPO_PUBLIC_DOCUMENTS_PROD_URL ?? 'https://files.quellary.test/production',
  /** The pictures that the app itself shows but doesn't carry along. */
  assetsUrl: process.env.EXPO_PUBLIC_ASSETS_URL ?? 'https://assets.quellary.test',
  documentViewerUrl: process.env.EXPO_PUBLIC_DOCUMENT_VIEWER_URL ?? 'https://docs.google.com',
  officeViewerUrl: process.env.EXPO_PUBLIC_OFFICE_VIEWER_URL ?? 'https://view.officeapps.live.com',
  surveyUrl: process.env.EXPO_PUBLIC_SURVEY_URL ?? 'https://survey.quellary.test',
  /** Whoever has a question that the support messenger can't settle. */
  operationsEmail: process.env.EXPO_PUBLIC_OPERATIONS_EMAIL ?? 'operations@quellary.test',
  linkPageUrl: process.env.EXPO_PUBLIC_LINK_PAGE_URL ?? 'https://stallwick.test',
  tutorialVideoUrl: process.env.EXPO_PUBLIC_TUTORIAL_VIDEO_URL ?? 'https://video.quellary.test/tutorial',
  helpCentreUrl: process.env.EXPO_PUBLIC_HELP_CENTRE_URL ?? 'https://help.quellary.test',
  instagramClientId: process.env.EXPO_PUBLIC_INSTAGRAM_CLIENT_ID ?? '0000000000000000',
  /** Where artists allow the marketplace to read their pictures, and where Instagram's own pages are. */
  instagramApiUrl: process.env.EXPO_PUBLIC_INSTAGRAM_API_URL ?? 'https://api.instagram.com',
  instagramUrl: process.env.EXPO_PUBLIC_INSTAGRAM_URL ?? 'https://www.instagram.com',
  /** The marketplace's own pages there. */
  facebookPageUrl: process.env.EXPO_PUBLIC_FACEBOOK_PAGE_URL ?? 'https://www.facebook.com/quellary',
  instagramPageUrl: process.env.EXPO_PUBLIC_INSTAGRAM_PAGE_URL ?? 'https://www.instagram.com/quellary',
  /** Where sellers agree to get the e-mails about their projects: the provider's site, and our form on it. */
  subscribeUrl: process.env.EXPO_PUBLIC_SUBSCRIBE_URL ?? 'https://subscribe.quellary.test',
  subscribeFormId: process.env.EXPO_PUBLIC_SUBSCRIBE_FORM_ID ?? '6b3e0a7d-91c4-4e2f-a85b-3f9d06e4b71c',
  exchangeRateUrl: process.env.EXPO_PUBLIC_EXCHANGE_RATE_URL ?? 'https://rates.quellary.test/latest',
  placesUrl: process.env.EXPO_PUBLIC_PLACES_URL ?? 'https://maps.googleapis.com/maps/api/place',
  mapUrl: {
    android: process.env.EXPO_PUBLIC_ANDROID_MAP_URL ?? 'https://maps.google.com/',
    ios: process.env.EXPO_PUBLIC_IOS_MAP_URL ?? 'https://maps.apple.com/',
  },
  /** Where a meeting is put into an online calendar. */
  calendarUrl: process.env.EXPO_PUBLIC_CALENDAR_URL ?? 'https://calendar.google.com/calendar/u/0/r/eventedit',
  carrierUrl: process.env.EXPO_PUBLIC_CARRIER_URL ?? 'https://www.fedex.com',
};
