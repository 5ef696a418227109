import type { RevudaWatchStatus } from '../../../service-client/types/viewer'

/** The layout metas of a category node, named as the service sends them. Design and filter metas are read elsewhere. */
export interface CategoryMetas {
  addon_collection?: number
  allow_cancellation?: boolean
  asset_image_height?: number
  asset_presentation_image_type?: number
  asset_struct?: string
  attached_collection_id?: number
  channel_presentation_image_type?: number | string
  concurrency_buymore?: boolean
  concurrency_player_error_ttl?: number
  default_channel?: number
  display_logout_button?: boolean
  display_name?: string
  enable_filter_by_entitlement?: boolean
  end_search_time_in_milliseconds?: number
  external_portal_url?: string
  group_by?: string
  hero_collection?: number
  hide_prices?: boolean
  image_height?: number
  image_height_compact?: number
  image_height_medium?: number
  in_app_link?: string
  max_epg_date_backward?: number
  max_epg_date_forward?: number
  max_numbers_of_history_search_list?: number
  new_episode_badge_days?: number
  not_applicable_collection?: number
  parental_age_groups?: string
  parental_pin_protected?: boolean
  present_X_most_watched_count?: number
  present_X_most_watched_period?: number
  present_current_programs?: boolean
  present_entitlement_indicator?: boolean
  present_favorite_indicator?: boolean
  present_player?: boolean
  present_rating?: boolean
  present_rating_source_logo?: boolean
  present_show_more?: boolean
  prime_time?: number
  program_refresh_frequency?: number
  rail_items_limit?: number
  rating_provider?: string
  recommendations_collection_id?: number
  recording_expiration_boundary?: number
  rental_badge_boundary?: number | string
  search_channel_package_phrase?: string
  search_channel_phrase?: string
  series_type_scheduled_recordings_rail_title?: string
  show_manage_devices_button?: boolean
  show_top_shelf_rail_ui?: boolean
  sorting_type?: string
  target_grid_category_id?: string
  typeIn?: string
  use_suppress?: boolean
  zapper_show_duration_in_seconds?: number
}

/** Tags that hold one text; with several values such a tag is a list. */
export interface CategoryTags {
  UIDA_presentation_type?: string
  UIDA_structure_type?: string
  anchors?: string | string[]
  asset_image_source?: string
  asset_presentation_form?: string
  asset_presentation_ratio?: string
  display_type?: string
  search_main_discovery_attributes?: string | string[]
  statusEqual?: `${RevudaWatchStatus}`
  type_of_app_link?: string
}
