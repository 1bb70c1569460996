/** The whole app as a kind of phone runs it. Only what is native is played. */
module.exports = function phone(platform) {
  // A project can't have the preset's plugins for watching.
  const { watchPlugins, ...preset } = require(`jest-expo/${platform}/jest-preset`);
  return {
    ...preset,
    roots: ['<rootDir>/phones'],
    testMatch: ['**/*.test.tsx'],
    globalSetup: '<rootDir>/phones/startSandbox.js',
    globalTeardown: '<rootDir>/phones/stopSandbox.js',
    setupFiles: [
      ...preset.setupFiles,
      '<rootDir>/node_modules/@react-native-google-signin/google-signin/jest/build/jest/setup.js',
      '<rootDir>/phones/native/index.ts',
    ],
    moduleNameMapper: {
      ...preset.moduleNameMapper,
      '^@/(.*)$': '<rootDir>/src/$1',
      '^@react-native-async-storage/async-storage$':
        '@react-native-async-storage/async-storage/jest/async-storage-mock',
      '^@react-native-community/netinfo$': '@react-native-community/netinfo/jest/netinfo-mock',
      '^react-native-keyboard-controller$': 'react-native-keyboard-controller/jest',
      '^react-native-permissions$': 'react-native-permissions/mock',
      '^react-native-worklets$': 'react-native-worklets/src/mock',
    },
    transform: { ...preset.transform, '\\.[jt]sx?$': ['<rootDir>/phones/transform.js', { platform }] },
    transformIgnorePatterns: [],
  };
};
