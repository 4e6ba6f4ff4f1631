const { transformIgnorePatterns } = require('jest-expo/android/jest-preset');

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  // The first test of a file also loads the app's views, which takes long on a busy machine.
  testTimeout: 90_000,
  testMatch: ['<rootDir>/{src,back-end}/**/*.test.{ts,tsx}'],
  resolver: 'react-native-worklets/jest/resolver.js',
  globalSetup: '<rootDir>/jest.styles.js',
  setupFilesAfterEnv: ['<rootDir>/jest.setup.js'],
  // These ship as ES modules or with JSX, which Jest has to translate.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace(
      '(?!(',
      '(?!(@hyunbinseo|@rn-primitives|franc|trigram-utils|n-gram|collapse-white-space|character-entities-|stringify-entities|',
    ),
  ),
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // For React Native the package offers only ES modules.
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
};
