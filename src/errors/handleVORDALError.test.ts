import { ErrorPriority, HouseholdMigrationErrorMessage, NETWORK_ERROR, NoChannelsErrorMessage } from '@integration'
import { runInAction } from 'mobx'
import { afterEach, describe, expect, it, vi } from 'vitest'
import { logger } from '@/logging/logger'
import { navigationServices } from '@/navigation/navigationServices'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'
import { errorStore } from './errorStore'
import { handleVORDALError } from './handleVORDALError'

const { INITIALIZING, LOADED, LOADED_OFFLINE } = AppStoreState
const CRITICAL = { moduleName: 'EpgStore', actionName: 'EpgStore.init', type: ErrorPriority.high }

const showScreen = (name: string, state = LOADED) => {
  const dispatch = vi.fn()
  const getRootState = () => ({ routes: [{ name }] })
  navigationServices.setNavigator({
    getCurrentRoute: () => ({ name }),
    getRootState,
    isReady: () => true,
    dispatch,
  } as never)
  navigationServices.onStateChange({} as never)
  runInAction(() => {
    runState.appStoreState = state
  })
  return dispatch
}

afterEach(() => errorStore.clearAllErrors())

describe('handleVORDALError', () => {
  const network = { code: NETWORK_ERROR }
  const addDevice = { actionName: 'DeviceStore.addDevice' }
  const migration = { message: HouseholdMigrationErrorMessage, type: ErrorPriority.medium }

  it.each([
    { name: 'a network failure at the start', from: INITIALIZING, failure: network, to: LOADED_OFFLINE },
    { name: 'a network failure later', failure: network, error: 'Offline' },
    { name: 'a failed multi request', failure: { code: 'client::multi-request-network-error' }, error: 'Critical' },
    { name: 'a failed playout, which the player reports', failure: { actionName: 'PlayoutStoreV2.init' } },
    { name: 'a call that the application can do without', failure: { actionName: 'EpgStore.loadDay' } },
    { name: 'a box that fails to register at the start', from: INITIALIZING, failure: addDevice, error: 'Critical' },
    { name: 'the same in a later sign-in', failure: addDevice },
    { name: 'a medium priority', failure: { type: ErrorPriority.medium } },
    { name: 'a household without channels', failure: { message: NoChannelsErrorMessage } },
    { name: 'an unmoved household', failure: migration, error: 'Migration' },
    { name: 'the same at the start', from: INITIALIZING, failure: migration, error: 'Migration', to: LOADED_OFFLINE },
  ])('routes $name', ({ from = LOADED, failure, error, to = from }) => {
    const dispatch = showScreen('BaseScreen', from)
    handleVORDALError({ ...CRITICAL, ...failure })
    expect(errorStore.errors).toEqual(error ? [{ type: error, disablePopup: true }] : [])
    expect(runState.appStoreState).toBe(to)
    const opened = dispatch.mock.calls.map(([action]) => action.payload.name)
    expect(opened).toEqual(error === 'Migration' ? ['MigrationErrorScreen'] : [])
  })

  it('forgets a failure of the sign-in when the viewer gets past it', () => {
    showScreen('SignInEmailPasswordScreen')
    handleVORDALError({ ...CRITICAL, ...network })
    showScreen('BaseScreen')
    expect(errorStore.errors).toEqual([])
  })

  it('logs the failure without its secrets', () => {
    vi.spyOn(console, 'log').mockImplementation(() => {})
    logger.setCategoriesFilter({ mode: 'all' })
    const failure = { ...CRITICAL, error: { request: { zs: 'session-token', password: 'hunter2' } } }
    handleVORDALError(failure)
    const logged = JSON.stringify(logger.getLogs())
    expect(logged).toContain('EpgStore.init')
    expect(logged).not.toMatch(/session-token|hunter2/)
  })
})
