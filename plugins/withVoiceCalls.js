const { withMainApplication, withStringsXml } = require('expo/config-plugins');

const start = 'com.twiliovoicereactnative.VoiceApplicationProxy(this).onCreate()';

/**
 * On Android the voice library wants to be started with the application; otherwise the app crashes when it
 * loads the library. Nobody calls the app, so the library's listener for such calls stays off: it would
 * compete with the push service for messages.
 */
module.exports = function withVoiceCalls(config) {
  config = withMainApplication(config, (mod) => {
    const source = mod.modResults.contents;
    if (!source.includes('super.onCreate()'))
      throw new Error('The generated application starts elsewhere now');
    if (!source.includes(start)) {
      mod.modResults.contents = source.replace('super.onCreate()', `super.onCreate()\n    ${start}`);
    }
    return mod;
  });
  return withStringsXml(config, (mod) => {
    const name = 'twiliovoicereactnative_firebasemessagingservice_enabled';
    mod.modResults.resources.bool = [{ $: { name }, _: 'false' }];
    return mod;
  });
};
