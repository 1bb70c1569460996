const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/**
 * Since Android 15 letters that lean out are given room, which React Native doesn't measure: the last word of a text
 * could fall into a line that isn't drawn. Older systems don't know the attribute. It can go once React Native measures
 * as they draw (its issues 53286 and 57110).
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
