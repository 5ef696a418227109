/*
 * Describes the raw configuration between the service's answer and `toDmsRecord`, which renames
 * the fields and fills in defaults. The types are a claim about the served JSON and check nothing
 * at run time, so the converters still allow for texts in place of numbers and objects in place of
 * lists. Nulls aren't declared because `getDms` drops them before the conversion. The addresses of
 * dictionaries aren't declared either: they are found by the beginning of their keys.
 */
import type { BitrateLimitationMode, FilesFormat, MACType, MediaType, PINType, PinStructure } from './vocabulary'

/** What the operator's service serves under "params", with its own spellings. Nearly every field is optional. */
export interface ServedConfiguration {
  /**
   * Required: `getDms` refuses a document without `RestGW`, which becomes the record's
   * `endpointUrl`.
   */
  Gateways: { RestGW: string }
  /**
   * Required. The record also holds this map turned round, so two names with the same number would
   * leave only the later one there.
   */
  MediaTypes: Partial<Record<MediaType, number | string>>
  /**
   * Required. A role with a single text is read like a list of one.
   */
  FilesFormat: Partial<Record<FilesFormat, string | string[]>>

  analytics?: {
    externalKey?: string
    /** Single-key records: {plugin name: {config}}. */
    plugins?: Record<string, { config?: Record<string, unknown> }>[]
    /** What switches an event on; a heartbeat also has a period in milliseconds. */
    events?: Record<string, unknown>
  }
  bg_video?: string | number
  CKEY?: string
  clientId?: string
  /**
   * Milliseconds. A missing value or 0 becomes 125, separately for each of the two.
   */
  ui?: { DEFAULT_THROTTLE_TIMEOUT?: number; EPG_THROTTLE_TIMEOUT?: number }
  binge_watching?: {
    enable_next_episode?: boolean
    /**
     * The one switch of this section that counts as on when it is missing.
     */
    enable_binge_watching_ui?: boolean
    enable_automatic_next_episode?: boolean
    /**
     * Seconds, like the three times below. A text such as "12" is read as a number, and what gives
     * no number becomes 7.
     */
    automatic_next_episode_start_time?: number | string
    next_episode_max_countdown_time?: number | string
    skip_intro_max_countdown_time?: number | string
    skip_recap_max_countdown_time?: number | string
  }
  bitrate_limitation_management?: {
    bitrate_limit_set_by?: BitrateLimitationMode | `${BitrateLimitationMode}`
    user_allowed_to?: boolean
    /** Megabits per second, as in the settings by the name of a quality. */
    bitrate_limit?: number
    local_vq_settings?: Record<string, { top_range_bitrate: number }>
  }
  loading_screen?: { company_logo_url?: string; loading_animation_url?: string; loading_bg_color?: string }
  /**
   * Becomes 3 when it is missing or 0.
   */
  consecutive_request_failures_limit?: number
  MulticastParams?: {
    HEVC_CAPABLE?: boolean
    WVCAS_CAPABLE?: boolean
    multicast_endpoint?: string
    multicast_indication_key?: string
    MULTICAST_PAUSE_RESUME_ABR_THRESHOLD?: number
  }
  /**
   * Seconds; 10 when missing or 0.
   */
  server_time_out?: number
  ForcedUpdateURL?: Record<string, string>
  isforceupdate?: boolean
  sentry?: Record<string, unknown>
  RootCategoryID?: number
  e2eRootCategoryID?: number
  apiVersion?: string
  pingServerUrl?: string
  staticAssetsUrl?: string
  tutorial_video_url?: string
  Suggested_recalculation_period?: number
  Suggested_calculation_by_last_x_items?: number
  upgrade_window_start_time?: string
  upgrade_window_end_time?: string
  personallist_enums?: {
    saved_interest_items_list?: number | string
    chosen_search_list?: number | string
    personal_list?: number | string
  }
  show_cast_and_crew_in_search?: boolean
  PlayerSettings?: {
    SCRIPT_ID?: string
    ui_config_id?: number | string
    /**
     * Required as soon as `PlayerSettings` is served: the conversion calls `replace` on it, so the
     * whole load fails without it. Its first "{ui_config_id}" gives way to the id above.
     */
    SCRIPT_URL: string
    Youbora?: { AccountCode?: string }
    MediaEntryCacheConfig?: {
      allowMediaEntryCaching?: boolean
      maxMediaEntryCacheSize?: number
      timeoutMs?: number
    }
    Broadpeak?: Record<string, unknown>
    WarmupUrls?: string[]
    NetworkSettings?: Record<string, unknown>
    OttAnalytics?: Record<string, unknown>
    LowLatencyConfig?: Record<string, unknown>
  }
  GDPR?: {
    cookies_policy_url?: string
    useCustomCustomerCookiesPopup?: boolean
    useExternalPopup?: boolean
    externalPopupScriptUrl?: string
  }
  breloProxy?: string
  wrong_pin_tries_limit?: number
  wrong_pin_timeout?: number
  /**
   * An empty text is kept as served; only an absent one becomes a week.
   */
  playable_Catchup_Buffer?: string
  /** Each entry is named like the meta that holds an asset's rating. */
  rating?: ({ name: string } & Record<string, unknown>)[]
  /**
   * The name of a key of the remote control, and the page that it opens.
   */
  rcu_settings?: Record<string, string>
  launchDarkly?: { sdk?: string; mobile?: string }
  slow_connection_sampling_period?: number
  deviceFamilyId?: number
  app_info_serial_type?: string
  temporary_params?: {
    end_voice_search_time_in_sec?: number
    purchase_subscription_device_brand_denial_list?: (number | string)[]
    purchase_ppv_device_brand_denial_list?: (number | string)[]
    more_plan_collection?: number
    /**
     * Counts as on when it is missing, so it takes a served false to turn it off.
     */
    filter_lower_subscription?: boolean
  }
  /**
   * A list that comes as an object is left out of the record, while an empty list stays.
   */
  SubscriptionIds?: { Adults?: string[]; FastForward?: string[] }
  AdultsConfigurations?: Record<string, unknown>
  /**
   * Seconds; 600 when missing or 0.
   */
  fastForwardEntitlement?: { MinFFEntitlementCheckIntervalSec?: number }
  MosaicInfo?: {
    isMosaicSupported?: boolean
    mosaic_split_view_enabled?: boolean
    MosaicPlayerRandomSecondsTime?: number
  }
  silentLoginSettings?: {
    LoginTypeID?: string
    PINType?: (PINType | `${PINType}`)[]
    MACType?: MACType | `${MACType}`
    Structure?: (PinStructure | `${PinStructure}`)[]
  }
  prePaidUserId?: number | string
  /**
   * By the provider's name. Fields of a provider that `normalizingProviderData` doesn't name don't
   * reach the record.
   */
  providers?: Record<string, object>
  epg_tv_timeline_in_minutes?: number
  GridCharacteristics?: { GRID_TYPES?: string[]; GROUP_BY_VALUE?: string }
  searchCharacteristics?: { GROUP_BY_VALUE?: string }
  MigrationSection?: {
    /** The earlier software's names of languages, for the application's texts and for the player. */
    AppLanguageCodes?: Record<string, string>
    PlayerLanguageCodes?: { code: string; key: string }[]
    isBGMigrationCheckNeeded?: boolean
    isSTBMigrationOperation?: boolean
    wrongAppAnalyticsUrl?: string
    stbMigrationUrl?: string
    openTizenLegacyApp?: string
    openTizenStore?: string
    openWebOSLegacyApp?: string
    openAndroidLegacyApp?: string
    openGoogleStore?: string
    openAppleLegacyApp?: string
    openAppStore?: string
  }
  exponea?: {
    enable?: boolean
    endpointsUiUrl?: string
    authorization?: string
    defaultDisplayTimeInSeconds?: number
  }
  /**
   * Minutes, while the record holds milliseconds: 2 becomes 120,000, and a missing value counts as
   * 5 minutes.
   */
  livePlaybackBufferFetching?: number
}
