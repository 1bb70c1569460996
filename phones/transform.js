const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');

const babel = require('babel-jest').default;
const { transformSync } = require('esbuild');

/** Code that the animation package wants to be prepared. */
const animates = /\b(useAnimated(Style|Props|Reaction|ScrollHandler)|useDerivedValue)\(|['"]worklet['"]/;

/**
 * Babel would take minutes for a whole app. It is left what only it knows: React Native's types, mocks, and
 * animations.
 */
function translate(source, file, platform) {
  if (file.startsWith(module.path)) return undefined;
  if (animates.test(source) && !/node_modules.react-native-(reanimated|worklets)\b/.test(file))
    return undefined;
  const isPlain = file.endsWith('.js') && !/^\s*(import|export)\b/m.test(source);
  if (isPlain) return { code: source };
  try {
    return transformSync(source, {
      sourcefile: file,
      loader: file.endsWith('.ts') ? 'ts' : 'tsx',
      format: 'cjs',
      target: 'node20',
      jsx: 'automatic',
      sourcemap: 'inline',
      define: { 'process.env.EXPO_OS': JSON.stringify(platform) },
      // What packages write for their types only is dropped, as in the app. Elsewhere all counts.
      tsconfigRaw: {
        compilerOptions: /\.tsx?$/.test(file)
          ? { useDefineForClassFields: false }
          : { verbatimModuleSyntax: true },
      },
      logLevel: 'silent',
    });
  } catch {
    return undefined;
  }
}

const ownText = readFileSync(module.filename);

module.exports = {
  createTransformer({ platform }) {
    const slow = babel.createTransformer({ caller: { name: 'metro', bundler: 'jest', platform } });
    return {
      ...slow,
      // What was translated in another way before doesn't count.
      getCacheKey: (...file) =>
        createHash('sha1')
          .update(slow.getCacheKey(...file))
          .update(ownText)
          .digest('hex'),
      process: (source, file, options) =>
        translate(source, file, platform) ?? slow.process(source, file, options),
    };
  },
};
