/*
 * Checks how build settings become the configuration. Most tests pass settings straight to
 * `readConfig`; the last one goes through the environment, since the release mode is taken into
 * account before `readConfig` runs.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { readConfig } from './config'

// Stubbed variables would otherwise leak into the tests that follow.
afterEach(() => void vi.unstubAllEnvs())

it('has a value for everything that a build leaves out', () => {
  expect(readConfig({})).toMatchObject({
    APP_VERSION: expect.stringMatching(/^\d+\.\d+\.\d+$/),
    IS_PRODUCTION: false,
    APP_SCHEME: 'qel-rn',
    IS_SENTRY_ENABLED: false,
    SPLASH_TYPE: 'jpg',
    BRANCH_NAME: '',
  })
})

it('takes only "true" for true', () => {
  expect(readConfig({ IS_PRODUCTION: 'TRUE', IS_SENTRY_ENABLED: '1' })).toMatchObject({
    IS_PRODUCTION: false,
    IS_SENTRY_ENABLED: false,
  })
})

it('never starts a production build with a session token', () => {
  expect(readConfig({ ZS: 'token' }).ZS).toBe('token')
  expect(readConfig({ ZS: 'token', IS_PRODUCTION: 'true' }).ZS).toBeUndefined()
})

// The modes have opposite defaults: a release is production unless the setting is exactly "false",
// so "1" changes nothing, while development needs exactly "true".
it.each([
  { mode: 'production', setting: undefined, isProduction: true },
  { mode: 'production', setting: '1', isProduction: true },
  { mode: 'production', setting: 'false', isProduction: false },
  { mode: 'development', setting: undefined, isProduction: false },
  { mode: 'development', setting: 'true', isProduction: true },
])(
  'makes $mode with the setting $setting a production build: $isProduction',
  async ({ mode, setting, isProduction }) => {
    vi.stubEnv('NODE_ENV', mode)
    vi.stubEnv('EXPO_PUBLIC_IS_PRODUCTION', setting)
    // Settings and configuration are computed on import. Without the reset, later rows would get
    // the module cached by an earlier one.
    vi.resetModules()
    expect((await import('./config')).config.IS_PRODUCTION).toBe(isProduction)
  },
)
