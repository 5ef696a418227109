import { expect, it } from 'vitest'
import { readConfig } from './config'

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
