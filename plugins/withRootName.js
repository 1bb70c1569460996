const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const add = require('./add');

const androidName = /(getMainComponentName\(\): String = )"\w+"/;

/** Generated phone projects start a component named "main"; this app registers its root under its own name. */
module.exports = function withRootName(config, { name }) {
  config = withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (!androidName.test(contents)) throw new Error('The generated project names its root elsewhere now');
    mod.modResults.contents = contents.replace(androidName, `$1"${name}"`);
    return mod;
  });
  return withAppDelegate(config, (mod) => {
    mod.modResults.contents = add(
      mod.modResults.contents,
      ', ExpoReactNativeFactoryProvider {',
      `\n  var reactNativeFactoryModuleName: String { "${name}" }`,
    );
    return mod;
  });
};
