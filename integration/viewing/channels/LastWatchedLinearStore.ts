/*
 * Keeps the last watched channel for each hero rail in two maps, one with entities to show and one
 * with the ids that go to storage. `init` fills them from storage, or from the rails' default
 * channels if nothing is stored, and then sets `lastLinear`. `saveLastWatched` updates both maps
 * and writes the ids back. Loads, saves and resets may overlap, so each step that follows an await
 * first checks whether its result is still wanted.
 */
import { action, observable, observableRef, runInAction } from 'mobx'
import { getNow } from '../../../service-client/core/serviceTime'
import { getAssetByIdOrExternalId, getMediaAsset } from '../../catalogue/assets/getAssetById'
import { creatorEntityStore, getLinearByAssetId } from '../../catalogue/entities/creatorEntityStore'
import { Linear } from '../../catalogue/entities/Linear'
import { YEAR_MS } from '../../foundation/cache/cacheKeys'
import { getCacheJson, vordalGetLocalCache } from '../../foundation/cache/localCache'
import { zoneDecorator } from '../../foundation/client/debugNetwork'
import { firstValue } from '../../foundation/client/firstValue'
import { maskSecrets } from '../../foundation/privacy/mask'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { addCurrentProgramToLinear } from '../assembly/currentPrograms'
import { isMosaicSupported } from '../assembly/mosaicEvents'
import { addPurchaseStatusToPlayable } from '../assembly/prices'

const STORAGE_KEY = 'lastWatchedLinears'

interface HeroRail {
  id: number
  /** A channel id; 0 for none. */
  defaultChannel?: number
}

/** The sub-stream of a mosaic that was chosen, and its programme. */
interface SubStream {
  subLinearExternalId?: string
  subProgramExternalId?: string
}

export interface LastWatchedLinear extends SubStream {
  linear: Linear
}

interface LastWatchedIds extends SubStream {
  linearId: number
}

/**
 * Judges by the first element only, so an empty list counts as ids.
 */
const isLinearList = (list: readonly number[] | readonly Linear[]): list is readonly Linear[] =>
  list[0] instanceof Linear

/** A channel that exists only for the duration of a mosaic event, so it cannot be tuned to later. */
const isEventChannel = ({ data, currentProgram }: Linear) =>
  (data.linearChannelType === 'hidden' || data.linearChannelType === 'mosaic') &&
  currentProgram?.data.mosaicInfo.type !== 'video'

/** Remembers the channel watched last, overall and for each hero rail, across restarts. */
export class LastWatchedLinearStore {
  static moduleName = 'LastWatchedLinearStore'

  /** Adult channels included. */
  @observableRef accessor lastLinear: Linear | undefined
  /** The hero rail opened last; cleared when playback starts from elsewhere. */
  @observable accessor currentHeroRailId: number | undefined
  @observableRef accessor heroStores: readonly HeroRail[] | undefined
  /**
   * The first of `heroStores`. It never takes an adult channel from `saveLastWatched`, and its
   * channel becomes `lastLinear` after a restart.
   */
  @observableRef accessor mainHeroRail: HeroRail | undefined
  /**
   * True once the latest `init` has ended, even if it failed; false again after `forgetHousehold`.
   */
  @observable accessor isReady = false
  /** By rail id: what the rail shows first. */
  readonly lastWatchedLinearMap = observable.map<number, LastWatchedLinear>(undefined, { deep: false })
  /** By rail id: what is stored, including channels that the service did not return. */
  readonly lastWatchedLinearIdsMap = observable.map<number, LastWatchedIds>(undefined, { deep: false })

  /**
   * `#inits` and `#saves` let a newer call overtake an older one of the same kind. `#household` is
   * only watched, so nothing but `forgetHousehold` ends what relies on it.
   */
  readonly #household = new LatestCall()
  readonly #inits = new LatestCall()
  readonly #saves = new LatestCall()

  /** Takes the hero rails, the main one first. Never fails. */
  @zoneDecorator(() => 'lastWatchedLinearStore.init')
  async init(heroStores: readonly HeroRail[]) {
    const isLatest = this.#inits.begin()
    runInAction(() => {
      this.heroStores = heroStores
      this.mainHeroRail = heroStores[0]
    })
    try {
      const stored = await getCacheJson<[number, LastWatchedIds][]>(STORAGE_KEY, [[0, { linearId: 0 }]])
      // A reset or a newer `init` may have come while the storage was being read, and its state
      // must not be filled with the old channels.
      if (isLatest())
        await (stored ? this.#restoreStored(new Map(stored), isLatest) : this.#restoreDefaults(heroStores, isLatest))
    } catch (error) {
      console.warn(maskSecrets(error))
    }
    runInAction(() => {
      // Also reached after a caught error, so that a failed load doesn't keep the store unready.
      // An overtaken call leaves the flag to its successor.
      if (isLatest()) this.isReady = true
    })
  }

  @action setCurrentHeroRail(railId: number) {
    this.currentHeroRailId = railId
  }

  @action clearCurrentHeroRail() {
    this.currentHeroRailId = undefined
  }

  getLastLinear(railId: number | undefined) {
    return railId === undefined ? undefined : this.lastWatchedLinearMap.get(railId)
  }

  /** Sets `lastLinear` to the main rail's channel, or else to the given one if it may be fetched. */
  async setDefaultLastLinear(linearId?: number, canFetch = false) {
    const previous = this.lastLinear
    const isSameHousehold = this.#household.watch()
    let linear = this.getLastLinear(this.mainHeroRail?.id)?.linear
    if (!linear && linearId && canFetch) [linear] = await this.restoreAssets([linearId])
    runInAction(() => {
      // The fetch takes time. If a save sets `lastLinear` to channel 3 meanwhile, it no longer
      // equals `previous`, and channel 3 stays.
      if (isSameHousehold() && this.lastLinear === previous) this.lastLinear = linear
    })
  }

  async saveLastWatched({ linearAssetOrId, ...subStream }: SubStream & { linearAssetOrId?: Linear | number }) {
    if (!linearAssetOrId) return
    // Begun before the channel is looked up, so the order of the calls decides and not the order
    // of the answers.
    const isLatest = this.#saves.begin()
    try {
      const linear = await this.#findChannelToSave(linearAssetOrId)
      // An overtaken save ends quietly, like one that finds no channel to save; neither is an
      // error to the caller.
      if (!linear || !isLatest()) return
      runInAction(() => {
        const { currentHeroRailId, mainHeroRail } = this
        this.lastLinear = linear
        // A rail other than the main one takes every channel, adult ones included. The main rail
        // is left to the next condition, which refuses them.
        if (currentHeroRailId !== undefined && currentHeroRailId !== mainHeroRail?.id)
          this.saveLinear({ linear, ...subStream }, currentHeroRailId)
        if (mainHeroRail && !linear.isAdult) this.saveLinear({ linear, ...subStream }, mainHeroRail.id)
      })
      // Before `init` the map is empty, and writing it would erase what is stored.
      if (this.lastWatchedLinearIdsMap.size) await this.saveLinearsToStorage()
    } catch (error) {
      console.warn(maskSecrets(error))
      throw new Error('no last viewed channel saved')
    }
  }

  /** Forgets the channels, in storage too. */
  async resetStore() {
    // Pending loads and saves are dropped first. A load that went on after the removal could
    // otherwise store its channels again.
    this.forgetHousehold()
    await vordalGetLocalCache().removeItem(STORAGE_KEY)
  }

  /**
   * Clears the memory only: what is stored remains, and so do the hero rails and the id of the
   * open one.
   */
  @action forgetHousehold() {
    this.#household.dropPending()
    this.#inits.dropPending()
    this.#saves.dropPending()
    this.lastWatchedLinearMap.clear()
    this.lastWatchedLinearIdsMap.clear()
    this.lastLinear = undefined
    this.isReady = false
  }

  /** Channels with price, current programme and rules. Ids are fetched from the service. */
  async restoreAssets(linearsOrIds: readonly number[] | readonly Linear[]): Promise<Linear[]> {
    const linears = isLinearList(linearsOrIds) ? [...linearsOrIds] : await getLinearByAssetId(linearsOrIds)
    // Spares the requests for prices and programmes when there is no channel to ask for.
    if (!linears.length) return []
    await Promise.all([
      addPurchaseStatusToPlayable(linears),
      addCurrentProgramToLinear(linears, getNow(), false, isMosaicSupported()),
      ...linears.map(linear => linear.setupRules()),
    ])
    return linears
  }

  /**
   * Sets both maps together, so that what is shown and what is stored agree. Writing to the
   * storage is left to the caller.
   */
  @action saveLinear(record: LastWatchedLinear, railId: number) {
    const { linear, subLinearExternalId, subProgramExternalId } = record
    this.lastWatchedLinearMap.set(railId, record)
    this.lastWatchedLinearIdsMap.set(railId, { linearId: linear.id, subLinearExternalId, subProgramExternalId })
  }

  async saveLinearsToStorage() {
    // The map is stored as a list of pairs of rail id and ids, from which `init` builds a map
    // again.
    await vordalGetLocalCache().setItem(STORAGE_KEY, JSON.stringify([...this.lastWatchedLinearIdsMap]), YEAR_MS)
  }

  async #restoreStored(stored: Map<number, LastWatchedIds>, isLatest: () => boolean) {
    // The ids go in before the fetch. A save during the fetch then finds a filled map and writes
    // the other rails' channels back along with its own.
    runInAction(() => this.lastWatchedLinearIdsMap.replace(stored))
    // Several rails may hold the same channel, which is fetched once.
    const linears = await this.restoreAssets([...new Set([...stored.values()].map(({ linearId }) => linearId))])
    if (!isLatest()) return
    runInAction(() => {
      for (const [railId, ids] of stored) {
        const { linearId, ...subStream } = ids
        const linear = linears.find(({ id }) => id === linearId)
        // Compares objects, not values: `saveLinear` puts a new object under the rail, so any save
        // during the fetch shows, even one of the same channel.
        const wasSavedMeanwhile = this.lastWatchedLinearIdsMap.get(railId) !== ids
        // A channel that the service didn't return is not shown, but its ids stay in the other map
        // and thus in storage.
        if (linear && !wasSavedMeanwhile) this.lastWatchedLinearMap.set(railId, { linear, ...subStream })
      }
    })
    await this.setDefaultLastLinear(undefined, true)
  }

  async #restoreDefaults(rails: readonly HeroRail[], isLatest: () => boolean) {
    // Drops 0 and undefined, which both stand for no default.
    const defaultIds = rails.flatMap(({ defaultChannel }) => defaultChannel || [])
    const linears = await this.restoreAssets([...new Set(defaultIds)])
    if (!isLatest()) return
    for (const { id: railId, defaultChannel } of rails) {
      const linear = linears.find(({ id }) => id === defaultChannel)
      // A channel saved during the fetch takes precedence over the default.
      if (linear && !this.lastWatchedLinearMap.has(railId)) this.saveLinear({ linear }, railId)
    }
    // The last default serves when the main rail has none. With defaults 0 and 5 the list is [5],
    // and channel 5 becomes `lastLinear`.
    await this.setDefaultLastLinear(defaultIds.at(-1), defaultIds.length > 0)
    // The call before may have fetched, so a reset could have come since the last check; writing
    // now would bring back what it removed.
    if (!isLatest()) return
    await this.saveLinearsToStorage()
    console.warn('no last watched linear saved')
  }

  async #findChannelToSave(linear: Linear | number): Promise<Linear | undefined> {
    // An id gives a fully loaded channel, or undefined if the service doesn't return it.
    if (!(linear instanceof Linear)) return (await this.restoreAssets([linear]))[0]
    if (!isEventChannel(linear)) return linear
    const program = linear.currentProgram?.data
    const externalId = program?.mosaicInfo.sourceProgramExternalId
    // If the source channel can't be found, the event's own channel is saved instead.
    if (externalId) return (await this.#findSourceChannel(externalId)) ?? linear
    console.log(`Asset wasn't save to last watched - 'sourceProgramExternalId' wasn't defined for ${program?.id}`)
    return undefined
  }

  /** The regular channel of the programme that a mosaic event stands for. */
  async #findSourceChannel(externalId: string) {
    // Two lookups: the external id leads to the programme, and its `linearAssetId` to the channel.
    // If either finds nothing, the result is undefined.
    const source = await firstValue(getAssetByIdOrExternalId({ externalId }))
    const linearId = source && 'linearAssetId' in source ? source.linearAssetId : undefined
    const record = linearId ? await firstValue(getMediaAsset(linearId)) : undefined
    const channel = record && creatorEntityStore(record)
    // `creatorEntityStore` serves other kinds of assets too, so the result is checked before it
    // counts as a channel.
    return channel instanceof Linear ? (await this.restoreAssets([channel]))[0] : undefined
  }
}
