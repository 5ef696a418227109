import { observable } from 'mobx'
import type { EnvironmentId } from '../../integration'
import { providerStore } from '../details/providers/providerStore'
import { epgStore } from '../guide/EpgStore'
import { sessionStore } from '../parental/sessionStore'
import { playerStore } from '../player/PlayerStore'
import { AppStoreState } from './AppStoreState'
import { configStore } from './configStore'

/** Code imports `playerStore` and the like from their own files. Here they stand for the console, and for callers outside. */
export class Store {
  player = playerStore
  epg = epgStore
  config = configStore
  session = sessionStore
  providerStore = providerStore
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

export const store = new Store()
