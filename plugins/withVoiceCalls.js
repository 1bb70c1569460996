const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withMainApplication,
  withStringsXml,
} = require('expo/config-plugins');

const add = require('./add');

const start = 'com.twiliovoicereactnative.VoiceApplicationProxy(this).onCreate()';

/**
 * The version that the package names has native code in pages of 4 KB: the store refuses it, and newer phones can't
 * load it. Once the package itself asks for this one or a later one, nothing is needed here.
 */
const aligned = `
    constraints {
        implementation("com.twilio:voice-android:6.10.3") { because("its native code fits pages of 16 KB") }
    }`;

/**
 * On Android the voice library wants to be started with the application; otherwise the app crashes when it
 * loads the library. Nobody calls the app, so the library's listener for such calls stays off: it would
 * compete with the push service for messages.
 *
 * A keyboard or a mouse that connects brings another way to move about the screen. Android would build the app's window
 * anew for it, and end the call.
 */
module.exports = function withVoiceCalls(config) {
  config = withMainApplication(config, (mod) => {
    mod.modResults.contents = add(mod.modResults.contents, 'super.onCreate()', `\n    ${start}`);
    return mod;
  });
  config = withAppBuildGradle(config, (mod) => {
    mod.modResults.contents = add(mod.modResults.contents, '\ndependencies {', aligned);
    return mod;
  });
  config = withAndroidManifest(config, (mod) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const handled = new Set(activity['android:configChanges'].split('|'));
    activity['android:configChanges'] = [...handled.add('navigation')].join('|');
    return mod;
  });
  return withStringsXml(config, (mod) => {
    const name = 'twiliovoicereactnative_firebasemessagingservice_enabled';
    mod.modResults.resources.bool = [{ $: { name }, _: 'false' }];
    return mod;
  });
};
