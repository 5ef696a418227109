import {
  AssetPresentationFormEnum,
  AssetPresentationRatioEnum,
  AssetStructEnum,
} from '../../foundation/constants/assets'
import { DisplayType, MAX_EPG_PERIOD } from '../../foundation/constants/categoryTree'
import type { CategoryMetas, CategoryTags } from './CategoryMetadata'
import type { UiDesignElements } from './designElements'
import type { MergedCategory } from './MergedCategory'

const toRailImageProperty = (metas: CategoryMetas, tags: CategoryTags) => ({
  /** In layout units; the pictures themselves are larger. */
  assetImageHeight: metas.asset_image_height,
  /** When it is set, each asset's own metas may choose its picture. */
  assetImageSource: tags.asset_image_source,
  assetPresentationRatio: String(tags.asset_presentation_ratio || AssetPresentationRatioEnum['1x1']),
  assetPresentationImageType: metas.asset_presentation_image_type,
  channelPresentationImageType: metas.channel_presentation_image_type,
})

const toLink = (metas: CategoryMetas, tags: CategoryTags) => ({
  typeOfAppLink: tags.type_of_app_link,
  inAppLink: metas.in_app_link,
  targetGridCategoryId: metas.target_grid_category_id,
  attachedCollectionId: metas.attached_collection_id,
  displayType: tags.display_type || DisplayType.text,
})

const toRailProperty = (metas: CategoryMetas, tags: CategoryTags) => ({
  presentEntitlementIndicator: metas.present_entitlement_indicator,
  presentFavoriteIndicator: metas.present_favorite_indicator || false,
  presentShowMore: metas.present_show_more,
  presentCurrentPrograms: metas.present_current_programs,
  railItemsLimit: metas.rail_items_limit,
  assetPresentationForm: tags.asset_presentation_form,
  presentRating: metas.present_rating || false,
  ratingProvider: metas.rating_provider,
  presentRatingSourceLogo: metas.present_rating_source_logo || false,
  /** Seconds between refreshes of the current programmes. */
  programRefreshFrequency: metas.program_refresh_frequency || 300,
  channelPresentationImageType: metas.channel_presentation_image_type,
  defaultChannel: metas.default_channel || 0,
  showTopShelfRailUi: metas.show_top_shelf_rail_ui || false,
  recordingExpirationBoundary: metas.recording_expiration_boundary || 10,
  newEpisodeBadgeDays: metas.new_episode_badge_days || 7,
  seriesTypeScheduledRecordingsRailTitle: metas.series_type_scheduled_recordings_rail_title || '',
  enableFilterByEntitlement: metas.enable_filter_by_entitlement || false,
})

const toSubpageProperty = (metas: CategoryMetas, lists: MergedCategory['originTags']) => ({
  addonCollectionId: metas.addon_collection,
  allowCancellation: metas.allow_cancellation,
  externalPortalUrl: metas.external_portal_url,
  heroCollectionId: metas.hero_collection,
  hidePrices: metas.hide_prices,
  userTypeDenialListForUiComponents: lists.user_type_denial_list_for_ui_components,
  deviceBrandDenialListForUiComponents: lists.device_brand_denial_list_for_ui_components,
  purchaseDeviceBrandDenialList: lists.purchase_device_brand_denial_list,
  notApplicableCollectionId: metas.not_applicable_collection,
  showManageDevicesButton: metas.show_manage_devices_button || false,
  /** Seconds. */
  concurrencyPlayerErrorTtl: metas.concurrency_player_error_ttl || 10,
  concurrencyBuymore: metas.concurrency_buymore || false,
})

const toEpgProperty = (metas: CategoryMetas, tags: CategoryTags, { originTags, unifiedChannels }: MergedCategory) => ({
  /** Hour of the day. */
  primeTime: metas.prime_time || 20,
  filters: unifiedChannels,
  orderBatches: originTags.linear_channels_batches_presentation_order,
  presentationForm: tags.asset_presentation_form || AssetPresentationFormEnum.landscape,
  presentationRatio: tags.asset_presentation_ratio || AssetPresentationRatioEnum['16x9'],
  assetPresentationImageType: metas.asset_presentation_image_type,
  /** Days. */
  maxEpgDateBackward: metas.max_epg_date_backward || MAX_EPG_PERIOD,
  maxEpgDateForward: metas.max_epg_date_forward || MAX_EPG_PERIOD,
  zapperShowDurationInSeconds: metas.zapper_show_duration_in_seconds || 5,
})

const toBoundary = (hours: number | string | undefined) => {
  const boundary = hours === '' ? Number.NaN : Number(hours ?? Number.NaN)
  return Number.isNaN(boundary) ? undefined : boundary
}

interface DetailsPageProperty {
  /** The asset type that the page shows: one of `AssetStructEnum`. */
  struct: string
  presentationRatio: string
  imageHeight: number
  imageWidth: number
  assetPresentationImageType?: number
  /** Hours before a rental's end from which its badge shows. */
  rentalBadgeBoundary?: number
  /** Only on the root. */
  externalPortalUrl?: string
}

const toDetailsPageProperty = (metas: CategoryMetas, tags: CategoryTags): DetailsPageProperty => ({
  struct: String(metas.asset_struct || AssetStructEnum.default),
  presentationRatio: tags.asset_presentation_ratio || AssetPresentationRatioEnum['16x9'],
  imageHeight: Number(metas.asset_image_height) || 0,
  imageWidth: 0,
  assetPresentationImageType: metas.asset_presentation_image_type,
  rentalBadgeBoundary: toBoundary(metas.rental_badge_boundary),
})

/** A node's properties from its own metas and tags. Most defaults also replace 0 and the empty string. */
export const toNodeProperties = (node: MergedCategory) => {
  const metas = node.metas as CategoryMetas
  const tags = node.tags as CategoryTags
  const { originTags } = node
  return {
    /** One of `UIDAStructureTypeEnum`, the subtype of `UIDAPresentationTypeEnum`. */
    type: tags.UIDA_structure_type,
    subtype: tags.UIDA_presentation_type,
    displayName: metas.display_name || '',
    id: node.id,
    referenceId: node.referenceId || String(node.id),
    name: node.name,
    anchors: tags.anchors || [],
    images: node.images,
    /** Ids of the collections that fill it. */
    channels: node.channels,
    parentalPinProtected: Boolean(metas.parental_pin_protected),
    parentalAgeGroups: metas.parental_age_groups,
    presentPlayer: metas.present_player,
    groupBy: metas.group_by,
    hideLogoutButton: metas.display_logout_button || false,
    recommendationFields: originTags.recommendation_fields || [],
    railImageProperty: toRailImageProperty(metas, tags),
    link: toLink(metas, tags),
    railProperty: toRailProperty(metas, tags),
    subpageProperty: toSubpageProperty(metas, originTags),
    epgProperty: toEpgProperty(metas, tags, node),
    assetDetailsPageProperty: toDetailsPageProperty(metas, tags),
    asideProperty: {
      presentEntitlementIndicator: metas.present_entitlement_indicator,
      presentFavoriteIndicator: metas.present_favorite_indicator,
      presentRating: metas.present_rating,
      ratingProvider: metas.rating_provider,
      presentRatingSourceLogo: metas.present_rating_source_logo,
    },
    continueWatchingProperty: {
      statusEqual: tags.statusEqual || 'all',
      /** Asset types, joined by commas. */
      typeIn: metas.typeIn,
      useSuppress: metas.use_suppress,
    },
    channelApiSearchMeta: {
      searchChannelPackagePhrase: metas.search_channel_package_phrase,
      searchChannelPhrase: metas.search_channel_phrase,
    },
    mostWatched: {
      presentMostWatchedCount: metas.present_X_most_watched_count || 0,
      /** Weeks. */
      presentMostWatchedPeriod: metas.present_X_most_watched_period || 4,
    },
    searchProperty: {
      endSearchTimeInMilliseconds: metas.end_search_time_in_milliseconds || 0,
      recommendationsCollectionId: metas.recommendations_collection_id || 0,
      searchMainDiscoveryAttributes: tags.search_main_discovery_attributes || [],
      maxNumbersOfHistorySearchList: metas.max_numbers_of_history_search_list || 0,
      sortingType: metas.sorting_type,
    },
    imageScreens: {
      imageHeight: metas.image_height || metas.asset_image_height,
      imageHeightCompact: metas.image_height_compact || metas.image_height || metas.asset_image_height,
      imageHeightMedium: metas.image_height_medium || metas.image_height || metas.asset_image_height,
    },
  }
}

/** One page, menu, rail or widget, as stores and screens read it. */
export interface CategoryNode extends ReturnType<typeof toNodeProperties> {
  /** The filter for its assets, inherited clauses included. */
  aggregatedWSQL: string
  /** Colours, fonts and button styles, inherited ones included. */
  uiDesignElements: UiDesignElements
  children: CategoryNode[]
  /** Grids add `isGroupedGrid`: one card stands for a whole series. */
  railProperty: ReturnType<typeof toRailProperty> & { isGroupedGrid?: boolean }
  /** Only on the nodes that the search page makes. */
  specialWidgetType?: SpecialWidgetTypeEnum
  /** Personal lists that feed a recommendations rail, joined by commas. */
  partnerListTypeIn?: number | string
}

/** Kinds of rails that the search page makes without a node. */
export enum SpecialWidgetTypeEnum {
  recommendations = 'recommendations',
  search = 'search',
  cast = 'cast',
  logo = 'logo',
}
