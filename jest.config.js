const { readdirSync } = require('node:fs');

const preset = require('jest-expo/jest-preset');

const phone = require('./phones/phone');

// At noon in this zone UTC has yesterday still: a day read in UTC would go unnoticed otherwise.
process.env.TZ = 'Pacific/Chatham';

// These ship modern modules that have to be translated like our own code.
const [first, ...others] = preset.transformIgnorePatterns;
const translated = first.replace(
  '(?!',
  '(?!.*(immer|@reduxjs|react-redux|stringify-entities|character-entities)|',
);

const inBrowser = readdirSync('src/device').flatMap((file) => file.match(/^(\w+)\.web\./)?.[1] ?? []);

const unit = {
  ...preset,
  setupFiles: [...preset.setupFiles, '<rootDir>/jest.setup.js'],
  transformIgnorePatterns: [translated, ...others],
  moduleNameMapper: {
    // The phone sides can't be loaded outside a phone. Tests beside them import them by their own path.
    [`^@/device/(${inBrowser.join('|')})$`]: '<rootDir>/src/device/$1.web',
    ...preset.moduleNameMapper,
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@react-native-async-storage/async-storage$':
      '@react-native-async-storage/async-storage/jest/async-storage-mock',
    '^react-native-keyboard-controller$': 'react-native-keyboard-controller/jest',
    '^react-native-worklets$': 'react-native-worklets/src/mock',
  },
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/dist/', '<rootDir>/phones/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
};

/** @type {import('jest').Config} */
module.exports = {
  projects: [unit, phone('ios'), phone('android')],
  // A busy machine may make a test late.
  testTimeout: 30_000,
};
