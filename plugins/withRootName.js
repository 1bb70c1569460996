const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** Generated phone projects start a component named "main"; this app registers its root under its own name. */
module.exports = function withRootName(config, { name }) {
  config = withMainActivity(config, (mod) => {
    mod.modResults.contents = rename(
      mod.modResults.contents,
      /(getMainComponentName\(\): String = )"\w+"/,
      name,
    );
    return mod;
  });
  return withAppDelegate(config, (mod) => {
    mod.modResults.contents = rename(mod.modResults.contents, /(withModuleName: )"\w+"/, name);
    return mod;
  });
};

function rename(source, place, name) {
  if (!place.test(source)) throw new Error('The generated project names its root component elsewhere now');
  return source.replace(place, `$1"${name}"`);
}
