import type { CategoryNode, SpecialWidgetTypeEnum } from '../../catalogue/categories/CategoryNode'
import type { TreeStore } from '../../catalogue/categories/CategoryStore'
import { WidgetStore } from '../../catalogue/categories/WidgetStore'
import { RatingProviderEnum } from '../../foundation/constants/assets'
import type { ImageMap } from '../../foundation/images/imageMap'
import { findRailImageV2, findRailImageV3, getRailRatio, type RailImage } from '../../foundation/images/railImages'
import { getWidthByHeight } from '../../foundation/images/sizes'
import { generateMenuItem, type MenuItem } from '../../foundation/menuItems/menuItem'
import type { PlainMetas } from '../../foundation/metadata/plainMetadata'
import { type AssetRating, ratingMetaKeys } from '../../foundation/metadata/ratings'

const toShowMoreItem = ({ link, id, referenceId }: CategoryNode) =>
  link.typeOfAppLink
    ? generateMenuItem(link.typeOfAppLink, link.targetGridCategoryId || link.inAppLink, id, referenceId)
    : undefined

/** The settings that a rail takes from its node: card sizes, badges, limits. `RailStoreV2` adds the items. */
export class RailWidgetStore extends WidgetStore {
  /** The operator's item limit; `Number.MAX_SAFE_INTEGER` for none. */
  opcItemsLimit: number
  opcPresentShowMore: boolean
  showMoreItem: MenuItem | undefined
  groupBy: string
  specialWidgetType: SpecialWidgetTypeEnum | undefined
  railImageProperty: CategoryNode['railImageProperty']
  /** Height of a card's image, in layout units. */
  railHeight: number
  imageHeight: number | undefined
  imageHeightCompact: number | undefined
  imageHeightMedium: number | undefined
  /** Focused items feed the top shelf of the television's home screen. */
  isTopShelf: boolean
  /** Days. */
  recordingExpirationBoundary: number
  newEpisodeBadgeDays: number
  ratingProvider: RatingProviderEnum | undefined
  presentRating: boolean
  presentRatingSourceLogo: boolean
  presentEntitlementIndicator: boolean
  presentFavoriteIndicator: boolean
  /** Asset id of a channel; 0 for none. */
  defaultChannel: number
  protected readonly sizeIndex: number

  constructor(node: CategoryNode, parent: CategoryNode | undefined, children: TreeStore[], sizeIndex: number) {
    super(node, parent, children)
    const { railProperty: rail, railImageProperty: image, imageScreens } = node
    this.sizeIndex = sizeIndex
    this.opcItemsLimit = rail.railItemsLimit || Number.MAX_SAFE_INTEGER
    this.opcPresentShowMore = rail.presentShowMore ?? false
    this.showMoreItem = toShowMoreItem(node)
    this.groupBy = node.groupBy ?? ''
    this.specialWidgetType = node.specialWidgetType
    this.railImageProperty = image
    this.railHeight = (image.assetImageHeight ?? 0) * sizeIndex
    this.imageHeight = imageScreens.imageHeight
    this.imageHeightCompact = imageScreens.imageHeightCompact
    this.imageHeightMedium = imageScreens.imageHeightMedium
    this.isTopShelf = rail.showTopShelfRailUi ?? false
    this.recordingExpirationBoundary = rail.recordingExpirationBoundary
    this.newEpisodeBadgeDays = rail.newEpisodeBadgeDays
    this.ratingProvider = Object.values(RatingProviderEnum).find(provider => provider === rail.ratingProvider)
    this.presentRating = rail.presentRating ?? false
    this.presentRatingSourceLogo = rail.presentRatingSourceLogo ?? false
    this.presentEntitlementIndicator = rail.presentEntitlementIndicator ?? false
    this.presentFavoriteIndicator = rail.presentFavoriteIndicator ?? false
    this.defaultChannel = rail.defaultChannel
    this.parentalPinProtected = node.parentalPinProtected
  }

  /** Width of a card's image, in layout units. */
  get itemDefaultWidth() {
    return getWidthByHeight(this.railHeight, getRailRatio(this.railImageProperty))
  }

  /** The card image for an item's `data`. A placeholder gets only the size. */
  itemImage(record?: { metas?: PlainMetas; images?: ImageMap } | { assetId: number }): RailImage {
    if (!record || !('metas' in record) || !record.metas)
      return { height: this.railHeight, width: this.itemDefaultWidth }
    const findImage = this.railImageProperty.assetPresentationImageType ? findRailImageV3 : findRailImageV2
    return findImage(record, { ...this.railImageProperty, sizeIndex: this.sizeIndex })
  }

  getRating({ data }: { data: { metas?: PlainMetas } }): AssetRating | undefined {
    const { ratingProvider, presentRating, presentRatingSourceLogo } = this
    if (!ratingProvider || !presentRating) return undefined
    const stars = data.metas?.[ratingMetaKeys[ratingProvider]]
    return stars ? { ratingProvider, presentRatingSourceLogo, stars: String(stars) } : undefined
  }
}
