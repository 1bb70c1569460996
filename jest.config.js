const preset = require('jest-expo/jest-preset');

// These ship modern modules that have to be translated like our own code.
const [first, ...others] = preset.transformIgnorePatterns;
const translated = first.replace('(?!', '(?!.*(immer|@reduxjs|react-redux)|');

/** @type {import('jest').Config} */
module.exports = {
  ...preset,
  transformIgnorePatterns: [translated, ...others],
  moduleNameMapper: {
    // Helpers and widgets reach these services, which can't be loaded outside a phone.
    '^@/device/(analytics|googleSignIn|messenger|push)$': '<rootDir>/src/device/$1.web.ts',
    ...preset.moduleNameMapper,
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@react-native-async-storage/async-storage$':
      '@react-native-async-storage/async-storage/jest/async-storage-mock',
    '^react-native-keyboard-controller$': 'react-native-keyboard-controller/jest',
    '^react-native-worklets$': 'react-native-worklets/src/mock',
  },
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/dist/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
};
