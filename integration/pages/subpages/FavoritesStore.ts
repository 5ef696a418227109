/*
 * Loads the channels for the favourites section and publishes them with a ready flag. `init`
 * requests a rail for the node's first channel id, looks up the returned ids in the channel
 * repository and sorts what it finds. `resetStore` and `dispose` drop a pending load, so its late
 * answer is not published.
 */
import { action, observable, observableRef, runInAction } from 'mobx'
import { SubpageStore } from '../../catalogue/categories/SubpageStore'
import type { Linear } from '../../catalogue/entities/Linear'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { LCBatchesPresentationOrderEnum } from '../../foundation/constants/assets'
import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { addWsql } from '../../foundation/wsql/addWsql'
import { getChannelRailV2 } from '../../viewing/channels/getChannelRailV2'
import { sortByOrderBatches } from '../../viewing/channels/sortByOrderBatches'

const NOT_ADULT = "(and adult='0')"
const FAVORITES_FIRST = [LCBatchesPresentationOrderEnum.fav, LCBatchesPresentationOrderEnum.lcn]

/** The section of the settings where the viewer picks favourite channels. */
export class FavoritesStore extends SubpageStore {
  static moduleName = 'FavoritesStore'

  override readonly subtype = UIDAPresentationTypeEnum.favorites
  @observable accessor isReady = false
  /** Favourites first, oldest first; then the other channels by number. */
  @observableRef accessor channelList: Linear[] = []

  readonly #loads = new LatestCall()

  @action
  @errorHandling()
  async init() {
    this.isReady = false
    await this.#loads.run(async isLatest => {
      const page = await firstValue(
        getChannelRailV2({ channelId: this.channels[0], wSql: addWsql(this.aggregatedWSQL, NOT_ADULT) }),
      )
      if (!isLatest()) return
      // An id that the repository does not know turns into `[]`, which `flatMap` removes; channels
      // without a number are left out too.
      const channels = (page?.items ?? [])
        .flatMap(({ id }) => stores.linearRepository.getLinearById(Number(id)) ?? [])
        .filter(channel => channel.channelNumber)
      // Code after an `await` no longer runs inside the action of `init`. One action for both
      // writes keeps observers from seeing the ready flag with the old list.
      runInAction(() => {
        this.channelList = sortByOrderBatches(channels, FAVORITES_FIRST)
        this.isReady = true
      })
    })
  }

  @action resetStore() {
    // Otherwise a load still under way would refill the list after the reset.
    this.#loads.dropPending()
    this.isReady = false
    this.channelList = []
  }

  override dispose() {
    this.#loads.dropPending()
    super.dispose()
  }
}
