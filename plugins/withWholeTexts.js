const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/**
 * Since Android 15 the system gives letters that lean out more room than React Native has measured, so that the last
 * word of a text may fall into a line that isn't drawn. Without it both measure alike. Older ones don't know the
 * attribute. Once React Native measures with it (its issues 53286 and 57110), this can go.
 */
module.exports = function withWholeTexts(config) {
  return withAndroidStyles(config, (mod) => {
    mod.modResults = AndroidConfig.Styles.assignStylesValue(mod.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return mod;
  });
};
