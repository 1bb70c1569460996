const { require: requireTs } = require('tsx/cjs/api');

const { settings } = requireTs('./src/core/config/settings.ts', module.filename);

const { claimedPages } = requireTs('./src/shell/links/webLinks.ts', module.filename);

const { env } = process;
// Up to Android 11 no link opens the app unless all hosts can be verified: the store's build leaves staging out.
const hosts = [settings.sellerProdUrl, ...(settings.TEST_MODE ? [settings.sellerStageUrl] : [])].map(
  (url) => new URL(url).hostname,
);

/** What sellers leave with the marketplace, in Apple's words. */
const collected = [
  'PaymentInfo',
  'PurchaseHistory',
  'PhotosorVideos',
  'OtherUserContent',
  'CustomerSupport',
  'CrashData',
  'PerformanceData',
];
/** What of it the analytics get, too. */
const tracked = [
  'Name',
  'EmailAddress',
  'PhoneNumber',
  'PhysicalAddress',
  'EmailsOrTextMessages',
  'SearchHistory',
  'UserID',
  'DeviceID',
  'ProductInteraction',
];

const described = (kinds, purposes) =>
  kinds.map((kind) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${kind}`,
    NSPrivacyCollectedDataTypeLinked: true,
    NSPrivacyCollectedDataTypeTracking: kinds === tracked,
    NSPrivacyCollectedDataTypePurposes: purposes.map(
      (purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`,
    ),
  }));

const privacyManifests = {
  // The app asks whether it may see how artists find and use it. Who refuses is kept from the analytics by iOS.
  NSPrivacyTracking: true,
  NSPrivacyTrackingDomains: ['api.mixpanel.com'],
  NSPrivacyCollectedDataTypes: [
    ...described(collected, ['AppFunctionality']),
    ...described(tracked, ['AppFunctionality', 'Analytics']),
  ],
};

/** Adds to app.json what the phone projects must know of a build's settings. */
module.exports = ({ config }) => ({
  ...config,
  ios: {
    ...config.ios,
    appleTeamId: env.APPLE_TEAM_ID ?? 'SAMPLE0000',
    associatedDomains: hosts.map((host) => `applinks:${host}`),
    privacyManifests,
  },
  android: {
    ...config.android,
    // Without it the support messenger can't send notices to Android phones.
    googleServicesFile: env.GOOGLE_SERVICES_FILE,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        // Its other pages belong to the browser, where the app itself sends the seller.
        data: hosts.flatMap((host) => claimedPages.map((page) => ({ scheme: 'https', host, ...page }))),
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
  plugins: [
    [
      'onesignal-expo-plugin',
      {
        // "development" for builds that Xcode installs on a phone of one's own.
        mode: env.APNS_ENVIRONMENT ?? 'production',
        iPhoneDeploymentTarget: '16.4',
        disableLocation: true,
        smallIcons: ['./src/assets/app/notice.png'],
      },
    ],
    ...config.plugins,
    [
      '@react-native-google-signin/google-signin',
      { iosUrlScheme: settings.google_ios_client_id.split('.').reverse().join('.') },
    ],
    // iPhones have a map of their own.
    ['react-native-maps', { androidGoogleMapsApiKey: settings.google_map_api_key }],
    [
      '@intercom/intercom-react-native',
      {
        appId: env.INTERCOM_APP_ID ?? 'sample00',
        iosApiKey: env.INTERCOM_IOS_API_KEY ?? 'ios_sdk-0000000000000000000000000000000000000000',
        androidApiKey: env.INTERCOM_ANDROID_API_KEY ?? 'android_sdk-0000000000000000000000000000000000000000',
      },
    ],
    // A build sends what makes its crash reports readable. Without the token it would fail.
    ...(env.SENTRY_AUTH_TOKEN
      ? [
          [
            '@sentry/react-native/expo',
            { url: env.SENTRY_URL, organization: env.SENTRY_ORG, project: env.SENTRY_PROJECT },
          ],
        ]
      : []),
    // The last one finds the generated project as it was made: it takes no other.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
  ],
});
