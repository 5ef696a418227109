/*
 * Turns the configuration as the service spells it into the one record that the application reads.
 * `getDms` calls `toDmsRecord` after it has checked the gateway and dropped the nulls. Small
 * converters settle the shapes that vary: one text or a list, a number or a text, a list or an
 * empty object. They keep no state and don't catch errors, so a throw in one of them means that
 * there is no record at all, and `getDms` reports a failed load.
 */
import { MINUTE_MS } from '../constants/durations'
import { generateMenuItem, type MenuItem } from '../menuItems/menuItem'
import { normalizingProviderData, prepareProviders } from './providers'
import type { ServedConfiguration } from './ServedConfiguration'
import type { FilesFormat, MediaType } from './vocabulary'

/** Seconds. */
export const DEFAULT_SERVER_TIMEOUT = 10
/** A week in seconds, as text like the served value. */
export const DEFAULT_PLAYABLE_CATCHUP_BUFFER = '604800'

/**
 * Stands in for the four times of `bingeWatching` by way of `toSeconds`.
 */
const DEFAULT_COUNTDOWN_S = 7

/**
 * Gives the values from `Object.entries` a type. It is an assertion and checks nothing:
 * `toTranslationLinks` picks its entries by key alone and takes it on trust that the values are
 * texts.
 */
type Entries<V> = [name: string, value: V][]

/** The pages that keys of the remote control open. */
export const prepareRcuSettings = (pages: Record<string, string>): Record<string, MenuItem> =>
  Object.fromEntries(
    Object.entries(pages).map(([key, page]) => [
      key,
      generateMenuItem('page', page, undefined, page, `${page}_MenuItem`),
    ]),
  )

/**
 * Gives each role a list, so readers needn't tell the two served forms apart. Wrapping and
 * flattening one level does it: "B" becomes ["B"], and ["A", "mpegdash"] comes out as it was, in
 * the same order. Throws when the section is missing, since `Object.entries` takes no undefined.
 */
const toFilesFormat = (served: ServedConfiguration['FilesFormat']) =>
  Object.fromEntries(
    (Object.entries(served) as Entries<string | string[]>).map(([role, types]) => [role, [types].flat()]),
  ) as Partial<Record<FilesFormat, string[]>>

/**
 * Turns the map round, from {Movie: 324, Episode: 325} to {"324": "Movie", "325": "Episode"}.
 * Object keys are texts, so a lookup works with 324 as well as "324". If two names share a number,
 * the later entry wins. Like `toFilesFormat`, it throws when its section is missing.
 */
const toMediaTypeNames = (served: ServedConfiguration['MediaTypes']) =>
  Object.fromEntries(Object.entries(served).map(([name, type]) => [String(type), name])) as Record<string, MediaType>

/** The addresses of dictionaries: "dictionary_url" is the default one, "dictionary_url_" and a code that of a language. */
const toTranslationLinks = (served: object) =>
  Object.fromEntries((Object.entries(served) as Entries<string>).filter(([key]) => key.startsWith('dictionary_url')))

/**
 * "12" gives 12. Both "abc" and undefined give NaN, which is falsy and so becomes 7. A served 0
 * becomes 7 as well, so these times can't be set to zero.
 */
const toSeconds = (served: number | string | undefined) => Number(served) || DEFAULT_COUNTDOWN_S

/** A back office may write an empty list as an object. */
const toList = <T>(served: readonly T[] | undefined) => (Array.isArray(served) ? (served as T[]) : undefined)

/**
 * "5" gives 5. The check comes first because `Number(undefined)` is NaN, and readers should find
 * undefined for a list that isn't configured. An empty text and 0 count as not configured too.
 */
const toListNumber = (served: number | string | undefined) => (served ? Number(served) : undefined)

/**
 * Regroups the player's section under the application's names. The nested sections from
 * `broadpeak` on are handed over as served, with their own spellings inside.
 */
const toPlayerSettings = (served: ServedConfiguration['PlayerSettings']) => {
  // Without the section the result is an empty object, so `playerSettings` itself is always there
  // but each of its fields may be missing. A null would pass this check and fail on the next line;
  // `getDms` has removed nulls by then, and another caller has to do the same.
  if (typeof served !== 'object') return {}
  // The id is needed twice: as `uiConfigId`, in the type it was served in, and as text within the
  // script's address.
  const { ui_config_id, MediaEntryCacheConfig: cache } = served
  // With a text as its pattern, `replace` changes the first placeholder and leaves others alone.
  // The replacement is a function because "$&" in a plain replacement text has a special meaning:
  // with that id, "a/{ui_config_id}/b/{ui_config_id}" must become "a/$&/b/{ui_config_id}". Without
  // an id the placeholder is simply removed. A missing `SCRIPT_URL` throws here.
  return {
    scriptId: served.SCRIPT_ID,
    uiConfigId: ui_config_id,
    scriptUrl: served.SCRIPT_URL.replace('{ui_config_id}', () => String(ui_config_id ?? '')),
    youbora: { accountCode: served.Youbora?.AccountCode },
    mediaEntryCacheConfig: {
      allowMediaEntryCaching: cache?.allowMediaEntryCaching,
      maxMediaEntryCacheSize: cache?.maxMediaEntryCacheSize,
      timeoutMs: cache?.timeoutMs,
    },
    broadpeak: served.Broadpeak,
    warmupUrls: served.WarmupUrls,
    networkSettings: served.NetworkSettings,
    ottAnalytics: served.OttAnalytics,
    lowLatencyConfig: served.LowLatencyConfig,
  }
}

/**
 * The operator's configuration as the application reads it. Mind the defaults: most step in for any empty value (`||`),
 * a few only for an absent one (`??`). Fails when a required key is missing.
 */
export const toDmsRecord = (served: ServedConfiguration) => {
  // Each of these sections may be undefined, hence the `?.` at their uses: a missing section then
  // gives the same values as an empty one. For `binge` that means the interface is on, as
  // `undefined ?? true` is true, while the other two switches are off.
  const binge = served.binge_watching
  // `localVqSettings` falls back to an empty object, so that `DmsStore` can list and sort the
  // qualities without a check of its own.
  const bitrate = served.bitrate_limitation_management
  const multicast = served.MulticastParams
  // `filterLowerSubscription` needs `??`: with `||` a served false would turn into true. The two
  // denial lists become empty lists when something other than a list is served.
  const temporary = served.temporary_params
  // Spreading undefined adds nothing, so `adults` and `fastForward` exist only where a real list
  // was served: {Adults: {}} gives no key, and an empty list gives an empty list. Readers must
  // allow for a missing key.
  const subscriptions = served.SubscriptionIds
  const mosaic = served.MosaicInfo
  // Passed on without defaults: the object is there in any case, its four fields may be undefined.
  const silentLogin = served.silentLoginSettings
  // These fields get no defaults either. `playerLanguageCodes` is undefined, not empty, when no
  // list was served.
  const migration = served.MigrationSection
  // Sections taken over whole, such as `analytics`, `sentry` and `mediaTypes`, are the same
  // objects that were passed in, not copies, so changing them in the record changes the input as
  // well. Before you swap `||` and `??` on a field, check what 0, false and an empty text mean
  // there. Times differ in unit from field to field: `livePlaybackBufferFetching` is multiplied
  // out from minutes, so 2 gives 120,000 and a missing value 300,000, while `serverTimeOut` stays
  // in seconds.
  return {
    analytics: served.analytics,
    bgVideo: served.bg_video,
    /** The key that logins are signed with: never log it. */
    CKEY: served.CKEY || '',
    clientId: served.clientId || '',
    /** Milliseconds in which further presses of a key don't count. */
    ui: {
      defaultThrottleTimeout: served.ui?.DEFAULT_THROTTLE_TIMEOUT || 125,
      epgThrottleTimeout: served.ui?.EPG_THROTTLE_TIMEOUT || 125,
    },
    /** Times in seconds. */
    bingeWatching: {
      enableNextEpisode: Boolean(binge?.enable_next_episode),
      enableBingeWatchingUi: Boolean(binge?.enable_binge_watching_ui ?? true),
      enableAutomaticNextEpisode: Boolean(binge?.enable_automatic_next_episode),
      automaticNextEpisodeStartTime: toSeconds(binge?.automatic_next_episode_start_time),
      nextEpisodeMaxCountdownTime: toSeconds(binge?.next_episode_max_countdown_time),
      skipIntroMaxCountdownTime: toSeconds(binge?.skip_intro_max_countdown_time),
      skipRecapMaxCountdownTime: toSeconds(binge?.skip_recap_max_countdown_time),
    },
    /** Megabits per second. */
    bitrateLimitationManagement: {
      bitrateLimitSetBy: bitrate?.bitrate_limit_set_by,
      userAllowedTo: bitrate?.user_allowed_to || false,
      bitrateLimit: bitrate?.bitrate_limit,
      localVqSettings: bitrate?.local_vq_settings || {},
    },
    companyLogoUrl: served.loading_screen?.company_logo_url,
    consecutiveRequestFailuresLimit: served.consecutive_request_failures_limit || 3,
    /** Per role, the types of media files that play it, and how it is delivered. */
    filesFormat: toFilesFormat(served.FilesFormat),
    multicastParams: {
      HEVCCapable: multicast?.HEVC_CAPABLE,
      WVCASCapable: multicast?.WVCAS_CAPABLE,
      multicastEndpoint: multicast?.multicast_endpoint,
      multicastIndicationKey: multicast?.multicast_indication_key,
      /** Seconds. */
      multicastPauseResumeABRThreshold: multicast?.MULTICAST_PAUSE_RESUME_ABR_THRESHOLD,
    },
    endpointUrl: served.Gateways.RestGW,
    /** Seconds. */
    serverTimeOut: served.server_time_out || DEFAULT_SERVER_TIMEOUT,
    forcedUpdateURLObject: served.ForcedUpdateURL,
    isForceUpdate: served.isforceupdate,
    sentry: served.sentry,
    loadingAnimationUrl: served.loading_screen?.loading_animation_url,
    loadingBgColor: served.loading_screen?.loading_bg_color,
    /** The operator's numbers by the logical name. They may be texts: compare them as texts. */
    mediaTypes: served.MediaTypes,
    mediaTypesValue: toMediaTypeNames(served.MediaTypes),
    rootCategoryID: served.RootCategoryID,
    apiVersion: served.apiVersion,
    pingServerUrl: served.pingServerUrl,
    /** Takes the place of `rootCategoryID` when set. */
    e2eRootCategoryID: served.e2eRootCategoryID,
    staticAssetsUrl: served.staticAssetsUrl,
    tutorialVideoAssetId: served.tutorial_video_url,
    /** Days. */
    suggestedRecalculationPeriod: served.Suggested_recalculation_period,
    suggestedCalculationByLastXItems: served.Suggested_calculation_by_last_x_items,
    /** Hours, a colon and minutes. */
    upgradeWindowStartTime: served.upgrade_window_start_time,
    upgradeWindowEndTime: served.upgrade_window_end_time,
    savedInterestItemsList: toListNumber(served.personallist_enums?.saved_interest_items_list),
    chosenSearchList: toListNumber(served.personallist_enums?.chosen_search_list),
    personalList: toListNumber(served.personallist_enums?.personal_list),
    showCastAndCrewInSearch: served.show_cast_and_crew_in_search || false,
    translationLinks: toTranslationLinks(served),
    playerSettings: toPlayerSettings(served.PlayerSettings),
    useCustomCustomerCookiesPopup: served.GDPR?.useCustomCustomerCookiesPopup || false,
    breloProxy: served.breloProxy,
    wrongPinTriesLimit: served.wrong_pin_tries_limit,
    /** Seconds. */
    wrongPinTimeout: served.wrong_pin_timeout,
    /** Seconds, as text. */
    playableCatchupBuffer: served.playable_Catchup_Buffer ?? DEFAULT_PLAYABLE_CATCHUP_BUFFER,
    ratingMap: toList(served.rating) || [],
    rcuSettings: prepareRcuSettings(served.rcu_settings ?? {}),
    /** Keys of the feature-flag service. */
    launchDarkly: { sdk: served.launchDarkly?.sdk, mobile: served.launchDarkly?.mobile },
    /** Seconds. */
    slowConnectionSamplingPeriod: served.slow_connection_sampling_period,
    deviceFamilyId: served.deviceFamilyId,
    appInfoSerialType: served.app_info_serial_type,
    temporaryParams: {
      endVoiceSearchTimeInSec: temporary?.end_voice_search_time_in_sec || 0,
      /** Device brands that may not buy. */
      subscriptionDenialList: toList(temporary?.purchase_subscription_device_brand_denial_list) || [],
      ppvDenialList: toList(temporary?.purchase_ppv_device_brand_denial_list) || [],
      morePlanCollection: temporary?.more_plan_collection,
      filterLowerSubscription: temporary?.filter_lower_subscription ?? true,
    },
    subscriptionIds: {
      ...(toList(subscriptions?.Adults) && { adults: subscriptions?.Adults }),
      ...(toList(subscriptions?.FastForward) && { fastForward: subscriptions?.FastForward }),
    },
    adultsConfigurations: served.AdultsConfigurations,
    minFFEntitlementCheckIntervalSec: served.fastForwardEntitlement?.MinFFEntitlementCheckIntervalSec || 600,
    mosaicInfo: {
      isMosaicSupported: mosaic?.isMosaicSupported || false,
      mosaicSplitViewEnabled: mosaic?.mosaic_split_view_enabled || false,
      mosaicPlayerRandomSecondsTime: mosaic?.MosaicPlayerRandomSecondsTime || 180,
    },
    silentLoginSettings: {
      loginTypeID: silentLogin?.LoginTypeID,
      pinType: silentLogin?.PINType,
      macType: silentLogin?.MACType,
      structure: silentLogin?.Structure,
    },
    prePaidUserId: served.prePaidUserId,
    providers: prepareProviders(served.providers ?? {}, normalizingProviderData),
    /** Programme time that one screen width of the guide shows on television. */
    epgTvTimelineInMinutes: served.epg_tv_timeline_in_minutes || 210,
    GridCharacteristics: {
      /** Reference ids of the grids that show groups. */
      GRID_TYPES: toList(served.GridCharacteristics?.GRID_TYPES) || [],
      GROUP_BY_VALUE: served.GridCharacteristics?.GROUP_BY_VALUE || 'name',
    },
    searchCharacteristics: { GROUP_BY_VALUE: served.searchCharacteristics?.GROUP_BY_VALUE || '' },
    appLanguageCodes: migration?.AppLanguageCodes,
    playerLanguageCodes: toList(migration?.PlayerLanguageCodes),
    isBGMigrationCheckNeeded: migration?.isBGMigrationCheckNeeded,
    isSTBMigrationOperation: migration?.isSTBMigrationOperation,
    wrongAppAnalyticsUrl: migration?.wrongAppAnalyticsUrl,
    stbMigrationUrl: migration?.stbMigrationUrl,
    openTizenLegacyApp: migration?.openTizenLegacyApp,
    openTizenStore: migration?.openTizenStore,
    openWebOSLegacyApp: migration?.openWebOSLegacyApp,
    openAndroidLegacyApp: migration?.openAndroidLegacyApp,
    openGoogleStore: migration?.openGoogleStore,
    openAppleLegacyApp: migration?.openAppleLegacyApp,
    openAppStore: migration?.openAppStore,
    exponea: {
      enable: served.exponea?.enable,
      endpointsUiUrl: served.exponea?.endpointsUiUrl,
      authorization: served.exponea?.authorization,
      defaultDisplayTimeInSeconds: served.exponea?.defaultDisplayTimeInSeconds,
    },
    /** Milliseconds. */
    livePlaybackBufferFetching: (served.livePlaybackBufferFetching || 5) * MINUTE_MS,
    gdpr: {
      cookiePolicyUrl: served.GDPR?.cookies_policy_url || '',
      useCustomCustomerCookiesPopup: served.GDPR?.useCustomCustomerCookiesPopup,
      useExternalPopup: served.GDPR?.useExternalPopup,
      externalPopupScriptUrl: served.GDPR?.externalPopupScriptUrl,
    },
  }
}

/**
 * Inferred from the returned object, so there is no second declaration to keep in step. Renaming a
 * key or changing a default above changes this type too, and with it what `DmsStore`, `QeLDms` and
 * `getDms` hand to their readers.
 */
export type DmsRecord = ReturnType<typeof toDmsRecord>
