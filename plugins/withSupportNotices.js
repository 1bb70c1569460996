const { withAppDelegate } = require('expo/config-plugins');

const add = require('./add');

const tell = `

  public override func application(
    _ application: UIApplication,
    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
  ) {
    IntercomModule.setDeviceToken(deviceToken)
    super.application(application, didRegisterForRemoteNotificationsWithDeviceToken: deviceToken)
  }`;

/** The support messenger's own plugin tells it where to send notices on Android only. */
module.exports = function withSupportNotices(config) {
  return withAppDelegate(config, (mod) => {
    mod.modResults.contents = add(
      mod.modResults.contents,
      'var reactNativeFactory: RCTReactNativeFactory?',
      tell,
    );
    return mod;
  });
};
