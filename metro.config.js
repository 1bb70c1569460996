const { getSentryExpoConfig } = require('@sentry/react-native/metro');

const config = getSentryExpoConfig(__dirname, { injectReleaseForWeb: false });
// A module is run when it is first used, not when the app starts: most screens are never opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
config.resolver.resolveRequest = (context, name, platform) => {
  // The crash reporter's recorder of web pages can't run on phones.
  if (platform !== 'web' && /^@sentry(-internal)?\/replay/.test(name)) return { type: 'empty' };
  return context.resolveRequest(context, name, platform);
};
module.exports = config;
