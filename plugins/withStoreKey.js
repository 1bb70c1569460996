const { withAppBuildGradle } = require('expo/config-plugins');

/** The generated project signs releases with a key that everybody has. Without one of our own it still does. */
const signing = `
if (System.getenv('ANDROID_KEYSTORE')) {
    android.buildTypes.release.signingConfig = android.signingConfigs.create('store') {
        storeFile file(System.getenv('ANDROID_KEYSTORE'))
        storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
        keyAlias System.getenv('ANDROID_KEY_ALIAS')
        keyPassword System.getenv('ANDROID_KEY_PASSWORD')
    }
}
`;

/** Android releases are signed with the key that the environment names while they are built. */
module.exports = function withStoreKey(config) {
  return withAppBuildGradle(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(signing)) mod.modResults.contents = contents + signing;
    return mod;
  });
};
