const { join } = require('node:path')

/** Packages that are published as ES modules or with Flow types, by the start of their names. */
const UNCOMPILED = [
  'react-native',
  '@react-native',
  'expo',
  '@expo',
  '@react-navigation',
  'standard-navigation',
  'mobx',
  '@noble',
  '@sentry',
  '@launchdarkly',
]

const project = (device, system, folder) => {
  const preset = require(`jest-expo/${system}/jest-preset`)
  const caller = { name: 'metro', bundler: 'metro', platform: system }
  const babel = ['babel-jest', { caller, plugins: [require.resolve('./harness/importAsRequire.cjs')] }]
  return {
    displayName: device,
    rootDir: join(__dirname, '..'),
    roots: ['<rootDir>/device-tests'],
    testMatch: ['<rootDir>/device-tests/*.test.ts?(x)', `<rootDir>/device-tests/${folder}/**/*.test.ts?(x)`],
    testEnvironment: '<rootDir>/device-tests/harness/environment.cjs',
    globals: { deviceName: device },
    haste: preset.haste,
    moduleFileExtensions: [...preset.moduleFileExtensions, 'mjs', 'cjs'],
    moduleNameMapper: preset.moduleNameMapper,
    resolver: 'react-native-worklets/jest/resolver.js',
    transform: { ...preset.transform, '\\.[jt]sx?$': babel, '\\.mjs$': babel },
    transformIgnorePatterns: [`/node_modules/(?!${UNCOMPILED.join('|')})`, ...preset.transformIgnorePatterns.slice(1)],
    setupFiles: preset.setupFiles,
    setupFilesAfterEnv: ['<rootDir>/device-tests/harness/setup.ts'],
  }
}

module.exports = {
  projects: [
    project('android-tv', 'android', 'tv'),
    project('apple-tv', 'ios', 'tv'),
    project('android-phone', 'android', 'mobile'),
    project('iphone', 'ios', 'mobile'),
  ],
  maxWorkers: '50%',
  // Only ends a test that hangs. With an empty cache the first test also compiles the application.
  testTimeout: 900_000,
}
