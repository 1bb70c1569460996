const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

/** From the highest to the lowest: a layer may use what stands below it. */
const layers = ['shell', 'screens', 'widgets', 'icons', 'domain', 'core', 'device', 'assets'];

/**
 * An open order is put together from these features, from the highest to the lowest. Each may use what stands
 * below it, and none what stands beside it.
 */
const orderFeatures = [
  ['conversation'],
  ['offers'],
  ['calls', 'completion', 'orders', 'quotes', 'reporting'],
  ['documents'],
  ['payments', 'shipment', 'tour'],
  ['attachments', 'openOrder'],
];

const ownIndexOnly = {
  group: ['@/screens/*/**', '!@/screens/*', '!@/screens/*/rules'],
  message: 'A feature is used through its index.ts or rules/index.ts; inside a feature, import relatively.',
};

/** What a folder may not import. The last rule for a file holds alone, so each names all. */
const closed = (folder, paths, message) => ({
  files: [`src/${folder}/**/*.{ts,tsx}`],
  rules: {
    'no-restricted-imports': [
      'error',
      { patterns: [ownIndexOnly, { group: paths.flatMap((path) => [path, `${path}/**`]), message }] },
    ],
  },
});

module.exports = defineConfig([
  expo,
  { ignores: ['dist/', '.expo/', 'android/', 'ios/'] },
  {
    files: ['src/**/*.{ts,tsx}'],
    rules: { 'no-restricted-imports': ['error', { patterns: [ownIndexOnly] }] },
  },
  ...layers.slice(1).map((layer, index) => {
    const above = layers.slice(0, index + 1).map((other) => `@/${other}`);
    return closed(layer, above, `${layer} may only use what stands below it.`);
  }),
  ...orderFeatures.flatMap((features, index) =>
    features.map((feature) => {
      const above = orderFeatures.slice(0, index).flat();
      const others = [...above, ...features].filter((other) => other !== feature);
      const paths = ['@/shell', ...others.map((other) => `@/screens/${other}`)];
      return closed(`screens/${feature}`, paths, `${feature} may only use what stands below it.`);
    }),
  ),
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: { allowDefaultProject: ['bin/*.ts'] } } },
    rules: {
      // A forgotten `await` can lose what the seller typed, and nothing else notices it.
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: false }],
      // The compiler knows better, and this one takes longer than both.
      'import/namespace': 'off',
    },
  },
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
