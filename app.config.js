const { require: requireTs } = require('tsx/cjs/api');

const { settings } = requireTs('./src/core/config/settings.ts', module.filename);

const { claimedPages } = requireTs('./src/shell/links/webLinks.ts', module.filename);

const hosts = [settings.sellerProdUrl, settings.sellerStageUrl].map((url) => new URL(url).hostname);

/** Adds to app.json what the phone projects must know of a build's settings. */
module.exports = ({ config }) => ({
  ...config,
  ios: {
    ...config.ios,
    appleTeamId: process.env.APPLE_TEAM_ID ?? 'SAMPLE0000',
    associatedDomains: hosts.map((host) => `applinks:${host}`),
  },
  android: {
    ...config.android,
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
        mode: process.env.APNS_ENVIRONMENT ?? 'production',
        iPhoneDeploymentTarget: '16.4',
        disableLocation: true,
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
        appId: process.env.INTERCOM_APP_ID ?? 'sample00',
        iosApiKey: process.env.INTERCOM_IOS_API_KEY ?? 'ios_sdk-0000000000000000000000000000000000000000',
        androidApiKey:
          process.env.INTERCOM_ANDROID_API_KEY ?? 'android_sdk-0000000000000000000000000000000000000000',
      },
    ],
    // The last one finds the generated project as it was made: it takes no other.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
  ],
});
