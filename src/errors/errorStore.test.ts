import { autorun, runInAction } from 'mobx'
import { describe, expect, it } from 'vitest'
import { navigationServices } from '@/navigation/navigationServices'
import { picture } from '@/picture/picture'
import { NOTHING } from '@/picture/recover'
import { connectivityStore } from '@/stores/connectivityStore'
import { ErrorType } from './ErrorType'
import { ErrorStore } from './errorStore'

const { PageNotFoundError, RecordingError, PlayerError, PlayerSlowConnection, Critical } = ErrorType

describe('ErrorStore', () => {
  it('flashes the latest visible error, and never falls back to an earlier one', () => {
    const store = new ErrorStore()
    store.addError({ type: PageNotFoundError })
    store.addError({ type: RecordingError })
    store.addError({ type: Critical, disablePopup: true })
    expect(store.lastVisibleError?.type).toBe(RecordingError)

    store.clearErrors(PlayerError)
    expect(store.lastVisibleError?.type).toBe(RecordingError)
    store.removeLastError()
    expect(store.lastVisibleError).toBeUndefined()
    expect(store.errors.map(({ type }) => type)).toEqual([PageNotFoundError, Critical])
  })

  it('returns the oldest record of a kind, shows the newest, and removes them together', () => {
    const store = new ErrorStore()
    store.addError({ type: PlayerError, errorCode: 1 })
    store.addError({ type: PlayerError, errorCode: 2, errorTitle: 'No picture' })
    expect(store.getError(PlayerError)?.errorCode).toBe(1)
    expect([store.errorTitle, store.errorMessage]).toEqual(['', 'No picture'])
    store.removeLastError()
    expect(store.errors).toEqual([])
  })

  it('tells a reader of hasError about its own kind only', () => {
    const store = new ErrorStore()
    const seen: boolean[] = []
    const stop = autorun(() => seen.push(store.hasError(PlayerError)))
    for (const type of [RecordingError, PlayerError, PlayerError]) store.addError({ type })
    store.clearAllErrors()
    stop()
    expect(seen).toEqual([false, true, false])
  })

  it('says once that nothing comes without the service', () => {
    connectivityStore.setIsConnectedToNetwork(true)
    runInAction(() => {
      picture.state = { ...NOTHING, wish: { request: {} as never, isPaused: false, isFound: false }, failure: {} }
    })
    const store = new ErrorStore()
    expect(store.hasError(PlayerError)).toBe(true)
    store.addError({ type: ErrorType.Offline, disablePopup: true })
    expect(store.errors.map(({ type }) => type)).toEqual([ErrorType.Offline])
    runInAction(() => {
      picture.state = NOTHING
    })
  })

  it('drops flagged records at a screen change, although it was created before the navigator', () => {
    const store = new ErrorStore()
    store.addError({ type: PlayerSlowConnection, popup: { removeWhenUserSwitchesScreen: true } })
    store.addError({ type: RecordingError })

    navigationServices.setNavigator({ getCurrentRoute: () => ({ name: 'BaseScreen' }) } as never)
    // The first state is no change of screen.
    navigationServices.onStateChange({} as never)
    navigationServices.onStateChange({} as never)
    navigationServices.setNavigator(null)

    expect(store.errors).toEqual([{ type: RecordingError }])
    expect(store.lastVisibleError).toEqual({ type: RecordingError })
  })
})
