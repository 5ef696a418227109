import { actionBound, observable } from 'mobx'
import type { AppStateStatus } from 'react-native'

class AppStateStore {
  /** Unset until the platform reports its first change. */
  @observable accessor appState: AppStateStatus | undefined

  @actionBound setAppState(appState: AppStateStatus) {
    this.appState = appState
  }
}

export const appStateStore = new AppStateStore()
