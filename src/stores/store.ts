import { observable } from 'mobx'
import { AppStoreState } from './AppStoreState'
import { configStore } from './configStore'

export class Store {
  config = configStore
  /** Reference id of the home page. */
  homePageLink = ''
  /** Reference id of the page that the base screen shows. */
  currentPageLink = ''
  macAddress = ''
  migrationFlag = false
  environmentId: string | undefined
  @observable accessor appStoreState: AppStoreState = AppStoreState.NOT_INITIALIZED

  resetStore() {
    this.homePageLink = ''
    this.currentPageLink = ''
  }
}

export const store = new Store()
