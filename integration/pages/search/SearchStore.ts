import { action, computed, observable, observableRef, runInAction } from 'mobx'
import { RevudaAssetType } from '../../../service-client/types/assets'
import { type CategoryNode, SpecialWidgetTypeEnum } from '../../catalogue/categories/CategoryNode'
import type { UiDesignElements } from '../../catalogue/categories/designElements'
import { creatorEntityStore } from '../../catalogue/entities/creatorEntityStore'
import type { Entity } from '../../catalogue/entities/Entity'
import { Program } from '../../catalogue/entities/Program'
import { stores } from '../../container'
import { UserSearchEventArgs } from '../../foundation/analytics/events'
import { firstValue } from '../../foundation/client/firstValue'
import { UIDAPresentationTypeEnum, UIDAStructureTypeEnum } from '../../foundation/constants/categoryTree'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { RequestOrder } from '../../foundation/utils/RequestOrder'
import type { CollectionRailStoreV2 } from '../rails/CollectionRailStoreV2'
import { createSearchGridRail } from './createSearchGridRail'
import { getAggregatedWsql, getAggregatedWsqlForPersons } from './getAggregatedWsql'
import { isExistsInSearchHistory } from './isExistsInSearchHistory'
import { getSearchHistoryList, setSearchHistoryList } from './searchHistory'

const MIN_TEXT_LENGTH = 3
const WEB_PLATFORM = 'other'

/** A trailing blank stays: the viewer is about to type the next word. */
const collapseBlanks = (text: string) => text.trimStart().replace(/\s+/g, ' ')

/** The search page: recommendations while no text is entered, then the matching assets and persons. */
export class SearchStore {
  static moduleName = 'SearchStore'

  readonly type = UIDAStructureTypeEnum.page
  readonly subtype = UIDAPresentationTypeEnum.search
  readonly searchTree: CategoryNode
  readonly link: string
  readonly uiDesignElements: UiDesignElements
  /** Debounce delay in milliseconds. */
  readonly endSearchTime: number
  /** How many entries of the history count. */
  readonly maxPersonalListCount: number
  /** The fields that are searched: values of `SearchKeys`. */
  readonly searchAttributes: string[]
  readonly dmsStore = stores.dmsStore
  readonly showCastRail = Boolean(this.dmsStore.dms?.showCastAndCrewInSearch)
  readonly isWeb = stores.appParamsStore.params.dmsSetting?.platform === WEB_PLATFORM

  @observable accessor isReady = false
  /** `init` has completed since the last `resetStore`. */
  @observable accessor isInitiated = false
  /** A search waits for its delay or its first page. */
  @observable accessor isSearching = false
  /** The latest search failed; the same text will be searched again. */
  @observable accessor isSearchFailed = false
  @observable accessor searchString: string | undefined
  /** The rail to show: the recommendations or the latest result. `specialWidgetType` tells which. */
  @observableRef accessor railStore: CollectionRailStoreV2 | undefined
  @observableRef accessor castRail: CollectionRailStoreV2 | undefined
  @observableRef accessor fullHistoryList: Entity[] = []
  recommendationsStore: CollectionRailStoreV2 | undefined
  /** The pending debounce timer. */
  debounceTime: ReturnType<typeof setTimeout> | undefined

  /** The result rail whose first page is on its way. */
  #loadingRail: CollectionRailStoreV2 | undefined
  readonly #inits = new LatestCall()
  readonly #searches = new LatestCall()
  readonly #historyLoads = new RequestOrder()

  constructor(node: CategoryNode) {
    this.searchTree = node
    this.link = `/page/${node.referenceId}`
    this.uiDesignElements = node.uiDesignElements
    this.endSearchTime = node.searchProperty.endSearchTimeInMilliseconds
    this.maxPersonalListCount = node.searchProperty.maxNumbersOfHistorySearchList
    this.searchAttributes = [node.searchProperty.searchMainDiscoveryAttributes].flat()
  }

  @computed get historyList() {
    return this.fullHistoryList.slice(0, this.maxPersonalListCount).map(({ data: { title, id } }) => ({ title, id }))
  }

  readonly handleSearchError = action(() => {
    this.isSearchFailed = true
    this.isSearching = false
  })

  @action
  @errorHandling({ type: ErrorPriority.low })
  async init(): Promise<void> {
    const isLatest = this.#inits.begin()
    const textAtStart = this.searchString
    stores.parentalPinStore.setLastPageLink('')
    await this.loadSearchHistoryList()
    if (!isLatest()) return
    if (!this.isWeb && this.searchTree.searchProperty.recommendationsCollectionId) {
      this.recommendationsStore = createSearchGridRail(this.searchTree, SpecialWidgetTypeEnum.recommendations)
      const hasTypedMeanwhile = this.searchString && this.searchString !== textAtStart
      if (!hasTypedMeanwhile) this.setRecommendations()
      await this.recommendationsStore.init()
      if (!isLatest()) return
    }
    runInAction(() => {
      this.isInitiated = true
      this.isReady = true
    })
  }

  /** Searches after the debounce delay, or at once when `immediate`. The same text is not searched twice. */
  @action
  @errorHandling()
  async search(text: string, immediate = false): Promise<void> {
    if (!this.searchTree.channels[0]) return
    const hadRecommendations = this.railStore?.specialWidgetType === SpecialWidgetTypeEnum.recommendations
    if (hadRecommendations) {
      this.isReady = false
      this.railStore = undefined
    }
    const searchString = collapseBlanks(text)
    const isSameText = searchString !== '' && searchString.toLowerCase() === this.searchString?.toLowerCase()
    if (isSameText && !this.isSearchFailed && !hadRecommendations) {
      if (searchString.length < MIN_TEXT_LENGTH) return
      this.searchString = searchString
      this.isReady = true
      return
    }

    this.#cancelSearch()
    this.searchString = searchString
    this.isSearching = true
    if (!searchString) {
      this.railStore = this.recommendationsStore
      this.isSearchFailed = false
    }
    if (immediate) return this.runSearch()
    this.debounceTime = setTimeout(() => {
      this.debounceTime = undefined
      void this.runDebouncedSearch()
    }, this.endSearchTime)
  }

  /** Builds and loads the rails for `searchString`. The rail shown before stays until the new one has loaded. */
  @action async loadSearchResults(isLatest = this.#searches.begin()): Promise<void> {
    const { searchTree, searchString = '', searchAttributes, dmsStore } = this
    searchTree.groupBy = dmsStore.dms?.searchCharacteristics.GROUP_BY_VALUE ?? ''
    searchTree.railProperty.isGroupedGrid = searchTree.groupBy !== ''
    if (searchString.length < MIN_TEXT_LENGTH || searchAttributes.length === 0) return

    const wSql = searchTree.aggregatedWSQL
    const providerWsql = stores.providersRepository.searchWsql
    const resultsWsql = getAggregatedWsql({ searchString, searchAttributes, wSql, providerWsql })
    const results = createSearchGridRail(searchTree, SpecialWidgetTypeEnum.search, resultsWsql, this.handleSearchError)
    this.#loadingRail?.dispose()
    this.#loadingRail = results
    await results.init()
    if (!isLatest()) return
    this.#loadingRail = undefined
    runInAction(() => {
      this.railStore = results
      this.isSearching = false
      // The rail's `init` resolves after a failure too, but then its first page doesn't count as loaded.
      this.isSearchFailed = results.lastLoadedDataPageIndex === 0
    })

    const { mediaTypes, analytics } = assertPresence(dmsStore.dms)
    if (this.showCastRail) {
      const personsWsql = getAggregatedWsqlForPersons({ searchString, assetTypes: mediaTypes, wSql })
      const persons = createSearchGridRail(searchTree, SpecialWidgetTypeEnum.cast, personsWsql)
      runInAction(() => {
        this.castRail = persons
      })
      await persons.init()
    }
    if (analytics?.events?.allowDeviceUserActionEvents)
      stores.appStore.qelAnalytics?.send(new UserSearchEventArgs(searchString))
  }

  /** A failed read leaves the history empty. */
  @action async loadSearchHistoryList() {
    const isNewest = this.#historyLoads.begin()
    const records = await firstValue(getSearchHistoryList(this.dmsStore.dms?.chosenSearchList)).catch(() => [])
    if (!isNewest()) return
    runInAction(() => {
      this.fullHistoryList = Array.isArray(records) ? records.map(record => creatorEntityStore(record)) : []
    })
  }

  @errorHandling({ type: ErrorPriority.low })
  async addToSearchHistory(entity: Entity) {
    if (isExistsInSearchHistory(entity, this.fullHistoryList, this.maxPersonalListCount)) return
    const assetType = entity instanceof Program ? RevudaAssetType.epg : RevudaAssetType.media
    await firstValue(setSearchHistoryList(entity.id, assetType, this.dmsStore.dms?.chosenSearchList))
    await this.loadSearchHistoryList()
  }

  @action setRecommendations() {
    if (this.searchTree.searchProperty.recommendationsCollectionId) this.railStore = this.recommendationsStore
  }

  /** Keeps the history and the recommendations. A pending debounce timer still fires, and finds no text. */
  @action resetStore() {
    this.#inits.dropPending()
    this.#cancelLoad()
    this.isReady = false
    this.isInitiated = false
    this.isSearching = false
    this.isSearchFailed = false
    this.searchString = undefined
    this.railStore = undefined
    this.castRail = undefined
  }

  @action forgetHousehold() {
    this.dispose()
    this.resetStore()
    this.recommendationsStore = undefined
    this.fullHistoryList = []
  }

  dispose() {
    this.#cancelSearch()
    this.#inits.dropPending()
    this.#historyLoads.dropPending()
    for (const rail of [this.railStore, this.castRail, this.recommendationsStore]) rail?.dispose()
  }

  /** Nobody awaits a timer's search, so it reports its own failure. */
  @errorHandling({ aliasMethod: 'search' })
  private runDebouncedSearch() {
    return this.runSearch()
  }

  @action private async runSearch() {
    const isLatest = this.#searches.begin()
    this.isSearchFailed = false
    try {
      await this.loadSearchResults(isLatest)
    } catch (error) {
      if (!isLatest()) return
      this.handleSearchError()
      throw error
    } finally {
      runInAction(() => {
        if (!isLatest()) return
        this.isReady = true
        this.isSearching = false
      })
    }
  }

  #cancelSearch() {
    clearTimeout(this.debounceTime)
    this.debounceTime = undefined
    this.#cancelLoad()
  }

  #cancelLoad() {
    this.#searches.dropPending()
    this.#loadingRail?.dispose()
    this.#loadingRail = undefined
  }
}
