import type { RevudaUserAssetRule } from '../../../service-client/types/rules'
import type { FilePrice } from '../assets/offers'
import type { Ppv } from './Ppv'
import type { Program } from './Program'
import type { ProgramPlaceholder } from './ProgramPlaceholder'

/** How far the viewer has watched an asset. Position and duration are seconds. */
export interface Bookmark {
  assetId?: number
  position: number
  finishedWatching?: boolean
  duration: number
}

/** The subscription that is offered for an asset. */
export interface SelectedSubscription {
  packageId: number
  baseTitle?: string
  addonTitle?: string
  /** How many subscriptions of this kind contain the asset. */
  amount: number
  type: 'addonForPurchasedBase' | 'base' | 'addonForOtherBase'
}

/** The observable fields that asset entities get after their construction. Each class exposes those that apply to it. */
export interface AssetState {
  rules: readonly RevudaUserAssetRule[]
  price: FilePrice
  subscriptionIds: readonly string[]
  selectedSubscription: SelectedSubscription
  bookmark: Bookmark
  linearIdList: readonly number[]
  rents: readonly Ppv[]
  isPurchasableForced: boolean
  isRentedForced: boolean
  mosaicProgram: Program
  currentProgram: Program
  programs: readonly (Program | ProgramPlaceholder)[]
  watchedCount: number
}

/** The value of a list that has not been set. Shared, so that two reads give the same reference. */
export const EMPTY_LIST: readonly never[] = Object.freeze([])
