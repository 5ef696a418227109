import { untracked } from 'mobx'
import { stores } from '../../container'
import { LanguageKeyEnum } from '../../foundation/constants/household'
import type { MetaValue } from '../../foundation/metadata/plainMetadata'
import { type AssetRating, getAllRates } from '../../foundation/metadata/ratings'
import type { AssetFields } from '../assets/assetFields'
import type { AssetState } from './AssetState'
import { getParentalRatingString } from './getParentalRatingString'
import { LazyObservable } from './LazyObservable'

/** A label on an asset's card. */
export interface ContentMarker {
  text: string
  background?: string
  color?: string
}

/** A part of a title that can be skipped, in milliseconds from its start. */
export interface SkipRange {
  start: number
  end: number
}

/** The tags that are shown as lists, and how many entries of each. */
const LIST_LIMITS = {
  Country: 1,
  CountryOfOrigin: 1,
  Genre: 3,
  Director: 3,
  Actors: 4,
  AudioLanguage: 4,
  SubtitleLanguage: 4,
}

type ListTag = keyof typeof LIST_LIMITS

const LANGUAGE_KEYS: { [Tag in ListTag]?: LanguageKeyEnum } = {
  AudioLanguage: LanguageKeyEnum.audio,
  SubtitleLanguage: LanguageKeyEnum.subtitle,
}

const DEFAULT_SKIP_COUNTDOWN_S = 7

const toText = (meta: MetaValue) => (meta ? String(meta) : undefined)

const getBingeWatchingUi = () => {
  const settings = stores.dmsStore.dms?.bingeWatching
  return settings?.enableBingeWatchingUi ? settings : undefined
}

const toSkipRange = (startSeconds: MetaValue, endSeconds: MetaValue): SkipRange | undefined => {
  const start = Number(startSeconds || 0) * 1000
  const end = Number(endSeconds || 0) * 1000
  return getBingeWatchingUi() && start < end ? { start, end } : undefined
}

const getSkipCountdownMs = (key: 'skipIntroMaxCountdownTime' | 'skipRecapMaxCountdownTime') => {
  const settings = getBingeWatchingUi()
  return settings ? (Number(settings[key]) || DEFAULT_SKIP_COUNTDOWN_S) * 1000 : -1
}

/** Base of every asset entity. Construction only keeps the record: everything else is derived when it is read. */
export class MediaAsset<Data extends AssetFields = AssetFields> extends LazyObservable<AssetState> {
  private currentData: Data
  private lists: { [Tag in ListTag]?: string[] } | undefined

  constructor(data: Data) {
    super()
    this.currentData = data
  }

  /** Replacing the record is observed, a change inside it is not. */
  get data(): Data {
    this.reportObserved('data')
    return this.currentData
  }

  set data(data: Data) {
    this.currentData = data
    this.reportChanged('data')
  }

  get id() {
    return this.data.id
  }

  /** Undefined when it is unknown, or when the asset is nothing to buy. */
  get isPurchased(): boolean | undefined {
    return undefined
  }

  get isPurchasable(): boolean | undefined {
    return undefined
  }

  get isAdult(): boolean {
    return this.data.adult
  }

  get parentalRating() {
    return this.data.parentalRating || 0
  }

  get parentalRatingString() {
    return getParentalRatingString(this.data)
  }

  get allRatings(): AssetRating[] {
    return getAllRates(this.data, Number.POSITIVE_INFINITY)
  }

  /** The first of the operator's rating sources that has rated the asset, with the rating as `value`. */
  get rating() {
    const { metas } = this.data
    const source = stores.dmsStore.dms?.ratingMap.find(
      ({ name }) => metas[name] && Number.parseInt(String(metas[name]), 10) > -1,
    )
    return source && { ...source, value: String(metas[source.name]) }
  }

  /** Seconds from the start; -1 for a title that no next episode follows. */
  get creditStartOffset() {
    const offset = Number(this.data.metas.CreditStartOffset)
    return Number.isNaN(offset) ? undefined : offset
  }

  get introOffset() {
    return toSkipRange(this.data.metas.IntroStartOffset, this.data.metas.IntroEndOffset)
  }

  get recapOffset() {
    return toSkipRange(this.data.metas.PreviousStartOffset, this.data.metas.PreviousEndOffset)
  }

  /** Milliseconds; -1 when the player shows no such button. */
  get skipIntroMaxCountdownTime() {
    return getSkipCountdownMs('skipIntroMaxCountdownTime')
  }

  get skipRecapMaxCountdownTime() {
    return getSkipCountdownMs('skipRecapMaxCountdownTime')
  }

  get rootUiDesignElements() {
    return stores.appStore.rootStore?.uiDesignElements
  }

  get contentMarker() {
    return this.getContentMarker()
  }

  getContentMarker(): ContentMarker | undefined {
    const { ContentMarkerText, MarkerBackgroundColor, MarkerTextColor } = this.data.metas
    if (!ContentMarkerText) return undefined
    return {
      text: String(ContentMarkerText),
      background: toText(MarkerBackgroundColor || this.rootUiDesignElements?.backgroundColor),
      color: toText(MarkerTextColor || this.rootUiDesignElements?.textColor),
    }
  }

  get countries() {
    return this.getCountries()
  }

  get countriesOfOrigin() {
    return this.getCountriesOfOrigin()
  }

  get genres() {
    return this.getGenres()
  }

  get directors() {
    return this.getDirectors()
  }

  get actors() {
    return this.getActors()
  }

  get audioLanguage() {
    return this.getAudioLanguages()
  }

  get subtitleLanguage() {
    return this.getSubtitleLanguages()
  }

  /** As in all list getters, `limit` counts only together with `force`: otherwise the cached list is returned. */
  getCountries(limit?: number, force = false) {
    return this.getList('Country', limit, force)
  }

  getCountriesOfOrigin(limit?: number, force = false) {
    return this.getList('CountryOfOrigin', limit, force)
  }

  getGenres(limit?: number, force = false) {
    return this.getList('Genre', limit, force)
  }

  getDirectors(limit?: number, force = false) {
    return this.getList('Director', limit, force)
  }

  getActors(limit?: number, force = false) {
    return this.getList('Actors', limit, force)
  }

  /** The viewer's own language comes first. */
  getAudioLanguages(limit?: number, force = false) {
    return this.getList('AudioLanguage', limit, force)
  }

  getSubtitleLanguages(limit?: number, force = false) {
    return this.getList('SubtitleLanguage', limit, force)
  }

  /** With `force` the cached lists are dropped, and each is built again at its next read. */
  loadMeta(force = false) {
    if (force) this.lists = undefined
  }

  /** Moves the value to the front of the list, in place. */
  moveToTop<T>(list: T[], value?: T): T[] {
    const index = value === undefined ? -1 : list.indexOf(value)
    if (index > 0) list.unshift(...list.splice(index, 1))
    return list
  }

  private getList(tag: ListTag, limit: number | undefined, force: boolean): string[] {
    const cached = this.lists?.[tag]
    if (cached && !force) return cached
    const entries = [...(this.data.tags[tag] ?? [])]
    const languageKey = LANGUAGE_KEYS[tag]
    if (languageKey && entries.length > 1) {
      const active = untracked(() => stores.localizationStore.activeLanguageByKey(languageKey))
      this.moveToTop(entries, active?.name)
    }
    const list = entries.slice(0, (force ? limit : undefined) ?? LIST_LIMITS[tag])
    this.lists = { ...this.lists, [tag]: list }
    return list
  }
}
