const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

/** From the highest to the lowest: a layer may use what stands below it. */
const layers = ['shell', 'screens', 'widgets', 'icons', 'domain', 'core', 'device', 'assets'];

const ownIndexOnly = {
  group: ['@/screens/*/**', '!@/screens/*'],
  message: 'A feature is used through its index.ts; inside a feature, import relatively.',
};

module.exports = defineConfig([
  expo,
  { ignores: ['dist/', '.expo/', 'android/', 'ios/'] },
  {
    files: ['src/**/*.{ts,tsx}'],
    rules: { 'no-restricted-imports': ['error', { patterns: [ownIndexOnly] }] },
  },
  ...layers.slice(1).map((layer, index) => ({
    files: [`src/${layer}/**/*.{ts,tsx}`],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            ownIndexOnly,
            {
              group: layers
                .slice(0, index + 1)
                .map((above) => `@/${above}/**`)
                .concat(layers.slice(0, index + 1).map((above) => `@/${above}`)),
              message: `${layer} may only use what stands below it.`,
            },
          ],
        },
      ],
    },
  })),
  {
    rules: {
      'import/order': [
        'warn',
        {
          groups: ['builtin', 'external', 'internal', 'parent', 'sibling', 'index'],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          pathGroupsExcludedImportTypes: ['builtin'],
          'newlines-between': 'always',
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
    },
  },
]);
