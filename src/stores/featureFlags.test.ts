import { featureEnabler, localFlagClient } from '@integration'
import { afterEach, describe, expect, it } from 'vitest'
import { configStore } from './configStore'
import { FeatureFlagsProvider, featureFlags, parseCategoriesFilter } from './featureFlags'
import { runState } from './runState'

describe('featureFlags', () => {
  afterEach(() => {
    runState.migrationFlag = false
  })

  it('gives the defaults until the flags arrive, and then the flags', async () => {
    expect(featureFlags).toMatchObject({ FEATURE_MULTILANGUAGE: true, OTT_LOGIN: false, LOGIN_METHOD: '' })
    featureEnabler.setup(
      { apiKeys: {}, data: {} },
      localFlagClient({ FEATURE_MULTILANGUAGE: false, LOGIN_METHOD: 'PIN' }),
    )
    await featureEnabler.init({})
    expect(featureFlags).toMatchObject({ FEATURE_MULTILANGUAGE: false, OTT_LOGIN: false, LOGIN_METHOD: 'PIN' })
  })

  it('asks for the migration check when the developer tools emulate it', () => {
    runState.migrationFlag = true
    expect(featureFlags.USER_MIGRATION_CHECK).toBe(true)
  })

  it('provides the copied flags, which count as off while there is no copy', () => {
    expect(FeatureFlagsProvider.isMosaicEnabled).toBe(false)
    configStore.setFeatureFlags({ QEL_MOSAIC_ENABLED: true })
    expect(FeatureFlagsProvider).toMatchObject({ isMosaicEnabled: true, isHomePageRefreshing: false })
  })

  it.each([
    ['ALL', { mode: 'all' }],
    ['NONE', { mode: 'none' }],
    [undefined, { mode: 'none' }],
    [' PLAYER ,LOGIN, toString, SPORT', { mode: 'categories', include: ['PLAYER', 'LOGIN'] }],
    ['all', { mode: 'categories', include: [] }],
    ['', { mode: 'categories', include: [] }],
  ])('reads the log filter %j', (flag, filter) => {
    expect(parseCategoriesFilter(flag)).toEqual(filter)
  })
})
