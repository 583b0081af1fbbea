const { TEST_START_TIME } = require('./test/settings.ts');

const TRANSFORMED_PACKAGES = [
  '(jest-)?react-native',
  '@react-native',
  '@react-navigation',
  'standard-navigation',
  '@?expo',
  'fluentui-emoji',
  'mobx',
  'hono',
  'axios',
  'immer',
  '@reduxjs',
  '@?redux',
  'reselect',
  'd3-',
  'its-fine',
];

const ALIASES = {
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@devserver/(.*)$': '<rootDir>/devserver/$1',
  '^@test/(.*)$': '<rootDir>/test/$1',
};

function project(displayName, preset, options) {
  return {
    displayName,
    preset,
    roots: ['<rootDir>/src', '<rootDir>/devserver', '<rootDir>/scripts', '<rootDir>/test'],
    resolver: '<rootDir>/test/resolver.js',
    moduleNameMapper: ALIASES,
    setupFiles: ['<rootDir>/test/setup/clock.ts'],
    fakeTimers: { now: TEST_START_TIME },
    transform: {
      '\\.(svg|png|wav|mp3|ttf)$': '<rootDir>/test/assetTransformer.js',
      '\\.mjs$': ['babel-jest', { caller: { name: 'metro' } }],
    },
    transformIgnorePatterns: [
      `/node_modules/(?!${TRANSFORMED_PACKAGES.join('|')})`,
      '/node_modules/react-native-reanimated/plugin/',
      '/node_modules/@react-native/babel-preset/',
    ],
    ...options,
  };
}

const onPhone = {
  testMatch: ['**/*.native.test.ts?(x)'],
  setupFilesAfterEnv: ['<rootDir>/test/setup/drawing.ts', '<rootDir>/test/setup/phoneLibraries.ts'],
};

process.env.TZ = 'Asia/Jerusalem';

module.exports = {
  maxWorkers: Number(process.env.WORKERS) || '100%',
  // A worker keeps much of every whole app that it has drawn.
  workerIdleMemoryLimit: '1GB',
  testTimeout: 30_000,
  // Freeing such a worker's memory takes about a second a gigabyte, and Jest's default wait is half a second.
  workerGracefulExitTimeout: 10_000,
  projects: [
    // Rules, stores and components, on the simulated phone.
    project('unit', 'jest-expo/android', {
      testMatch: ['**/*.test.ts?(x)'],
      testPathIgnorePatterns: ['\\.native\\.test\\.'],
      clearMocks: true,
      resolver: '<rootDir>/test/simulatedResolver.js',
      setupFilesAfterEnv: ['<rootDir>/test/setup/drawing.ts', '<rootDir>/test/setup/simulatedPhone.ts'],
    }),
    // The real platform layer, over mocks of the phones' libraries.
    project('android', 'jest-expo/android', onPhone),
    project('ios', 'jest-expo/ios', {
      ...onPhone,
      setupFiles: ['<rootDir>/test/setup/clock.ts', '<rootDir>/test/setup/hermesIntl.ts'],
    }),
  ],
};
