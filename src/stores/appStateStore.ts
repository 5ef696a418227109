import { updateShownTime } from '@integration'
import { actionBound, computed, observable } from 'mobx'
import type { AppStateStatus } from 'react-native'

class AppStateStore {
  /** Unset until the platform reports its first change. */
  @observable accessor appState: AppStateStatus | undefined

  /** A television that never sleeps reports no change at all. */
  @computed get isInFront(): boolean {
    return this.appState === undefined || this.appState === 'active'
  }

  @actionBound setAppState(appState: AppStateStatus) {
    this.appState = appState
    if (appState === 'active') updateShownTime()
  }
}

export const appStateStore = new AppStateStore()
