const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// A module is run when it is first used, not when the app starts: most screens are never opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// The crash reporter's recorder of web pages can't run on phones.
config.resolver.resolveRequest = (context, name, platform) =>
  platform !== 'web' && name.startsWith('@sentry-internal/replay')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);
module.exports = config;
