import { SubscriptionStore } from '../../account/commerce/SubscriptionStore'
import { ParentalControlStore } from '../../account/pins/ParentalControlStore'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { CategoryStore } from '../../catalogue/categories/CategoryStore'
import { SubpageStore } from '../../catalogue/categories/SubpageStore'
import { stores } from '../../container'
import {
  UIDAStructureTypeEnum as Structure,
  UIDAPresentationTypeEnum as Subtype,
} from '../../foundation/constants/categoryTree'
import { EpgMiniStore } from '../../viewing/guide/EpgMiniStore'
import { EpgStore } from '../../viewing/guide/EpgStore'
import { ZapperStore } from '../../viewing/zapper/ZapperStore'
import { FooterStore } from '../menu/FooterStore'
import { MenuStore } from '../menu/MenuStore'
import { AppsRailStoreV2 } from '../rails/AppsRailStoreV2'
import { ChannelApiRailStoreV2 } from '../rails/ChannelApiRailStoreV2'
import { CollectionRailStoreV2 } from '../rails/CollectionRailStoreV2'
import { ContinueRailStoreV2 } from '../rails/ContinueRailStoreV2'
import { HeroRailStoreV2 } from '../rails/HeroRailStoreV2'
import type { RailStoreV2 } from '../rails/RailStoreV2'
import { RecommendationsRailStoreV2 } from '../rails/RecommendationsRailStoreV2'
import { RecordsStoreV2 } from '../rails/RecordsStoreV2'
import { RentalsRailStoreV2 } from '../rails/RentalsRailStoreV2'
import { SeriesRailStoreV2 } from '../rails/SeriesRailStoreV2'
import { DeviceSubpageStore } from '../subpages/DeviceSubpageStore'
import { FavoritesStore } from '../subpages/FavoritesStore'
import { SelfServiceStore } from '../subpages/SelfServiceStore'
import { VideoStore } from '../subpages/VideoStore'
import { isValidRail } from './isValidRail'
import { isVisibleTo } from './isVisibleTo'
import type { PageStore } from './PageStore'

/** The zapper is no `CategoryStore`. This keeps `referenceId`, `children` and the like readable on `ChildStore`. */
type ZapperChild = ZapperStore & Partial<CategoryStore>

/** Any store that the page tree is built of. Tell them apart with `instanceof`. */
export type ChildStore =
  PageStore | EpgStore | EpgMiniStore | MenuStore | FooterStore | RailStoreV2 | ZapperChild | SubpageStore

type ChildStoreClass = new (node: CategoryNode, parent: CategoryNode, children: ChildStore[]) => ChildStore
type ClassBySubtype = ReadonlyMap<string | undefined, ChildStoreClass>

const PAGE_SUBTYPES: (string | undefined)[] = [Subtype.settings, Subtype.container, Subtype.npvr]

const MENUS: ClassBySubtype = new Map<string, ChildStoreClass>([
  [Subtype.menu, MenuStore],
  [Subtype.footer, FooterStore],
])

const WIDGETS: ClassBySubtype = new Map<string, ChildStoreClass>([
  [Subtype.hero, HeroRailStoreV2],
  [Subtype.cw, ContinueRailStoreV2],
  [Subtype.npvr, RecordsStoreV2],
  [Subtype.collection, CollectionRailStoreV2],
  [Subtype.apps, AppsRailStoreV2],
  [Subtype.zapper, ZapperStore],
  [Subtype.channel_api, ChannelApiRailStoreV2],
  [Subtype.suggested, RecommendationsRailStoreV2],
  [Subtype.series_catch_up, SeriesRailStoreV2],
  [Subtype.tvod, RentalsRailStoreV2],
])

const SUBPAGES: ClassBySubtype = new Map<string, ChildStoreClass>([
  [Subtype.subscription, SubscriptionStore],
  [Subtype.parental_control, ParentalControlStore],
  [Subtype.link_list, SelfServiceStore],
  [Subtype.preferred_video_quality, VideoStore],
  [Subtype.favorites, FavoritesStore],
  [Subtype.devices, DeviceSubpageStore],
])

const findStoreClass = (node: CategoryNode, Page: ChildStoreClass): ChildStoreClass | undefined => {
  const { type, subtype } = node
  switch (type) {
    case Structure.page:
      if (subtype === Subtype.epg) return stores.appParamsStore.params.designParams?.epgMini ? EpgMiniStore : EpgStore
      return PAGE_SUBTYPES.includes(subtype) ? Page : undefined
    case Structure.menu:
      return MENUS.get(subtype)
    case Structure.widget:
      return WIDGETS.has(subtype) && isValidRail(node) ? WIDGETS.get(subtype) : undefined
    case Structure.subpage:
      return SUBPAGES.get(subtype) ?? SubpageStore
    case Structure.root:
    case Structure.aside:
      return undefined
    default:
      console.error(`${subtype} (${type}) is not defined`, node)
      return undefined
  }
}

/**
 * The body of `getChildren`. `PageStore` comes as an argument because its constructor calls this function:
 * importing it here would be an import cycle.
 */
export const buildChildren = (parent: CategoryNode, customerType: string, Page: typeof PageStore): ChildStore[] =>
  parent.children.flatMap(node => {
    const Store = isVisibleTo(customerType, node) ? findStoreClass(node, Page) : undefined
    return Store ? new Store(node, parent, buildChildren(node, customerType, Page)) : []
  })
