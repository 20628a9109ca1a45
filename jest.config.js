const preset = require('jest-expo/android/jest-preset');

const { pageVersion } = require('./scripts/lib/packPage');

// Known to all workers, which would otherwise pack the pages anew.
pageVersion();

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  testEnvironment: './scripts/lib/testEnvironment.js',
  // Animations run on the script thread, as they do in a browser.
  resolver: 'react-native-worklets/jest/resolver.js',
  // Some dependencies of the HTML renderer and of the local platform come as modules.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(stringify-entities|character-entities|cookie|'),
  ),
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/.cache/'],
  // A fresh machine translates the modules of a test while it runs.
  testTimeout: 30_000,
  modulePathIgnorePatterns: ['<rootDir>/.cache/', '<rootDir>/dist/'],
};
