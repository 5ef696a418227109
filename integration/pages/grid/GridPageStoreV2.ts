import { action, observable, observableRef, runInAction } from 'mobx'
import { type Stores, stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { createGridRail } from '../rails/createGridRail'
import type { RailStoreV2 } from '../rails/RailStoreV2'
import type { RootStore } from '../tree/RootStore'
import type { GridRecord } from './GridStore'

/** The full-page grid of a rail or a collection. Holds one grid at a time. */
export class GridPageStoreV2 {
  static moduleName = 'GridPageStoreV2'

  @observable accessor isReady = false
  @observableRef accessor railStore: RailStoreV2 | undefined
  /** URL of the logo of the content provider that the grid is named after. */
  @observable accessor providerLogo: string | undefined
  gridPage: GridRecord | undefined
  /** Arguments of the last `init` that succeeded. */
  lastTargetGridPointer: string | undefined
  lastTargetId: string | number | undefined

  /** The tree that the loaded grid belongs to. A new tree means another language or household. */
  #loadedFrom: RootStore | undefined
  readonly #loads = new LatestCall()

  get appStore(): Stores['appStore'] {
    return stores.appStore
  }

  /** `gridPointer` picks the presentation; `targetId` is a rail's reference id or a collection's id. */
  @action
  @errorHandling({ type: ErrorPriority.high })
  async init(gridPointer: string, targetId: string | number): Promise<void> {
    const { rootStore } = this.appStore
    const isSameTarget = gridPointer === this.lastTargetGridPointer && targetId === this.lastTargetId
    if (isSameTarget && rootStore && rootStore === this.#loadedFrom) {
      this.isReady = true
      this.look()
      return
    }
    this.resetStore()
    const gridPage = rootStore?.grid?.getByReferenceId(gridPointer)
    this.gridPage = gridPage
    await this.#loads.run(async isLatest => {
      const { dms } = stores.dmsStore
      const rail =
        gridPage && (await createGridRail(gridPage, assertPresence(rootStore).children, targetId, assertPresence(dms)))
      if (!isLatest()) return
      runInAction(() => {
        this.railStore = rail
        this.providerLogo = stores.providersRepository.providerGridLogo(gridPage?.name)
      })
      await rail?.init()
      if (!isLatest()) return
      this.lastTargetGridPointer = gridPointer
      this.lastTargetId = targetId
      this.#loadedFrom = rootStore
      runInAction(() => {
        this.isReady = true
      })
    })
  }

  /** Somebody looks at the grid: what has grown old is loaded again, and stays until then. */
  look() {
    const { railStore } = this
    railStore?.look()
    if (railStore && !railStore.isReady) void railStore.init()
  }

  /** Keeps the rail, so that a return to the same grid loads nothing. */
  @action onInvisible() {
    this.isReady = false
    // A rail whose request failed is empty too, and must be tried again.
    if (this.railStore?.isRailEmpty) this.#loadedFrom = undefined
  }

  @action resetStore() {
    this.#loads.dropPending()
    this.#loadedFrom = undefined
    this.isReady = false
    this.gridPage = undefined
    this.providerLogo = undefined
    this.railStore?.resetStore()
    this.railStore?.dispose()
    this.railStore = undefined
  }

  forgetHousehold() {
    this.resetStore()
  }
}
