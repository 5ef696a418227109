/** The addresses and codes of one operator's deployment. What isn't given stays empty in the document. */
export interface DmsDeployment {
  /** Ends with a slash. */
  staticAssetsUrl?: string
  /** The application's texts: without them its buttons are empty. */
  dictionaryUrl?: string
  /** Where a forced update leads. */
  storeUrls?: { iOS?: string; Android?: string; TV_LG?: string; TV_Samsung?: string }
  eulaUrl?: string
  sentryDsn?: string
  playerScriptUrl?: string
  playerUiConfigId?: string
  youboraAccountCode?: string
  cookiesPolicyUrl?: string
}

/** The account's asset type ids, by media type name. */
export type DmsMediaTypes = Record<string, number | string>

const STORES = ['iOS', 'Android', 'TV_LG', 'TV_Samsung'] as const

/** The configuration document of a new account. Other clients read it too: keep texts as texts, and the spellings. */
export const getDmsContract = (
  mediaTypes?: DmsMediaTypes,
  restGateway?: string,
  groupId?: number | string,
  rootCategoryId?: number | string,
  deployment: DmsDeployment = {},
) => ({
  FilesFormat: {
    VOD: ['WEB_Devices_Main_DASH', 'mpegdash'],
    LIVE: ['STB_Devices_Main_DASH', 'mpegdash'],
    TRAILER: ['Trailer', 'applehttp'],
  },
  Gateways: { RestGW: restGateway },
  MediaTypes: mediaTypes,
  staticAssetsUrl: deployment.staticAssetsUrl ?? '',
  ...(deployment.dictionaryUrl && { dictionary_url: deployment.dictionaryUrl }),
  isforceupdate: false,
  ForcedUpdateURL: STORES.map(store => ({ [store]: deployment.storeUrls?.[store] ?? '' })),
  upgrade_window_start_time: '12:00',
  upgrade_window_end_time: '15:00',
  error_screen_retries_before_reboot_button: '1',
  error_screen_number_of_saved_failed_requests: '2',
  slow_connection_sampling_period: 300,
  consecutive_request_failures_limit: 2,
  player_buffer_size: 30,
  bitrate_limitation_management: {
    bitrate_limit_set_by: 'user',
    local_vq_settings: {
      '4k': { top_range_bitrate: 10 },
      hd: { top_range_bitrate: 4 },
      sd: { top_range_bitrate: 1.5 },
    },
    user_allowed_to: false,
  },
  EPGUpdatesFreqHours: '5',
  GID: groupId,
  RootCategoryID: rootCategoryId,
  EULA: deployment.eulaUrl ?? '',
  apiVersion: '5.4.0.28195',
  sentry: { dsn: deployment.sentryDsn ?? '' },
  PlayerSettings: {
    SCRIPT_URL: deployment.playerScriptUrl ?? '',
    SCRIPT_ID: 'player-script',
    ui_config_id: deployment.playerUiConfigId ?? '',
    Youbora: { AccountCode: deployment.youboraAccountCode ?? '' },
  },
  ProfileInfo: {
    isProfileSupported: true,
    AvatarsFolder: '~/',
    NumberOfAvatar: 5,
    DefaulAvatarName: 'av1',
    SupportKidsProfile: 'true',
    maxParentalAgeKidsGroups: '12',
  },
  GDPR: { cookies_policy_url: deployment.cookiesPolicyUrl ?? '' },
  Suggested_recalculation_period: 1,
  Suggested_calculation_by_last_x_items: 10,
  hide_x_watched_items: 50,
  personallist_enums: { saved_interest_items_list: '3', chosen_search_list: '4', personal_list: '5' },
  loading_screen: { loading_bg_color: '#242540' },
  wrong_pin_tries_limit: 3,
  wrong_pin_timeout: 120,
})
