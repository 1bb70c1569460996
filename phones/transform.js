const babel = require('babel-jest').default;
const { transformSync } = require('esbuild');

/** Babel would take minutes for a whole app. It is left what only it knows: React Native's types, and mocks. */
function translate(source, file, platform) {
  if (file.startsWith(module.path)) return undefined;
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
      // An import may be there for what it does.
      tsconfigRaw: { compilerOptions: { verbatimModuleSyntax: true } },
      logLevel: 'silent',
    });
  } catch {
    return undefined;
  }
}

module.exports = {
  createTransformer({ platform }) {
    const slow = babel.createTransformer({ caller: { name: 'metro', bundler: 'jest', platform } });
    return {
      ...slow,
      process: (source, file, options) =>
        translate(source, file, platform) ?? slow.process(source, file, options),
    };
  },
};
