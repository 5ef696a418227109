import { LatestCall, updateShownTime } from '@integration'
import { actionBound, computed, observable } from 'mobx'
import type { AppStateStatus } from 'react-native'

class AppStateStore {
  /** Unset until the platform reports its first change. */
  @observable accessor appState: AppStateStatus | undefined
  /** Standby or another application ends one. Somebody else may come back. */
  readonly visits = new LatestCall()

  /** A television that never sleeps reports no change at all. */
  @computed get isInFront(): boolean {
    return this.appState === undefined || this.appState === 'active'
  }

  @actionBound setAppState(appState: AppStateStatus) {
    this.appState = appState
    if (appState === 'active') updateShownTime()
    if (appState === 'background') this.visits.dropPending()
  }
}

export const appStateStore = new AppStateStore()
