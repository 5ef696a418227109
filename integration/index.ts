/**
 * The integration layer for those outside it. Inside, import from the file that defines a name.
 * List each name: a bundle evaluates a file when one of its names is first used, but every `export *` at the start.
 */

import { installStores } from './container'
import { STORE_TABLE } from './storeTable'

installStores(STORE_TABLE)

export { getNow, guardServiceTime, readPictureTime } from '../service-client/core/serviceTime'
export { assetToSubscription } from './account/commerce/assetToSubscription'
export type { PurchaseResult } from './account/commerce/Checkout'
export {
  getEntitlementsList,
  getEntitlementsRecursively,
  subscriptionsCancel,
  subscriptionsGetEntitlements,
  subscriptionsGetPpvEntitlements,
} from './account/commerce/entitlements'
export {
  clearFilePrices,
  filesGetProductPrices,
  getProductPricesCache,
  priceCache,
  setProductPricesCache,
} from './account/commerce/filePrices'
export { getHouseholdPaymentMethodList } from './account/commerce/getHouseholdPaymentMethodList'
export { assetToPpv, getPpvByFileIds, getPpvList } from './account/commerce/getPpvList'
export {
  getSubscriptions,
  getSubscriptionsList,
  mediaFileGetSubscription,
  subscriptionsGetList,
  subscriptionsGetSets,
} from './account/commerce/getSubscriptions'
export {
  cancelSubscriptions,
  type EntitledSubscription,
  getPaymentMethodList,
  getSubscriptionEntitlements,
  getSubscriptionsData,
  isTypePurchased,
} from './account/commerce/householdSubscriptions'
export { abandonOrder } from './account/commerce/orders'
export {
  formatRevudaProductPrice,
  formatRevudaProductPricePpv,
  getProductList,
  getProductPrices,
  PRODUCT_PRICE_TYPES,
  subscriptionsGetProductPrices,
} from './account/commerce/productPrices'
export { addProviderPlanToSubscriptions } from './account/commerce/providerPlan'
export { type CachedPurchase, getPurchaseCache, setPurchaseCache } from './account/commerce/purchaseCache'
export type { RentalOrder, SubscriptionOrder } from './account/commerce/purchaseOrders'
export {
  createSubscriptionEntity,
  findAddonsByFileId,
  type PurchaseInfo,
  Subscription,
} from './account/commerce/Subscription'
export { SubscriptionStore } from './account/commerce/SubscriptionStore'
export { SubscriptionsRepository, SubscriptionType } from './account/commerce/SubscriptionsRepository'
export {
  collectionGetAssetList,
  collectionGetBaseAssetList,
  prepareCollectionGetAssetListWSql,
  subscriptionsGetAssets,
} from './account/commerce/subscriptionAssets'
export {
  getBaseSubscriptionCollection,
  getSubscriptionCollection,
  type SubscriptionOffer,
} from './account/commerce/subscriptionOffers'
export { TransactionStore } from './account/commerce/TransactionStore'
export {
  type TransactionHistory,
  transactionsHistory,
  transactionsHistoryRecursively,
} from './account/commerce/transactionsHistory'
export {
  type PpvPurchase,
  type SubscriptionPurchase,
  transactionsPurchase,
} from './account/commerce/transactionsPurchase'
export { addBrandToDevices, type EnrichedDevice } from './account/household/addBrandToDevices'
export { type DeviceRemoval, DeviceStore } from './account/household/DeviceStore'
export { getHousehold } from './account/household/getHousehold'
export {
  deviceBrandGetList,
  getHouseholdDevice,
  type HouseholdDeviceFields,
  householdAddDevice,
  householdGetDevice,
  householdGetDeviceList,
  householdRemoveDevice,
  removeHouseholdDevice,
} from './account/household/householdDevices'
export { householdGetPaymentGateways, householdInvokePaymentGateways } from './account/household/paymentGateways'
export { type PaymentReply, PurchaseStates, paymentClientPost } from './account/household/paymentRouter'
export {
  type PinFailure,
  pinUpdate,
  pinUpdateParental,
  pinUpdatePurchase,
  pinValidate,
  pinValidateParental,
  pinValidatePurchase,
} from './account/household/pins'
export {
  type DeviceWithStream,
  getCompoundHouseholdStreamingDeviceList,
  getStreamingDeviceList,
  householdGetDeviceListWithStreams,
  mergeDevicesWithStreamingDevices,
  type StreamingHouseholdDevice,
} from './account/household/streamingDevices'
export { purchasePinValidate } from './account/pins/checkPin'
export { getPinOwner } from './account/pins/getPinOwner'
export { LockCountdown, type LockTime } from './account/pins/LockCountdown'
export { ageThresholdValueUpdate, ParentalControlStore } from './account/pins/ParentalControlStore'
export { ParentalPinStore } from './account/pins/ParentalPinStore'
export { ParentalPinStoreDepreciated } from './account/pins/ParentalPinStoreDepreciated'
export {
  ParentalPinType,
  type PinCheck,
  type PinRefusal,
  PinValidateStatus,
  type PinValidation,
} from './account/pins/pinTypes'
export { ProvidersRepository } from './account/providers/ProvidersRepository'
export { type OperatorService, ServicesListService } from './account/services/ServicesListService'
export { ServicesStore } from './account/services/ServicesStore'
export {
  type AccessTokenPair,
  breloRefreshToken,
  getActualAccessToken,
  isValidAccessToken,
} from './account/session/accessToken'
export {
  type AppTokenSession,
  appTokenAdd,
  appTokenDelete,
  appTokenStartSession,
  userAppTokenAdd,
  userAppTokenDelete,
  userAppTokenStartSession,
} from './account/session/appToken'
export { createRenewZsMiddleware } from './account/session/createRenewZsMiddleware'
export { anonymousUserLogin } from './account/session/flows/anonymousUserLogin'
export { jwtTokenLogin } from './account/session/flows/jwtTokenLogin'
export { loginByPin } from './account/session/flows/loginByPin'
export { oAuthLogin } from './account/session/flows/oAuthLogin'
export { pinLogin } from './account/session/flows/pinLogin'
export { silentLogin } from './account/session/flows/silentLogin'
export { generateMigrationPin, generateSilentPin, type SilentLoginSettings } from './account/session/flows/silentPin'
export { type OperatorLogin, usernamePasswordLogin } from './account/session/flows/usernamePasswordLogin'
export { getFormatedMacAddress } from './account/session/getFormatedMacAddress'
export { CODE_VERIFIER_MS, type LoginRequest, LoginStore } from './account/session/LoginStore'
export { LOGIN_FEATURES, LOGIN_FORM_TYPE, LOGIN_METHOD, makeKey } from './account/session/loginMethods'
export {
  type AuthorizationCode,
  checkNalogToken,
  type DeviceAuthorization,
  type DeviceToken,
  formatConfigData,
  getAuthDevice,
  getOAuthToken,
} from './account/session/oAuth'
export { getServicesTokenByUsernameAndPassword, type OperatorToken } from './account/session/operatorToken'
export {
  type AccessTokenLogin,
  anonymousLogin,
  type Credentials,
  getUser,
  type LoginRecord,
  loginByAccessToken,
  logoutOttUser,
  ottUserLogout,
  userLogin,
  userLoginWithExtraParams,
  userLoginWithPin,
} from './account/session/ottUser'
export { repeatSilentLogin } from './account/session/repeatSilentLogin'
export { revokeSession, sessionRevoke } from './account/session/revokeSession'
export { type SignInSettings, setSignInSettings } from './account/session/signInSettings'
export {
  type LoginSignature,
  type SignatureRequest,
  type SignMethod,
  signingCertificate,
} from './account/session/signingCertificate'
export { brelouserResetPassword, type SsoReply, type SsoRequest, ssoClientInvoke } from './account/session/ssoAdapter'
export { loadViewerData, lookAtViewerData } from './account/session/viewerData'
export { UserStore } from './account/user/UserStore'
export { updateDynamicData } from './account/user/updateDynamicData'
export { AppStore } from './application/AppStore'
export { bootApp, bootAppOffline } from './application/boot/bootApp'
export { checkActualCache } from './application/boot/checkActualCache'
export { createCategoryTree, createRootStore, lastCreateCategoryTree } from './application/boot/createCategoryTree'
export { loadCustomerLogo } from './application/boot/loadCustomerLogo'
export { offlineLauncherData } from './application/boot/offlineLauncherData'
export { setupDMS } from './application/boot/setupDMS'
export { vordalVersion } from './application/boot/setupFlags'
export { CookiesStore, ONE_YEAR } from './application/cookies/CookiesStore'
export {
  ConcurrencyStoreFacade,
  GridPageStoreFacade,
  LocalizationStoreFacade,
  RecordRepositoryFacade,
  ToastStoreFacade,
} from './application/facades/contentFacades'
export { PlayoutStoreFacade } from './application/facades/PlayoutStoreFacade'
export {
  CookiesStoreFacade,
  DeviceStoreFacade,
  LoginStoreFacade,
  ParentalPinStoreFacade,
  ParentalPinStoreFacadeDepreciated,
  ServicesStoreFacade,
  TransactionStoreFacade,
} from './application/facades/sessionFacades'
export { KeyboardStore } from './application/keyboard/KeyboardStore'
export {
  addDiacriticToKeyboard,
  changeKeyCase,
  fetchLanguages,
  initKeyboard,
  type KeyboardFile,
  type KeyboardKey,
  type KeyboardLayout,
  KeyboardType,
  type KeyGrid,
  removeDiacriticFromKeyboard,
  setupKeyboard,
} from './application/keyboard/keyboardLayout'
export { alpha3LanguageHashMap, type ServiceLanguageNames } from './application/localization/alpha3LanguageHashMap'
export {
  downloadTranslation,
  type ExportParameters,
  exportProjectFromPOEditor,
  type Translation,
} from './application/localization/downloadTranslation'
export {
  filterLanguageListByDmsTranslations,
  formattedLanguageList,
  type Language,
  LanguageKeyEnum,
  SUBTITLES_OFF,
} from './application/localization/Language'
export { LanguageMapping, type LocaleNames } from './application/localization/LanguageMapping'
export { LocalizationStore, languagePlayerSet } from './application/localization/LocalizationStore'
export { getLanguageList, languageList } from './application/localization/languageList'
export {
  type LanguageDescription,
  languageNativeNameByCode,
  SPECIAL_NATIVE_LANGUAGE,
} from './application/localization/languageNativeNameByCode'
export { findCachedStores, findHeroStores, findPreloadStores } from './application/maintenance/findStores'
export { preload, preloadAfterLoad } from './application/maintenance/preload'
export { reInitTotalNpvrRail, reInitWidget, resetWidgets } from './application/maintenance/resetWidgets'
export { suggestedRecalculation } from './application/maintenance/suggestedRecalculation'
export { TopShelfStore } from './application/topShelf/TopShelfStore'
export { addChannelStats } from './catalogue/assets/addChannelStats'
export { ASSET_ACCEPTED_TYPES, ASSET_GROUP_BY_RETRIEVED_PROPERTIES } from './catalogue/assets/assetProfiles'
export { assetToEpisode, type NormalizedEpisode } from './catalogue/assets/assetToEpisode'
export { assetToLinear, type NormalizedLinear } from './catalogue/assets/assetToLinear'
export { assetToLinkAsAsset, type NormalizedLinkAsAsset } from './catalogue/assets/assetToLinkAsAsset'
export { assetToLogo, type NormalizedLogo } from './catalogue/assets/assetToLogo'
export { assetToMovie, type NormalizedMovie } from './catalogue/assets/assetToMovie'
export { assetToPackage, type NormalizedPackage } from './catalogue/assets/assetToPackage'
export { assetToPerson, type NormalizedPerson } from './catalogue/assets/assetToPerson'
export {
  type AssetNormalizeOptions,
  assetToProgram,
  type MosaicInfo,
  type NormalizedProgram,
  type RecordData,
} from './catalogue/assets/assetToProgram'
export { assetToSeries, type NormalizedSeries } from './catalogue/assets/assetToSeries'
export { assetsToType, assetToType, type NormalizedAsset } from './catalogue/assets/assetToType'
export { addBookmark, getBookmarks } from './catalogue/assets/bookmarks'
export { addFavorite, getAssetFavoriteList, removeFavorite } from './catalogue/assets/favorites'
export { getAssetById, getAssetByIdOrExternalId, getMediaAsset } from './catalogue/assets/getAssetById'
export { getAssetCount } from './catalogue/assets/getAssetCount'
export {
  type AssetHistoryQuery,
  getAssetHistory,
  getAssetHistoryList,
  getAssetHistoryListRecursively,
} from './catalogue/assets/getAssetHistory'
export { getAssetHistoryNextEpisode } from './catalogue/assets/getAssetHistoryNextEpisode'
export { type AssetListRequest, getAssetList } from './catalogue/assets/getAssetList'
export { getAssetListByAssetType } from './catalogue/assets/getAssetListByAssetType'
export { getAssetByCategoryId, getAssetsByCategoryIds } from './catalogue/assets/getAssetsByCategoryIds'
export { getAssetsByChannelId } from './catalogue/assets/getAssetsByChannelId'
export { getAssetsByExternalIds } from './catalogue/assets/getAssetsByExternalIds'
export {
  getAssetsByFilter,
  getAssetsByMediaType,
  getAssetsIdBySearchFilter,
} from './catalogue/assets/getAssetsByFilter'
export { getAssetListByEpgIds, getAssetsByIdList } from './catalogue/assets/getAssetsByIdList'
export {
  DEFAULT_CHUNK_SIZE,
  getAssetsRecursively,
  type WholeListRequest,
} from './catalogue/assets/getAssetsRecursively'
export { getCollectionById } from './catalogue/assets/getCollectionById'
export { type EpisodeMetas, getEpisodeMetas } from './catalogue/assets/getEpisodeMetas'
export { getLogoAsset } from './catalogue/assets/getLogoAsset'
export { getMediaAssetsByAssetHistory } from './catalogue/assets/getMediaAssetsByAssetHistory'
export { getLinearById, getMediaAssetsByIdList } from './catalogue/assets/getMediaAssetsByIdList'
export { getMosaicProgramAssetByExternalId } from './catalogue/assets/getMosaicProgramAssetByExternalId'
export { getMosaicTags, type MosaicChannel, type MosaicTags } from './catalogue/assets/getMosaicTags'
export {
  getSelfServiceLinks,
  parseSelfServiceLinks,
  type SelfServiceLink,
} from './catalogue/assets/getSelfServiceLinks'
export { getSeriesAsset, getSeriesAssetBySeriesId } from './catalogue/assets/getSeriesAsset'
export { getTvChannels } from './catalogue/assets/getTvChannels'
export { getUserRules } from './catalogue/assets/getUserRules'
export type {
  FilePrice,
  NormalizedPpv,
  NormalizedSubscription,
  PlainPrice,
  SubscriptionPrice,
} from './catalogue/assets/offers'
export { emptyPage, type RailPage } from './catalogue/assets/RailPage'
export type { NormalizedRecord, NormalizedSeriesRecord } from './catalogue/assets/recordings'
export { getChannelLogoList, getSeasonsList, type Season } from './catalogue/assets/seriesGroups'
export { cacheToPersist } from './catalogue/caches/cacheToPersist'
export { channelsCache, clearChannelCache, getChannelCache, setChannelCache } from './catalogue/caches/channelCache'
export {
  checkEpgCacheLimit,
  clearEpgCacheDays,
  EPG_PREFIX,
  type EpgDay,
  epgCache,
  getAllCachedPrograms,
  getEpgHoursPartial,
  setEpgCacheDays,
  setEpgHoursPartial,
  setEpgLimitCache,
} from './catalogue/caches/epgCache'
export {
  clearFavoriteCache,
  type FavoriteEntry,
  favoriteCache,
  getFavoriteCache,
  setFavoriteCache,
} from './catalogue/caches/favoriteCache'
export { getLinearCache, getLinearCacheList, linearCache, setLinearCache } from './catalogue/caches/linearCache'
export { type CategoryNode, SpecialWidgetTypeEnum } from './catalogue/categories/CategoryNode'
export { CategoryStore, type TreeStore } from './catalogue/categories/CategoryStore'
export {
  calculateUiDesignElements,
  getMainMenuUiDesignElementsProps,
  mergeObjectValues,
  prepareCurrentUiDesignElements,
  type UiDesignElements,
} from './catalogue/categories/designElements'
export { type MergedCategory, setUidaToCategoryTree } from './catalogue/categories/MergedCategory'
export { SubpageStore } from './catalogue/categories/SubpageStore'
export { WidgetStore } from './catalogue/categories/WidgetStore'
export type { Bookmark, SelectedSubscription } from './catalogue/entities/AssetState'
export { formatStringForDate } from './catalogue/entities/billingWindows'
export { CardPlaceholder, type CardPlaceholderData } from './catalogue/entities/CardPlaceholder'
export {
  createLinkAsAssetByQelMenuItem,
  creatorEntityStore,
  getLinearByAssetId,
} from './catalogue/entities/creatorEntityStore'
export type { Entity, Playable } from './catalogue/entities/Entity'
export { Episode } from './catalogue/entities/Episode'
export { getParentalRatingString } from './catalogue/entities/getParentalRatingString'
export { Linear } from './catalogue/entities/Linear'
export { LinkAsAsset } from './catalogue/entities/LinkAsAsset'
export { Logo } from './catalogue/entities/Logo'
export { type ContentMarker, MediaAsset, type SkipRange } from './catalogue/entities/MediaAsset'
export { Movie } from './catalogue/entities/Movie'
export { createPackageEntity, Package } from './catalogue/entities/Package'
export { Person } from './catalogue/entities/Person'
export { PlayableAsset, type PlayableFields } from './catalogue/entities/PlayableAsset'
export { createPpvEntity, Ppv } from './catalogue/entities/Ppv'
export { Program } from './catalogue/entities/Program'
export { ProgramPlaceholder, type ProgramPlaceholderData } from './catalogue/entities/ProgramPlaceholder'
export { ProgramStateV2 } from './catalogue/entities/ProgramStateV2'
export { Record } from './catalogue/entities/Record'
export { Series } from './catalogue/entities/Series'
export { SeriesRecord } from './catalogue/entities/SeriesRecord'
export { VodAsset } from './catalogue/entities/VodAsset'
export { FavoriteRepository } from './catalogue/favorites/FavoriteRepository'
export { addFullPersonalList, addPersonalList, addToPersonalList } from './catalogue/personalLists/addPersonalList'
export { deleteAllPersonalList, deletePersonalList } from './catalogue/personalLists/deletePersonalList'
export { getPersonalList, type PersonalListQuery } from './catalogue/personalLists/getPersonalList'
export { getRecommendationAssets, type RecommendationQuery } from './catalogue/personalLists/getRecommendationAssets'
/** The light record of a programme: its name would clash with that of the full one. */
export { assetToProgram as assetToLightProgram, type LightProgram } from './catalogue/personalLists/lightProgram'
export { appStore, type Stores, stores } from './container'
export { Analytics } from './foundation/analytics/Analytics'
/** Its names would clash with those of the catalogue: `analyticsEvents.MediaType`. */
export * as analyticsEvents from './foundation/analytics/events'
export { InitiatedBy } from './foundation/analytics/events'
export { collectedEvents, pluginsMap } from './foundation/analytics/pluginsMap'
export {
  type AnalyticsOptions,
  type AnalyticsPlugin,
  type AnalyticsRecord,
  QElAnalytics,
} from './foundation/analytics/QElAnalytics'
export {
  type CookieAttributes,
  CookieNameEnum,
  checkDocumentExist,
  getCookie,
  setCookie,
} from './foundation/browser/cookies'
export { generateUdid } from './foundation/browser/generateUdid'
export { isSessionStorageSupported } from './foundation/browser/isSessionStorageSupported'
export { type CacheService, CachingServiceImpl } from './foundation/cache/CacheService'
export { CacheStorage } from './foundation/cache/CacheStorage'
export {
  CACHING_PREFIX,
  CUSTOMER_LOGO_CACHE_KEY,
  FAKE_TTL,
  LS_KEY_DEBUG,
  LS_KEY_ENDPOINT,
  LS_KEY_PARTNER_ID,
  LS_ROOT_CATEGORY_ID,
} from './foundation/cache/cacheKeys'
export { createMemoryStorage, type KeyValueStorage } from './foundation/cache/KeyValueStorage'
export { getCacheValue, setCacheValue, vordalGetLocalCache, vordalSetCacheService } from './foundation/cache/localCache'
export { readStored } from './foundation/cache/storedForm'
export {
  getEnableDebugNetwork,
  setEnableDebugNetwork,
  zoneDecorator,
  zoneDecoratorFn,
} from './foundation/client/debugNetwork'
export { failureAsValue, unloggedFailureAsValue } from './foundation/client/failureAsValue'
export { firstValue } from './foundation/client/firstValue'
export { limitRequests } from './foundation/client/limitRequests'
export { logFailure } from './foundation/client/logFailure'
export {
  type ConfigurationAccessor,
  getConfig,
  QeLConfig,
  type QelConfiguration,
  qelSetConfig,
  qelUpdateConfig,
} from './foundation/client/QeLConfig'
export { qelLogger } from './foundation/client/qelLogger'
export { createReadRepeater, createRepeater } from './foundation/client/repeatReads'
export { addMiddleware, type Middleware, type PlainRequest, revudaClient } from './foundation/client/revudaClient'
export {
  AdditionalSearchKey,
  AssetImageSourceEnum,
  AssetPresentationFormEnum,
  AssetPresentationRatioEnum,
  AssetStructEnum,
  LCBatchesPresentationOrderEnum,
  LinearChannelType,
  RatingProviderEnum,
  RecordingTypeEnum,
  SearchKeys,
  TypesContinueWatching,
} from './foundation/constants/assets'
export {
  ButtonTypes,
  DisplayType,
  MAX_EPG_PERIOD,
  MenuItemPin,
  MetaFeatureType,
  PREDEFIENED_REFERENCES,
  PresentationAdditionalTypeEnum,
  ShowMoreActions,
  TypeOfApplicationLink,
  UIDAPresentationTypeEnum,
  UIDAStructureTypeEnum,
} from './foundation/constants/categoryTree'
export {
  HouseholdDeviceGetErrorCodeEnum,
  HouseholdDeviceRemoveErrorCodeEnum,
  HouseholdQuotaErrorCodeEnum,
  LoginErrorCodeEnum,
  NETWORK_ERROR,
  RecordsErrorCodeEnum,
} from './foundation/constants/errorCodes'
export { DynamicDataTypeEnum, QuotaStatusEnum } from './foundation/constants/household'
export {
  BASIC_METAS,
  CATEGORY_ID_SYSTEM_NAME,
  MAIN_VIRTUAL_ASSET_STRUCT_NAME,
  META_ENUMERATION_TYPE,
  META_ENUMERATION_TYPE_MULTIPLE,
  META_NULLABLE,
  META_WSQL,
  METADATA_FEATURE_NAME,
  metaTypeMap,
  QEL_FEATURE_NAME,
  READ_ONLY_FEATURE_NAME,
} from './foundation/constants/metadata'
export { type DebugMenuItem, DebugMenuStore } from './foundation/developerMenu/DebugMenuStore'
export {
  clearDebugDataStorage,
  type DebugConfiguration,
  mergeConfigs,
  setSwitchEnvParamsToStorage,
} from './foundation/developerMenu/debugConfiguration'
export {
  DEFAULT_ENVIRONMENT_ID,
  type Environment,
  type EnvironmentId,
  environments,
  envs,
  getStageEndpoint,
  stages,
} from './foundation/developerMenu/environments'
export { asyncSentryLogger } from './foundation/diagnostics/asyncSentryLogger'
export { DebugLog, debugLog, LOGGING_TYPE, LOGS_TYPES } from './foundation/diagnostics/debugLog'
export type {
  ErrorReportingClient,
  ReportingScope,
  ReportingTransaction,
} from './foundation/diagnostics/ErrorReportingClient'
export { SentryDebugLog, sentryDebugLog } from './foundation/diagnostics/sentryDebugLog'
export { DmsStore } from './foundation/dms/DmsStore'
export { type DmsParameters, getDms } from './foundation/dms/getDms'
export { normalizingProviderData, type ProviderData, prepareProviders } from './foundation/dms/providers'
export { QeLDms, qelSetDMS } from './foundation/dms/QeLDms'
export {
  DEFAULT_PLAYABLE_CATCHUP_BUFFER,
  DEFAULT_SERVER_TIMEOUT,
  type DmsRecord,
  prepareRcuSettings,
  toDmsRecord,
} from './foundation/dms/toDmsRecord'
export {
  AdditionalMediaType,
  AppInfoSerialType,
  BitrateLimitationMode,
  ConnectivityType,
  FileFormatType,
  FilesFormat,
  MACType,
  MediaType,
  MediaTypeId,
  PINType,
  PinStructure,
} from './foundation/dms/vocabulary'
export { assertPresence } from './foundation/errors/assertPresence'
export { codeOf } from './foundation/errors/codeOf'
export { type ApiErrorEntry, ErrorPriority, ErrorStore } from './foundation/errors/ErrorStore'
export { Catch, type CatchOptions, type ErrorHandlingOptions, errorHandling } from './foundation/errors/errorHandling'
export { isAnswer } from './foundation/errors/isAnswer'
export {
  HouseholdMigrationErrorMessage,
  NoChannelsErrorMessage,
  ProviderLinkNotFound,
  PurchaseErrors,
  QelError,
} from './foundation/errors/QelError'
export { type AuthParameters, authParameters, type PreparedSignIn } from './foundation/flags/authParameters'
export {
  type FeatureFlagClient,
  type FlagUser,
  type FlagValues,
  localFlagClient,
} from './foundation/flags/FeatureFlagClient'
export { type FlagSetup, featureEnabler } from './foundation/flags/featureEnabler'
export {
  FEATURE_ENABLER_VARIATIONS,
  Features,
  LaunchdarklyClient,
  PERFORMANCE_FEATURE,
} from './foundation/flags/features'
export type { FlagName, Flags } from './foundation/flags/flags'
export { localFlags } from './foundation/flags/localFlags'
export { getBase64ImageFromUrl } from './foundation/images/getBase64ImageFromUrl'
export {
  findByRatio,
  findByRatioV2,
  findByType,
  findByTypeV2,
  getImageByHeight,
  getImageByHeightV2,
  type ImageMap,
  type MappedImage,
  toQelImages,
} from './foundation/images/imageMap'
export {
  getRatioByType,
  getRatiosByImageTypes,
  getTypeByTypeName,
  getTypesByRatio,
  type ImageType,
  imageTypes,
} from './foundation/images/imageTypes'
export {
  calculateSizePerDevice,
  findRailImage,
  findRailImageByType,
  findRailImageV2,
  findRailImageV3,
  getRatioByAsset,
  getRatioByAssetV2,
  getTypeByAsset,
  getTypeByAssetV2,
  imageScale,
  type RailImage,
  type RailImageProperties,
  setImageScale,
} from './foundation/images/railImages'
export { getHeightByWidth, getResizerUrl, getWidthByHeight } from './foundation/images/sizes'
export { Age } from './foundation/loads/Age'
export { awaitBriefly } from './foundation/loads/awaitBriefly'
export { growingPause } from './foundation/loads/growingPause'
export { insist } from './foundation/loads/insist'
export { reconnectPause } from './foundation/loads/reconnectPause'
export { serviceReturn } from './foundation/loads/ServiceReturn'
export { generateMenuItem, generateMenuLink, type MenuItem } from './foundation/menuItems/menuItem'
export { parseMenuItem } from './foundation/menuItems/parseMenuItem'
export { filterByQELPrefix } from './foundation/metadata/filterByQELPrefix'
export { getTagsByMeta } from './foundation/metadata/getTagsByMeta'
export { parseTagKeyValue } from './foundation/metadata/parseTagKeyValue'
export {
  type MetaValue,
  normalizeCategoryMetas,
  normalizeCategoryTagGroup,
  normalizeCategoryTags,
  type PlainMetas,
  type PlainTags,
  type UnwrappedTags,
} from './foundation/metadata/plainMetadata'
export {
  type AssetRating,
  getAdult,
  getAllRates,
  getParentalRating,
  isParentalRatingUnclear,
  ratingMetaKeys,
} from './foundation/metadata/ratings'
export { getMigrateParams, type MigratedSettings } from './foundation/migration/getMigrateParams'
export {
  EventNumber,
  MigrateOperation,
  type MigrationParameters,
  RequestMapping,
  sendMigrationEvent,
} from './foundation/migration/sendMigrationEvent'
export type { ApplicationParameters, SilentLoginParameters } from './foundation/parameters/ApplicationParameters'
export { AppParametersStore } from './foundation/parameters/AppParametersStore'
export { MASK, maskSecrets, maskText } from './foundation/privacy/mask'
export { type Toast, ToastStatus, ToastStore } from './foundation/toasts/ToastStore'
export { toast } from './foundation/toasts/toast'
export { isOpenableAddress } from './foundation/utils/addresses'
export { type AirDate, DateFormatStyle, DateUtils, getCatchUpAirDate } from './foundation/utils/dateLabels'
export { getDaysBetweenTwoDate } from './foundation/utils/getDaysBetweenTwoDate'
export { KeyedQueue } from './foundation/utils/KeyedQueue'
export { LatestCall } from './foundation/utils/LatestCall'
export { getPageNumberArr, sliceArrayOnChunks } from './foundation/utils/pages'
export { RequestOrder } from './foundation/utils/RequestOrder'
export { sha256Hex } from './foundation/utils/sha256Hex'
export { getShownMoment, getShownTime, updateShownTime } from './foundation/utils/shownTime'
export {
  AMPMFormat,
  dateToUTC,
  endOfDay,
  endPartOfDay,
  getMidday,
  isDateNumber,
  startOfDay,
  startOfMonth,
  startOfWeek,
  startPartOfDay,
  timeStringToDate,
  upgradeWindowDates,
} from './foundation/utils/time'
export { toBoolean } from './foundation/utils/toBoolean'
export { toIntlLocale } from './foundation/utils/toIntlLocale'
export { twoDigits } from './foundation/utils/twoDigits'
export { validateEmail } from './foundation/utils/validateEmail'
export { wrapWithTimeoutLimit } from './foundation/utils/wrapWithTimeoutLimit'
export { addWsql } from './foundation/wsql/addWsql'
export { quote } from './foundation/wsql/quote'
export { replaceTemplate, type TemplateMap, type TemplateValue } from './foundation/wsql/replaceTemplate'
export { ExponeaStore } from './pages/banner/ExponeaStore'
export { type Banner, type BannerButton, parseExponeaResponse } from './pages/banner/parseExponeaResponse'
export { calculateAggregatedWSQL } from './pages/categoryTree/calculateAggregatedWSQL'
export { categoryItemsIdList, getCategoryTree, getFullCategoryTree } from './pages/categoryTree/getCategoryTree'
export {
  adjustFilteredCategoryTree,
  createFakeCategoryTree,
  getFilteredCategoryTree,
} from './pages/categoryTree/getFilteredCategoryTree'
export { ConcurrencyStore, type HouseholdLimits } from './pages/concurrency/ConcurrencyStore'
export { type AssetDetailsPage, AssetDetailsPageStore } from './pages/details/AssetDetailsPageStore'
export type { AssetLookup, DetailsRequest } from './pages/details/DetailsRequest'
export { DetailsStore } from './pages/details/DetailsStore'
export type { MainImageProperty } from './pages/details/detailsImage'
export { GridPageStoreV2 } from './pages/grid/GridPageStoreV2'
export { GRID_DEFAULT_ANCHOR, type GridRecord, GridStore } from './pages/grid/GridStore'
export { assetToLoginAsset, getLoginAssets, type NormalizedLoginAsset } from './pages/login/getLoginAssets'
export { LoginStore as LoginPageStore } from './pages/login/LoginStore'
export { FooterStore } from './pages/menu/FooterStore'
export { MenuStore } from './pages/menu/MenuStore'
export { parseMenuItemFromCategory } from './pages/menu/parseMenuItemFromCategory'
export { AppsRailStoreV2 } from './pages/rails/AppsRailStoreV2'
export { ChannelApiRailStoreV2 } from './pages/rails/ChannelApiRailStoreV2'
export { CollectionRailStoreV2 } from './pages/rails/CollectionRailStoreV2'
export { ContinueRailStoreV2 } from './pages/rails/ContinueRailStoreV2'
export { createGridRail, type GridPresentation } from './pages/rails/createGridRail'
export { creatorRailStore } from './pages/rails/creatorRailStore'
export { getCollectionRailV2 } from './pages/rails/getCollectionRailV2'
export {
  assetHistoryToQelBookmark,
  type ContinueWatchingItem,
  getContinueWatchingRailV2,
  type QelBookmark,
} from './pages/rails/getContinueWatchingRailV2'
export { getRecommendationRailV2 } from './pages/rails/getRecommendationRailV2'
export { getRentalsRailV2 } from './pages/rails/getRentalsRailV2'
export { getSeriesListV2 } from './pages/rails/getSeriesListV2'
export { HeroRailStoreV2 } from './pages/rails/HeroRailStoreV2'
export { ManualCollectionRailStoreV2 } from './pages/rails/ManualCollectionRailStoreV2'
export type { RailData } from './pages/rails/PagedRailStore'
export { DEFAULT_PAGE_SIZE, getItemsInPage, getPageIndexByIndex } from './pages/rails/paging'
export { isEntity, type RailItem } from './pages/rails/RailItem'
export { RailStoreV2 } from './pages/rails/RailStoreV2'
export { RecommendationsRailStoreV2 } from './pages/rails/RecommendationsRailStoreV2'
export { RecordAdditionalRailStoreV2 } from './pages/rails/RecordAdditionalRailStoreV2'
export { RecordsStoreV2 } from './pages/rails/RecordsStoreV2'
export { RentalsRailStoreV2 } from './pages/rails/RentalsRailStoreV2'
export { SearchRailStore } from './pages/rails/SearchRailStore'
export { SeriesAdditionalRailStoreV2, type SeriesEpisode } from './pages/rails/SeriesAdditionalRailStoreV2'
export { SeriesRailStoreV2 } from './pages/rails/SeriesRailStoreV2'
export { TotalRecordsRailStore } from './pages/rails/TotalRecordsRailStore'
export { createSearchGridRail } from './pages/search/createSearchGridRail'
export { getAggregatedWsql, getAggregatedWsqlForPersons } from './pages/search/getAggregatedWsql'
export { isExistsInSearchHistory } from './pages/search/isExistsInSearchHistory'
export { SearchStore } from './pages/search/SearchStore'
export { getSearchHistoryList, setSearchHistoryList } from './pages/search/searchHistory'
export { DeviceSubpageStore } from './pages/subpages/DeviceSubpageStore'
export { FavoritesStore } from './pages/subpages/FavoritesStore'
export { SelfServiceStore } from './pages/subpages/SelfServiceStore'
export { type BitrateLimit, VideoStore } from './pages/subpages/VideoStore'
export { ApplicationsStore } from './pages/tree/ApplicationsStore'
export type { ChildStore } from './pages/tree/buildChildren'
export { type AsideFolder, getAsideFolder } from './pages/tree/getAsideFolder'
export { getChildren } from './pages/tree/getChildren'
export { isValidRail } from './pages/tree/isValidRail'
export { PageStore } from './pages/tree/PageStore'
export { type GuidePage, RootStore, type TopLevelPage } from './pages/tree/RootStore'
export { addBookmarkToPlayable, addBookmarkToRecords, isBookmarkRead } from './viewing/assembly/bookmarks'
export {
  addCurrentProgramToLinear,
  addLinearsToCatchupSeries,
  mapLinearsToCurrentQelPrograms,
} from './viewing/assembly/currentPrograms'
export {
  filterAdultChannel,
  filterPurchaseStatusToLinear,
  filterPurchaseStatusToProgram,
} from './viewing/assembly/filters'
export { addPurchasableAttribute, addRentalAttribute } from './viewing/assembly/forcedAttributes'
export { addMosaicProgramsToPrograms, addPermanentProgramsToMosaicPrograms } from './viewing/assembly/mosaicEvents'
export { addRentPossibilitiesToPlayable, addSubscriptionPossibilitiesToPlayable } from './viewing/assembly/offers'
export {
  addCachedPurchaseToPlayable,
  addPriceToPurchasedPlayable,
  addPurchaseStatusToPlayable,
  cachedPurchaseToPurchaseStatus,
  checkCachedPurchase,
  checkProductPriceStatus,
  findProductPriceByMediaFileId,
} from './viewing/assembly/prices'
export {
  type ChannelStats,
  ChannelStatsStore,
  type ChannelWeek,
  channelStats,
} from './viewing/channels/ChannelStatsStore'
export { getChannelRailV2 } from './viewing/channels/getChannelRailV2'
export { type LastWatchedLinear, LastWatchedLinearStore } from './viewing/channels/LastWatchedLinearStore'
export { LinearRepository } from './viewing/channels/LinearRepository'
export { sortByOrderBatches } from './viewing/channels/sortByOrderBatches'
export type { EpgItem } from './viewing/guide/daySlices'
export { type EpgMiniOptions, EpgMiniStore } from './viewing/guide/EpgMiniStore'
export { type EpgFilter, EpgStore } from './viewing/guide/EpgStore'
export { generateEmptyProgramForDay } from './viewing/guide/generateEmptyProgramForDay'
export { coverUpProgramsDay } from './viewing/liveTv/coverUpProgramsDay'
export type { EpgRequest } from './viewing/liveTv/EpgRequest'
export {
  epgArgsToWsql,
  epgArgsToWsqlProgramLeft,
  epgArgsToWsqlProgramRight,
  epgArgsToWsqlSingle,
  epgMosaicArgsToWsql,
  epgMosaicArgsToWsqlSingle,
} from './viewing/liveTv/epgQueries'
export { getCurrentProgramByLinearList } from './viewing/liveTv/getCurrentProgramByLinearList'
export { aggregateEpgByDay, backgroundDownloadEpg, getEpgCacheDays, getEpgDataV2 } from './viewing/liveTv/getEpgDataV2'
export { getMosaicPrograms } from './viewing/liveTv/mosaicPrograms'
export {
  findNotFoundForLinearId,
  findNotFoundForLinearIdList,
  getNotFoundProgramType,
} from './viewing/liveTv/notFoundProgram'
export { type BingeOptions, BingeWatchingRepository } from './viewing/playout/BingeWatchingRepository'
export { isEqualByKeys } from './viewing/playout/isEqualByKeys'
export { TIME_TO_NEXT_PROGRAM } from './viewing/playout/MosaicSwitcher'
export { checkNetworkMode } from './viewing/playout/multicast'
export { type MosaicChoice, type PlayoutParams, PlayoutStoreV2Type } from './viewing/playout/PlayoutParams'
export { PlayoutStoreV2 } from './viewing/playout/PlayoutStoreV2'
export {
  addBookmarkToPlayoutAsset,
  addDataToPlayoutLinear,
  addDataToPlayoutProgram,
  addDataToPlayoutVod,
  getFutureProgram,
  getLinear,
} from './viewing/playout/playoutData'
export { PLAYER_INTERVAL, TimeWatcher } from './viewing/playout/TimeWatcher'
export {
  type AddedSeriesRecording,
  addRecording,
  addRecordingV2,
  addSeriesRecordingV2,
} from './viewing/recordings/addRecording'
export { assetToRecord, normalizingRecord } from './viewing/recordings/assetToRecord'
export { getHouseholdQuota } from './viewing/recordings/getHouseholdQuota'
export { getRecordHistory } from './viewing/recordings/getRecordHistory'
export {
  getRecordingById,
  getRecordingsRecursively,
  getSeriesRecordingList,
  getSingleAndSeriesRecordListV2,
  type RecordingQuery,
  type RecordLists,
} from './viewing/recordings/getRecordings'
export { normalizingSeriesRecord } from './viewing/recordings/normalizingSeriesRecord'
export {
  DeleteRecordsTypesEnum,
  type QuotaExceeded,
  RecordRepository,
  type RecordTarget,
} from './viewing/recordings/RecordRepository'
export {
  getAssetRecordingList,
  getRecordingProgram,
  getScheduledRecordingAssets,
  getScheduledRecordingAssetsList,
  getScheduledRecordingProgram,
  getSingleRecordsAssetsV2,
} from './viewing/recordings/recordingAssets'
export type { RecordingSpace } from './viewing/recordings/recordingSpace'
export {
  cancelRecording,
  cancelSeriesRecording,
  cancelSeriesRecordingByEpgId,
  deleteRecording,
  deleteRecordsList,
} from './viewing/recordings/removeRecordings'
export { type ZapperOptions, ZapperStore } from './viewing/zapper/ZapperStore'
