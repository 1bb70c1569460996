/**
 * The voice library stays out of the builds until artists can make calls. Whoever builds that takes this file away,
 * puts "./plugins/withVoiceCalls" among the plugins of app.json and "audio" and "voip" among the background modes
 * of iOS (`UIBackgroundModes` in its `infoPlist`), and sees to it that the library's native code for Android is
 * aligned to pages of 16 KB: the store refuses it otherwise, and newer phones can't load it.
 */
module.exports = {
  dependencies: { '@twilio/voice-react-native-sdk': { platforms: { android: null, ios: null } } },
};
