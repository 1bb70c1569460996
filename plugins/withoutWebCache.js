const { withAppDelegate } = require('expo/config-plugins');

const add = require('./add');

/** An iPhone would keep the server's answers on its disk, with the sign-in token that their requests carried. */
module.exports = function withoutWebCache(config) {
  return withAppDelegate(config, (mod) => {
    mod.modResults.contents = add(
      mod.modResults.contents,
      'launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil\n  ) -> Bool {',
      '\n    URLCache.shared = URLCache(memoryCapacity: 4_000_000, diskCapacity: 0, directory: nil)',
    );
    return mod;
  });
};
