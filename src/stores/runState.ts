import type { EnvironmentId } from '@integration'
import { observable } from 'mobx'
import { AppStoreState } from './AppStoreState'

/** What one run of the application knows of itself, and no other store holds. */
export class Store {
  /** Reference id of the home page. */
  homePageLink = ''
  /** Reference id of the page that the base screen shows. */
  currentPageLink = ''
  macAddress = ''
  migrationFlag = false
  environmentId: EnvironmentId | undefined
  @observable accessor appStoreState: AppStoreState = AppStoreState.NOT_INITIALIZED

  resetStore() {
    this.homePageLink = ''
    this.currentPageLink = ''
  }
}

export const runState = new Store()
