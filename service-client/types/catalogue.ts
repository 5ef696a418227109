/*
 * Declares the objects, filters, list responses and enums of the service in one module. Each class
 * extends the result of type, which keeps the class's own property table, so an object has the
 * fields of its whole chain of bases. Properties refer to other classes and enums by a name in a
 * string, so those may stand further down, while a base has to stand above the classes that extend
 * it. The module also imports itself, and its last statement passes that namespace to register,
 * which names and stores the exports once they all exist.
 */
import { a, b, e, m, n, o, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import * as self from './catalogue'
import { RevudaFilter, RevudaListResponse } from './common'

/**
 * The members are in lower case and the values begin with a capital. Looking up a member with a
 * received value therefore fails: RevudaSkipOptions has previous, but no Previous.
 */
export enum RevudaSkipOptions {
  any = 'Any',
  no = 'No',
  previous = 'Previous',
}
export enum RevudaSkipOperators {
  equal = 'Equal',
  greaterthan = 'GreaterThan',
  lessthan = 'LessThan',
  unequal = 'UnEqual',
}
/**
 * Avg, Count and Sum begin with a capital, while RevudaMathemticalOperatorType has avg, count and
 * sum. A value of one never equals a value of the other, so go by the member name, which is the
 * same in both.
 */
export enum RevudaAggregationType {
  avg = 'Avg',
  count = 'Count',
  sum = 'Sum',
}
/**
 * Several enums classify products, and their sets differ. RevudaMonetizationType has boxset in
 * place of collection, RevudaBundleType has no ppv, and RevudaBillingItemsType adds pre_paid,
 * pre_paid_expired and unknown. A value of one may thus have no counterpart in another.
 */
export enum RevudaTransactionType {
  collection = 'collection',
  ppv = 'ppv',
  subscription = 'subscription',
}
/**
 * A coupon that doesn't exist has a status of its own, NOT_EXISTS. A switch over the status needs
 * a case for it beside those for expired and used coupons.
 */
export enum RevudaCouponStatus {
  alreadyUsed = 'ALREADY_USED',
  expired = 'EXPIRED',
  inactive = 'INACTIVE',
  notExists = 'NOT_EXISTS',
  valid = 'VALID',
}
/**
 * A reserved word is allowed as a member name, so RevudaCategoryVersionState.default is valid
 * code. The same goes for switch in RevudaSubscriptionSetType and delete in
 * RevudaBulkUploadJobAction. Destructuring such a member needs a new name for the variable.
 */
export enum RevudaCategoryVersionState {
  default = 'DEFAULT',
  draft = 'DRAFT',
  released = 'RELEASED',
}
export enum RevudaObjectState {
  active = 'ACTIVE',
  archive = 'ARCHIVE',
  inactive = 'INACTIVE',
}
/**
 * Not to be confused with RevudaAsset.type, which is described with n and doesn't name this enum.
 * RevudaSlimAsset.type does name it, so a property called type can mean either, depending on the
 * class.
 */
export enum RevudaAssetType {
  epg = 'epg',
  media = 'media',
  recording = 'recording',
}
export enum RevudaSocialPlatform {
  facebook = 'FACEBOOK',
  inApp = 'IN_APP',
  twitter = 'TWITTER',
}
export enum RevudaSubscriptionSetType {
  dependency = 'DEPENDENCY',
  switch = 'SWITCH',
}
/**
 * Selects the kind of configuration in RevudaPartnerConfigurationFilter. A member is its value in
 * lower case without separators, as in defaultpaymentgateway for DefaultPaymentGateway and
 * ossadapter for OSSAdapter.
 */
export enum RevudaPartnerConfigurationType {
  base = 'Base',
  catalog = 'Catalog',
  commerce = 'Commerce',
  concurrency = 'Concurrency',
  customfields = 'CustomFields',
  defaultparentalsettings = 'DefaultParentalSettings',
  defaultpaymentgateway = 'DefaultPaymentGateway',
  enablepaymentgatewayselection = 'EnablePaymentGatewaySelection',
  general = 'General',
  objectvirtualasset = 'ObjectVirtualAsset',
  opc = 'Opc',
  ossadapter = 'OSSAdapter',
  payment = 'Payment',
  playback = 'Playback',
  security = 'Security',
}
export enum RevudaMetaTagOrderBy {
  metaAsc = 'META_ASC',
  metaDesc = 'META_DESC',
}
/**
 * defaultOrder is in camel case among values in snake case. Code that lowercases values before it
 * compares them would turn it into defaultorder, which is the member name but none of the values.
 */
export enum RevudaGroupByOrder {
  countAsc = 'count_asc',
  countDesc = 'count_desc',
  defaultorder = 'defaultOrder',
  valueAsc = 'value_asc',
  valueDesc = 'value_desc',
}
export enum RevudaGroupingOption {
  include = 'Include',
  omit = 'Omit',
}
export enum RevudaGroupByField {
  crid = 'crid',
  linearMediaId = 'linear_media_id',
  mediaTypeId = 'media_type_id',
  suppressed = 'suppressed',
}
export enum RevudaBundleType {
  collection = 'collection',
  subscription = 'subscription',
}
export enum RevudaWatchStatus {
  all = 'all',
  done = 'done',
  progress = 'progress',
}
/**
 * The values are in lower case, while RevudaRecordingType has SERIES and SINGLE. Going from the
 * type of a recording to this filter value needs a conversion, for example from SINGLE to single.
 * SEASON and OriginalBroadcast have no counterpart here, and all has none there.
 */
export enum RevudaScheduledRecordingAssetType {
  all = 'all',
  series = 'series',
  single = 'single',
}
export enum RevudaObjectVirtualAssetInfoType {
  boxset = 'Boxset',
  category = 'Category',
  segment = 'Segment',
  subscription = 'Subscription',
  tvod = 'Tvod',
}
export enum RevudaEntityReferenceBy {
  household = 'household',
  user = 'user',
}
export enum RevudaBillingItemsType {
  collection = 'collection',
  ppv = 'ppv',
  prePaid = 'pre_paid',
  prePaidExpired = 'pre_paid_expired',
  subscription = 'subscription',
  unknown = 'unknown',
}
/**
 * unknown is a regular value, as it is in RevudaBillingItemsType. A table of labels by action or
 * by item needs an entry for it, in addition to whatever is done when the property is not set.
 */
export enum RevudaBillingAction {
  cancelSubscriptionOrder = 'cancel_subscription_order',
  pending = 'pending',
  purchase = 'purchase',
  renewCanceledSubscription = 'renew_canceled_subscription',
  renewPayment = 'renew_payment',
  subscriptionDateChanged = 'subscription_date_changed',
  unknown = 'unknown',
}
export enum RevudaHouseholdSuspensionState {
  notSuspended = 'NOT_SUSPENDED',
  suspended = 'SUSPENDED',
}
export enum RevudaUserState {
  ok = 'ok',
  userCreatedWithNoRole = 'user_created_with_no_role',
  userNotActivated = 'user_not_activated',
  userWithNoHousehold = 'user_with_no_household',
}
/**
 * none is a value too. NONE in RevudaBookmarkPlayerData.action differs from an action that was not
 * set at all, so a test for a missing action doesn't cover it.
 */
export enum RevudaBookmarkActionType {
  bitrateChange = 'BITRATE_CHANGE',
  error = 'ERROR',
  finish = 'FINISH',
  firstPlay = 'FIRST_PLAY',
  fullScreen = 'FULL_SCREEN',
  fullScreenExit = 'FULL_SCREEN_EXIT',
  hit = 'HIT',
  load = 'LOAD',
  none = 'NONE',
  pause = 'PAUSE',
  play = 'PLAY',
  sendToFriend = 'SEND_TO_FRIEND',
  stop = 'STOP',
  swoosh = 'SWOOSH',
}
/**
 * Has the same two strings as RevudaEntityReferenceBy, yet the types are distinct. The compiler
 * accepts neither enum where the other is expected, although household equals household at run
 * time.
 */
export enum RevudaPositionOwner {
  household = 'household',
  user = 'user',
}
export enum RevudaChannelStruct {
  dynamic = 'Dynamic',
  manual = 'Manual',
}
export enum RevudaImageObjectType {
  category = 'CATEGORY',
  channel = 'CHANNEL',
  imageType = 'IMAGE_TYPE',
  mediaAsset = 'MEDIA_ASSET',
  partner = 'PARTNER',
  programAsset = 'PROGRAM_ASSET',
  programGroup = 'PROGRAM_GROUP',
}
export enum RevudaEntityAttribute {
  mediaFileLabels = 'MEDIA_FILE_LABELS',
}
/**
 * Comparisons have to use the strings exactly as they stand here, RELEATED_ENTITY included. Using
 * the members avoids typing them a second time.
 */
export enum RevudaMetaDataType {
  boolean = 'BOOLEAN',
  date = 'DATE',
  multilingualString = 'MULTILINGUAL_STRING',
  number = 'NUMBER',
  releatedEntity = 'RELEATED_ENTITY',
  string = 'STRING',
}
/**
 * RevudaCondition.type names this enum. The subclasses don't repeat the property or set a value
 * for it: nothing in the declaration of RevudaHeaderCondition, for example, puts HEADER into a new
 * object. What the declaration does fix is the class and, through register, its typeName.
 */
export enum RevudaRuleConditionType {
  asset = 'ASSET',
  assetSubscription = 'ASSET_SUBSCRIPTION',
  businessModule = 'BUSINESS_MODULE',
  concurrency = 'CONCURRENCY',
  country = 'COUNTRY',
  date = 'DATE',
  deviceBrand = 'DEVICE_BRAND',
  deviceDynamicData = 'DEVICE_DYNAMIC_DATA',
  deviceFamily = 'DEVICE_FAMILY',
  deviceManufacturer = 'DEVICE_MANUFACTURER',
  deviceModel = 'DEVICE_MODEL',
  deviceUdidDynamicList = 'DEVICE_UDID_DYNAMIC_LIST',
  dynamicKeys = 'DYNAMIC_KEYS',
  header = 'HEADER',
  ipRange = 'IP_RANGE',
  or = 'OR',
  segments = 'SEGMENTS',
  userRole = 'USER_ROLE',
  userSessionProfile = 'USER_SESSION_PROFILE',
  userSubscription = 'USER_SUBSCRIPTION',
}
/**
 * Two styles are mixed: upper snake case such as BLOCK_PLAYBACK, and joined capitalised words such
 * as FilterAssetByWsql. Members of the second group are wholly in lower case, as in
 * filterfilebylabelinplayback. No single rule turns a member name into its value, so look it up in
 * the enum.
 */
export enum RevudaRuleActionType {
  allowPlayback = 'ALLOW_PLAYBACK',
  applyDiscountModule = 'APPLY_DISCOUNT_MODULE',
  applyFreePlayback = 'APPLY_FREE_PLAYBACK',
  applyPlaybackAdapter = 'APPLY_PLAYBACK_ADAPTER',
  assetLifeCycleTransition = 'ASSET_LIFE_CYCLE_TRANSITION',
  block = 'BLOCK',
  blockPlayback = 'BLOCK_PLAYBACK',
  endDateOffset = 'END_DATE_OFFSET',
  filter = 'FILTER',
  filterassetbywsql = 'FilterAssetByWsql',
  filterfilebyaudiocodecindiscovery = 'FilterFileByAudioCodecInDiscovery',
  filterfilebyaudiocodecinplayback = 'FilterFileByAudioCodecInPlayback',
  filterfilebyfiletypeidforassettypeindiscovery = 'FilterFileByFileTypeIdForAssetTypeInDiscovery',
  filterfilebyfiletypeidforassettypeinplayback = 'FilterFileByFileTypeIdForAssetTypeInPlayback',
  filterfilebyfiletypeidindiscovery = 'FilterFileByFileTypeIdInDiscovery',
  filterfilebyfiletypeidinplayback = 'FilterFileByFileTypeIdInPlayback',
  filterfilebylabelindiscovery = 'FilterFileByLabelInDiscovery',
  filterfilebylabelinplayback = 'FilterFileByLabelInPlayback',
  filterfilebyqualityindiscovery = 'FilterFileByQualityInDiscovery',
  filterfilebyqualityinplayback = 'FilterFileByQualityInPlayback',
  filterfilebystreamertypeindiscovery = 'FilterFileByStreamerTypeInDiscovery',
  filterfilebystreamertypeinplayback = 'FilterFileByStreamerTypeInPlayback',
  filterfilebyvideocodecindiscovery = 'FilterFileByVideoCodecInDiscovery',
  filterfilebyvideocodecinplayback = 'FilterFileByVideoCodecInPlayback',
  startDateOffset = 'START_DATE_OFFSET',
  userBlock = 'USER_BLOCK',
}
/**
 * RevudaHoxRule and RevudaUserAssetRule both have a ruleType, but the first names this enum and
 * the second RevudaRuleType. Device and Geo here are device and geo there, so the two properties
 * can't be compared directly.
 */
export enum RevudaHoxRuleType {
  device = 'Device',
  geo = 'Geo',
}
export enum RevudaUserRoleType {
  custom = 'CUSTOM',
  system = 'SYSTEM',
}
/**
 * SYSTEM is a value both here and in RevudaUserRoleType. RevudaUserRoleFilter takes this enum in
 * profileEqual and the other in typeEqual. At run time, SYSTEM in the wrong one of the two looks
 * valid, while USER or CUSTOM exists in just one enum.
 */
export enum RevudaUserRoleProfile {
  partner = 'PARTNER',
  profile = 'PROFILE',
  system = 'SYSTEM',
  user = 'USER',
}
/**
 * Both PLAYREADY and WIDEVINE have a second value that ends in _CENC. A test for equality with
 * WIDEVINE misses WIDEVINE_CENC, so code that picks a player by scheme has to list both.
 */
export enum RevudaDrmSchemeName {
  customDrm = 'CUSTOM_DRM',
  fairplay = 'FAIRPLAY',
  playready = 'PLAYREADY',
  playreadyCenc = 'PLAYREADY_CENC',
  widevine = 'WIDEVINE',
  widevineCenc = 'WIDEVINE_CENC',
}
export enum RevudaAnnouncementStatus {
  aborted = 'Aborted',
  notsent = 'NotSent',
  sending = 'Sending',
  sent = 'Sent',
}
export enum RevudaAnnouncementRecipientsType {
  all = 'All',
  guests = 'Guests',
  loggedin = 'LoggedIn',
  other = 'Other',
}
export enum RevudaConcurrencyLimitationType {
  group = 'Group',
  single = 'Single',
}
/**
 * Shares no string with RevudaBulkUploadJobStatus, which is the enum that RevudaBulkUpload.status
 * names. Ok stands here and Success there, InProgress here and Processing there, so one mapping
 * can't serve both.
 */
export enum RevudaBulkUploadResultStatus {
  error = 'Error',
  inprogress = 'InProgress',
  ok = 'Ok',
}
export enum RevudaBulkUploadJobStatus {
  failed = 'Failed',
  fatal = 'Fatal',
  parsing = 'Parsing',
  partial = 'Partial',
  pending = 'Pending',
  processed = 'Processed',
  processing = 'Processing',
  queued = 'Queued',
  success = 'Success',
  uploaded = 'Uploaded',
}
export enum RevudaBulkUploadJobAction {
  delete = 'Delete',
  upsert = 'Upsert',
}
export enum RevudaSocialActionType {
  like = 'LIKE',
  rate = 'RATE',
  share = 'SHARE',
  watch = 'WATCH',
}
export enum RevudaContentAction {
  catchup = 'catchup',
  favorite = 'favorite',
  npvr = 'npvr',
  recording = 'recording',
  socialAction = 'social_action',
  watchLinear = 'watch_linear',
  watchVod = 'watch_vod',
}
export enum RevudaContentActionConditionLengthType {
  minutes = 'minutes',
  percentage = 'percentage',
}
export enum RevudaMonetizationType {
  boxset = 'boxset',
  ppv = 'ppv',
  subscription = 'subscription',
}
export enum RevudaMathemticalOperatorType {
  avg = 'avg',
  count = 'count',
  sum = 'sum',
}
export enum RevudaDeviceStatus {
  activated = 'ACTIVATED',
  notActivated = 'NOT_ACTIVATED',
  pending = 'PENDING',
}
export enum RevudaChannelType {
  external = 'External',
  internal = 'Internal',
}
/**
 * Name, creation date and start date can be sorted in both directions. Likes, ratings, relevancy,
 * views and votes have the descending member alone, and orderNum has no direction. Code that
 * offers to reverse an order has to check that the opposite member exists.
 */
export enum RevudaChannelOrderBy {
  createDateAsc = 'CREATE_DATE_ASC',
  createDateDesc = 'CREATE_DATE_DESC',
  likesDesc = 'LIKES_DESC',
  nameAsc = 'NAME_ASC',
  nameDesc = 'NAME_DESC',
  orderNum = 'ORDER_NUM',
  ratingsDesc = 'RATINGS_DESC',
  relevancyDesc = 'RELEVANCY_DESC',
  startDateAsc = 'START_DATE_ASC',
  startDateDesc = 'START_DATE_DESC',
  viewsDesc = 'VIEWS_DESC',
  votesDesc = 'VOTES_DESC',
}
export enum RevudaManualCollectionAssetType {
  epg = 'epg',
  media = 'media',
}
export enum RevudaEventNotificationStatus {
  failed = 'FAILED',
  failedToSend = 'FAILED_TO_SEND',
  sent = 'SENT',
  success = 'SUCCESS',
}
/**
 * With a single member here and in RevudaApiAction, HOUSEHOLD_DEVICE with ADD is the one
 * combination that a RevudaTriggerCampaign can express. Another trigger needs a new member in one
 * or both enums.
 */
export enum RevudaApiService {
  householdDevice = 'HOUSEHOLD_DEVICE',
}
export enum RevudaApiAction {
  add = 'ADD',
}
/**
 * NOTAPPLICABLE is written without an underscore. It is also a value of its own, so a subscription
 * that has it differs from one whose dependencyType is not set.
 */
export enum RevudaSubscriptionDependencyType {
  addon = 'ADDON',
  base = 'BASE',
  notapplicable = 'NOTAPPLICABLE',
}
export enum RevudaAdsPolicy {
  keepAds = 'KEEP_ADS',
  noAds = 'NO_ADS',
}
export enum RevudaCouponGroupType {
  coupon = 'COUPON',
  giftCard = 'GIFT_CARD',
}
export enum RevudaAssetRuleStatus {
  inProgress = 'IN_PROGRESS',
  ready = 'READY',
}
export enum RevudaAssetLifeCycleRuleActionType {
  add = 'ADD',
  remove = 'REMOVE',
}
export enum RevudaAssetLifeCycleRuleTransitionType {
  businessModel = 'BUSINESS_MODEL',
  tag = 'TAG',
}
/**
 * Has epg_external and epg_internal where RevudaAssetType has the one value epg, and npvr but no
 * recording. Media is the one string found in both, so a cast between the two enums works for
 * media assets and matches nothing for the others.
 */
export enum RevudaAssetReferenceType {
  epgExternal = 'epg_external',
  epgInternal = 'epg_internal',
  media = 'media',
  npvr = 'npvr',
}
export enum RevudaBookmarkOrderBy {
  positionAsc = 'POSITION_ASC',
  positionDesc = 'POSITION_DESC',
}
export enum RevudaContextType {
  none = 'none',
  recording = 'recording',
}
export enum RevudaEntitlementOrderBy {
  purchaseDateAsc = 'PURCHASE_DATE_ASC',
  purchaseDateDesc = 'PURCHASE_DATE_DESC',
}
export enum RevudaHouseholdFrequencyType {
  devices = 'devices',
  users = 'users',
}
export enum RevudaMessageTemplateType {
  churn = 'Churn',
  interestepg = 'InterestEPG',
  interestvod = 'InterestVod',
  reminder = 'Reminder',
  series = 'Series',
  seriesreminder = 'SeriesReminder',
}
/**
 * Reminder begins with a capital, while announcement, series_reminder and system are in lower
 * case. Compare with the members and not with typed strings, since reminder in lower case equals
 * none of the values.
 */
export enum RevudaNotificationType {
  announcement = 'announcement',
  reminder = 'Reminder',
  seriesReminder = 'series_reminder',
  system = 'system',
}
export enum RevudaPinType {
  parental = 'parental',
  purchase = 'purchase',
}
/**
 * The values follow no common case: iOS, CTV, Android, WindowsPhone. A platform name from another
 * source has to be mapped one by one, as neither lowercasing nor capitalising it gives all of
 * them.
 */
export enum RevudaPlatform {
  android = 'Android',
  blackberry = 'Blackberry',
  ctv = 'CTV',
  ios = 'iOS',
  other = 'Other',
  stb = 'STB',
  windowsphone = 'WindowsPhone',
}
export enum RevudaPlaybackContextType {
  catchup = 'CATCHUP',
  download = 'DOWNLOAD',
  playback = 'PLAYBACK',
  startOver = 'START_OVER',
  trailer = 'TRAILER',
}
export enum RevudaRecordingStatus {
  canceled = 'CANCELED',
  deleted = 'DELETED',
  failed = 'FAILED',
  recorded = 'RECORDED',
  recording = 'RECORDING',
  scheduled = 'SCHEDULED',
}
/**
 * OriginalBroadcast is the one value not in upper case. RevudaRecording, RevudaSeriesRecording and
 * RevudaRecordingAsset name this enum, whereas the filter for scheduled recordings names
 * RevudaScheduledRecordingAssetType.
 */
export enum RevudaRecordingType {
  originalbroadcast = 'OriginalBroadcast',
  season = 'SEASON',
  series = 'SERIES',
  single = 'SINGLE',
}
/**
 * The values are numbers, so the enum object also has reverse entries: RevudaResponseType[9] is
 * jsonp, and Object.keys lists the numbers as well as the names. The sequence has gaps, as 2 is
 * followed by 9 and 9 by 30. Without the initialisers the members would count from 0 to 4 and mean
 * something else.
 */
export enum RevudaResponseType {
  json = 1,
  xml = 2,
  jsonp = 9,
  assetXml = 30,
  excel = 31,
}
export enum RevudaSocialNetwork {
  facebook = 'facebook',
}
export enum RevudaInboxMessageStatus {
  deleted = 'Deleted',
  read = 'Read',
  unread = 'Unread',
}
export enum RevudaReminderType {
  asset = 'ASSET',
  series = 'SERIES',
}
export enum RevudaTopicAutomaticIssueNotification {
  inherit = 'Inherit',
  no = 'No',
  yes = 'Yes',
}
export enum RevudaAssetOrderBy {
  nameAsc = 'NAME_ASC',
  startDateAsc = 'START_DATE_ASC',
  startDateDesc = 'START_DATE_DESC',
}
/**
 * AssetUser has capitals and user_type an underscore, while the other values are single words in
 * lower case. A value can't be derived from the member name here: assetuser stands for AssetUser
 * and userType for user_type.
 */
export enum RevudaRuleType {
  parental = 'parental',
  geo = 'geo',
  userType = 'user_type',
  device = 'device',
  assetuser = 'AssetUser',
  network = 'network',
}
export enum RevudaPersonalAssetSelectionOrderBy {
  assetSelectionDateDesc = 'ASSET_SELECTION_DATE_DESC',
}
/**
 * Compare whole values and not their beginnings. subscription_purchased is also the start of
 * subscription_purchased_wrong_currency, and for_purchase is the start of
 * for_purchase_subscription_only, so a prefix test would treat different states as one.
 */
export enum RevudaPurchaseStatus {
  free = 'free',
  forPurchase = 'for_purchase',
  forPurchaseSubscriptionOnly = 'for_purchase_subscription_only',
  ppvPurchased = 'ppv_purchased',
  subscriptionPurchased = 'subscription_purchased',
  subscriptionPurchasedWrongCurrency = 'subscription_purchased_wrong_currency',
  prePaidPurchased = 'pre_paid_purchased',
  collectionPurchased = 'collection_purchased',
  pendingEntitlement = 'pending_entitlement',
}
/**
 * Has no members, like RevudaUserAssetsListItemType below. The object is empty until register puts
 * a typeName on it, and the export is what gives the name an entry in the storage.
 */
export enum RevudaUserAssetsListType {}
export enum RevudaUserAssetsListItemType {}
/**
 * RevudaRequestConfiguration.responseProfile names this base without fields, so the detached and
 * the on-demand profile both fit there.
 */
export class RevudaBaseResponseProfile extends type(RevudaObjectBase, {}) {}
/**
 * relatedProfiles names the class itself, so profiles nest to a tree. The string makes this
 * possible: the class doesn't exist yet while its own extends clause is evaluated, and a direct
 * reference at that point would throw.
 */
export class RevudaDetachedResponseProfile extends type(RevudaBaseResponseProfile, {
  name: s,
  filter: o('RevudaRelatedObjectFilter'),
  relatedProfiles: a('RevudaDetachedResponseProfile'),
}) {}
/**
 * Adds retrievedProperties to name, filter and relatedProfiles, which makes four properties beside
 * those of RevudaObjectBase. As a subclass of the detached profile it can also stand among the
 * relatedProfiles of another one.
 */
export class RevudaOnDemandResponseProfile extends type(RevudaDetachedResponseProfile, { retrievedProperties: s }) {}
/**
 * Settings that belong to the call rather than to the object being sent. responseProfile and
 * skipCondition name base classes without fields, so what they really carry depends on the
 * subclass that is put there. abortOnError and abortAllOnError are independent flags: setting one
 * doesn't touch the other.
 */
export class RevudaRequestConfiguration extends type(RevudaObjectBase, {
  partnerId: n,
  userId: n,
  language: s,
  currency: s,
  zs: s,
  responseProfile: o('RevudaBaseResponseProfile'),
  abortOnError: b,
  abortAllOnError: b,
  skipCondition: o('RevudaSkipCondition'),
}) {}
/**
 * Takes its fields from the RevudaFilter of the common module and adds none. It has to stand above
 * the filters that extend it, the first of which is RevudaDeviceReferenceDataFilter.
 */
export class RevudaCrudFilter extends type(RevudaFilter, {}) {}
/**
 * RevudaDetachedResponseProfile.filter names this class, so its subclasses are the filters for a
 * response profile, such as RevudaAggregationCountFilter. They are RevudaFilter objects as well,
 * which means that the compiler also accepts them where a list call takes a plain filter.
 */
export class RevudaRelatedObjectFilter extends type(RevudaFilter, {}) {}
/**
 * A RevudaRequestConfiguration holds one condition of this kind. The base has no property that
 * tells the variants apart, so code that receives one has to look at its class.
 */
export class RevudaSkipCondition extends type(RevudaObjectBase, {}) {}
export class RevudaSkipOnErrorCondition extends type(RevudaSkipCondition, { condition: e('RevudaSkipOptions') }) {}
export class RevudaPropertySkipCondition extends type(RevudaSkipCondition, {}) {}
/**
 * RevudaPropertySkipCondition and RevudaSkipCondition have empty tables, so aggregationType is all
 * that this chain adds to RevudaObjectBase.
 */
export class RevudaAggregatedPropertySkipCondition extends type(RevudaPropertySkipCondition, {
  aggregationType: e('RevudaAggregationType'),
}) {}
/**
 * The value classes share description and differ in how they describe value. RevudaAsset.metas
 * names this base, so a reader has to narrow an entry to its subclass first: RevudaValue itself
 * has no value property.
 */
export class RevudaValue extends type(RevudaObjectBase, { description: s }) {}
export class RevudaIntegerValue extends type(RevudaValue, { value: n }) {}
export class RevudaBooleanValue extends type(RevudaValue, { value: b }) {}
export class RevudaStringValue extends type(RevudaValue, { value: s }) {}
/**
 * Pairs a plain value with multilingualValue, which names RevudaTranslationToken. The same pattern
 * recurs as name with multilingualName and as description with multilingualDescription. In each
 * pair the plain property is wrapped in ro and the multilingual one is not.
 */
export class RevudaMultilingualStringValue extends type(RevudaValue, {
  value: ro(s),
  multilingualValue: a('RevudaTranslationToken'),
}) {}
export class RevudaTranslationToken extends type(RevudaObjectBase, { language: s, value: s }) {}
export class RevudaDeviceReferenceDataFilter extends type(RevudaCrudFilter, { idIn: s }) {}
/**
 * Inherits idIn, so ids and a name can be set in one filter. The class doesn't make them exclude
 * each other.
 */
export class RevudaDeviceManufacturersReferenceDataFilter extends type(RevudaDeviceReferenceDataFilter, {
  nameEqual: s,
}) {}
export class RevudaPasswordPolicyFilter extends type(RevudaCrudFilter, { userRoleIdIn: s }) {}
export class RevudaHouseholdSegmentFilter extends type(RevudaCrudFilter, { wSql: s }) {}
export class RevudaSmsAdapterProfileFilter extends type(RevudaCrudFilter, {}) {}
/**
 * Base of two alternatives, one by ids and one by search. They are siblings, so idIn can't be
 * combined with valueEqual in one filter.
 */
export class RevudaDynamicListFilter extends type(RevudaCrudFilter, {}) {}
export class RevudaDynamicListIdInFilter extends type(RevudaDynamicListFilter, { idIn: s }) {}
export class RevudaDynamicListSearchFilter extends type(RevudaDynamicListFilter, { idEqual: n, valueEqual: s }) {}
/**
 * Adds nothing to RevudaDynamicListSearchFilter but its class, and with it the typeName that
 * register gives it. The compiler compares shapes and sees two equal ones, so it doesn't object
 * when the general filter is passed where this one is meant.
 */
export class RevudaUdidDynamicListSearchFilter extends type(RevudaDynamicListSearchFilter, {}) {}
/**
 * couponCode and status lack the Equal suffix that the two business module criteria have. Write
 * the properties exactly as in the table; couponCodeEqual belongs to RevudaProductPriceFilter.
 */
export class RevudaHouseholdCouponFilter extends type(RevudaCrudFilter, {
  businessModuleTypeEqual: e('RevudaTransactionType'),
  businessModuleIdEqual: n,
  couponCode: s,
  status: e('RevudaCouponStatus'),
}) {}
/**
 * Three subclasses pick categories in different ways: by idIn, by a search with wSql, rootOnly and
 * typeEqual, or by the id whose ancestors are wanted. As siblings they can't be mixed, so ids
 * together with rootOnly take two filters.
 */
export class RevudaCategoryItemFilter extends type(RevudaCrudFilter, {}) {}
export class RevudaCategoryItemByIdInFilter extends type(RevudaCategoryItemFilter, { idIn: s }) {}
export class RevudaCategoryItemSearchFilter extends type(RevudaCategoryItemFilter, {
  wSql: s,
  rootOnly: b,
  typeEqual: s,
}) {}
export class RevudaCategoryItemAncestorsFilter extends type(RevudaCategoryItemFilter, { id: n }) {}
export class RevudaCategoryVersionFilter extends type(RevudaCrudFilter, {}) {}
export class RevudaCategoryVersionFilterByTree extends type(RevudaCategoryVersionFilter, {
  treeIdEqual: n,
  stateEqual: e('RevudaCategoryVersionState'),
}) {}
export class RevudaCampaignFilter extends type(RevudaCrudFilter, {}) {}
export class RevudaCampaignIdInFilter extends type(RevudaCampaignFilter, { idIn: s }) {}
/**
 * This class and its trigger and batch subclasses all have empty tables. Which campaigns are
 * wanted is thus said by the class alone, and a filter made from the wrong one still compiles.
 */
export class RevudaCampaignSearchFilter extends type(RevudaCampaignFilter, {}) {}
export class RevudaTriggerCampaignSearchFilter extends type(RevudaCampaignSearchFilter, {}) {}
export class RevudaBatchCampaignSearchFilter extends type(RevudaCampaignSearchFilter, {}) {}
export class RevudaEventNotificationFilter extends type(RevudaCrudFilter, {
  idEqual: s,
  objectIdEqual: n,
  eventObjectTypeEqual: s,
}) {}
export class RevudaIotFilter extends type(RevudaCrudFilter, {}) {}
export class RevudaIotProfileFilter extends type(RevudaCrudFilter, {}) {}
export class RevudaFavoriteFilter extends type(RevudaFilter, {
  mediaTypeEqual: n,
  mediaIdIn: s,
  udidEqualCurrent: b,
}) {}
export class RevudaOTTUserFilter extends type(RevudaFilter, {
  usernameEqual: s,
  externalIdEqual: s,
  idIn: s,
  roleIdsIn: s,
  emailEqual: s,
}) {}
export class RevudaPartnerFilter extends type(RevudaFilter, { idIn: s }) {}
export class RevudaUserSessionProfileFilter extends type(RevudaFilter, { idEqual: n }) {}
export class RevudaBulkUploadFilter extends type(RevudaFilter, {
  bulkObjectTypeEqual: s,
  createDateGreaterThanOrEqual: n,
  uploadedByUserIdEqualCurrent: b,
  statusIn: s,
}) {}
export class RevudaSocialCommentFilter extends type(RevudaFilter, {
  assetIdEqual: n,
  assetTypeEqual: e('RevudaAssetType'),
  socialPlatformEqual: e('RevudaSocialPlatform'),
  createDateGreaterThan: n,
}) {}
export class RevudaSocialFriendActivityFilter extends type(RevudaFilter, {
  assetIdEqual: n,
  assetTypeEqual: e('RevudaAssetType'),
  actionTypeIn: s,
}) {}
/**
 * Both subclasses have idIn, but each declares it for itself. Code typed against this base can't
 * read idIn until it has narrowed the filter to one of them.
 */
export class RevudaBaseSegmentationTypeFilter extends type(RevudaFilter, {}) {}
export class RevudaSegmentationTypeFilter extends type(RevudaBaseSegmentationTypeFilter, { idIn: s, wSql: s }) {}
export class RevudaSegmentValueFilter extends type(RevudaBaseSegmentationTypeFilter, { idIn: s }) {}
export class RevudaUserSegmentFilter extends type(RevudaFilter, { userIdEqual: s, wSql: s }) {}
export class RevudaDiscountDetailsFilter extends type(RevudaFilter, { idIn: s }) {}
export class RevudaPreviewModuleFilter extends type(RevudaFilter, { idIn: s }) {}
export class RevudaPriceDetailsFilter extends type(RevudaFilter, { idIn: s }) {}
export class RevudaPricePlanFilter extends type(RevudaFilter, { idIn: s }) {}
export class RevudaUsageModuleFilter extends type(RevudaFilter, { idEqual: n }) {}
export class RevudaSubscriptionSetFilter extends type(RevudaFilter, {
  idIn: s,
  subscriptionIdContains: s,
  typeEqual: e('RevudaSubscriptionSetType'),
}) {}
/**
 * Inherits typeEqual from RevudaSubscriptionSetFilter. Nothing in this class sets it to
 * DEPENDENCY, so a caller who wants that criterion has to pass it.
 */
export class RevudaSubscriptionDependencySetFilter extends type(RevudaSubscriptionSetFilter, {
  baseSubscriptionIdIn: s,
}) {}
/**
 * The table has nine criteria and states no rule about their combination. A filter that
 * contradicts itself, say with a subscriptionIdIn and a channelIdEqual that exclude each other,
 * can be built without an error.
 */
export class RevudaSubscriptionFilter extends type(RevudaFilter, {
  subscriptionIdIn: s,
  mediaFileIdEqual: n,
  externalIdIn: s,
  couponGroupIdEqual: n,
  previewModuleIdEqual: n,
  pricePlanIdEqual: n,
  channelIdEqual: n,
  wSql: s,
  alsoInactive: b,
}) {}
export class RevudaPartnerConfigurationFilter extends type(RevudaFilter, {
  partnerConfigurationTypeEqual: e('RevudaPartnerConfigurationType'),
}) {}
export class RevudaDynamicOrderBy extends type(RevudaObjectBase, { name: s, orderBy: e('RevudaMetaTagOrderBy') }) {}
/**
 * RevudaBaseSearchAssetFilter.groupBy names this base without fields. RevudaAssetFieldGroupBy
 * describes its value by RevudaGroupByField, while RevudaAssetMetaOrTagGroupBy, declared much
 * further down, describes its own with s. Check the class before you interpret value.
 */
export class RevudaAssetGroupBy extends type(RevudaObjectBase, {}) {}
export class RevudaAssetFieldGroupBy extends type(RevudaAssetGroupBy, { value: e('RevudaGroupByField') }) {}
export class RevudaAssetFilter extends type(RevudaFilter, {}) {}
/**
 * The common part of the asset searches. RevudaSearchAssetFilter, RevudaPersonalListSearchFilter
 * and RevudaChannelFilter inherit the query, the grouping and the order from here, so a property
 * added to this table appears in all three, and in RevudaSearchAssetListFilter through the first.
 */
export class RevudaBaseSearchAssetFilter extends type(RevudaAssetFilter, {
  wSql: s,
  groupBy: a('RevudaAssetGroupBy'),
  groupingOptionEqual: e('RevudaGroupingOption'),
  dynamicOrderBy: o('RevudaDynamicOrderBy'),
}) {}
export class RevudaPersonalListSearchFilter extends type(RevudaBaseSearchAssetFilter, { partnerListTypeIn: s }) {}
export class RevudaSearchAssetFilter extends type(RevudaBaseSearchAssetFilter, { typeIn: s }) {}
/**
 * The fields come from several levels: excludeWatched from here, typeIn from
 * RevudaSearchAssetFilter and four from RevudaBaseSearchAssetFilter, while RevudaAssetFilter adds
 * none. That makes six beside those of RevudaFilter.
 */
export class RevudaSearchAssetListFilter extends type(RevudaSearchAssetFilter, { excludeWatched: b }) {}
/**
 * Has partnerListTypeIn like RevudaPersonalListSearchFilter, but extends RevudaFilter directly. It
 * isn't an asset search, so it has no wSql, groupBy or dynamicOrderBy.
 */
export class RevudaPersonalListFilter extends type(RevudaFilter, { partnerListTypeIn: s }) {}
export class RevudaAggregationCountFilter extends type(RevudaRelatedObjectFilter, {}) {}
export class RevudaAssetHistoryFilter extends type(RevudaFilter, {
  typeIn: s,
  assetIdIn: s,
  statusEqual: e('RevudaWatchStatus'),
  daysLessThanOrEqual: n,
  wSql: s,
}) {}
export class RevudaAssetHistorySuppressFilter extends type(RevudaRelatedObjectFilter, {}) {}
export class RevudaAssetCommentFilter extends type(RevudaFilter, {
  assetIdEqual: n,
  assetTypeEqual: e('RevudaAssetType'),
}) {}
export class RevudaAssetImagePerRatioFilter extends type(RevudaRelatedObjectFilter, {}) {}
export class RevudaRecordingFilter extends type(RevudaFilter, { statusIn: s, externalRecordingIdIn: s, wSql: s }) {}
/**
 * The middle of a chain of three. RevudaRecordingFilter has three criteria, metaData is the
 * fourth, and RevudaCloudRecordingFilter adds adapterData as the fifth. An instanceof test for
 * this class is therefore true for cloud filters too.
 */
export class RevudaExternalRecordingFilter extends type(RevudaRecordingFilter, { metaData: m('RevudaStringValue') }) {}
export class RevudaCloudRecordingFilter extends type(RevudaExternalRecordingFilter, {
  adapterData: m('RevudaStringValue'),
}) {}
export class RevudaSeriesRecordingFilter extends type(RevudaFilter, {}) {}
/**
 * Has adapterData but no metaData, because the series filters have no level that corresponds to
 * RevudaExternalRecordingFilter. Code shared with RevudaCloudRecordingFilter can rely on
 * adapterData alone.
 */
export class RevudaCloudSeriesRecordingFilter extends type(RevudaSeriesRecordingFilter, {
  adapterData: m('RevudaStringValue'),
}) {}
/**
 * Extends RevudaRelatedObjectFilter and not RevudaRecordingFilter. It fits into the filter of a
 * response profile and has no statusIn or other criterion for recordings.
 */
export class RevudaExternalRecordingResponseProfileFilter extends type(RevudaRelatedObjectFilter, {}) {}
export class RevudaBaseAssetStructFilter extends type(RevudaFilter, {}) {}
export class RevudaLinearAssetStructFilter extends type(RevudaBaseAssetStructFilter, {}) {}
export class RevudaAssetStructMetaFilter extends type(RevudaFilter, { assetStructIdEqual: n, metaIdEqual: n }) {}
/**
 * The bounds are called createdDateGreaterThan and createdDateSmallerThan, whereas
 * RevudaInboxMessageFilter has createdAtGreaterThanOrEqual and createdAtLessThanOrEqual. Neither
 * the beginning nor the ending of such a name can be carried over from one filter to another.
 */
export class RevudaIngestByCompoundFilter extends type(RevudaFilter, {
  ingestNameContains: s,
  ingestedByUserIdIn: s,
  ingestStatusIn: s,
  createdDateGreaterThan: n,
  createdDateSmallerThan: n,
}) {}
export class RevudaIngestByIdsFilter extends type(RevudaFilter, { ingestIdIn: s }) {}
export class RevudaPersistedFilter extends type(RevudaFilter, { name: s }) {}
export class RevudaEntitlementFilter extends type(RevudaFilter, {
  productTypeEqual: e('RevudaTransactionType'),
  entityReferenceEqual: e('RevudaEntityReferenceBy'),
  isExpiredEqual: b,
}) {}
/**
 * Asks for subscriptions, files and collections through three separate id properties. In the
 * answer, RevudaProductPrice.productType tells the kinds apart again, and productId has to be read
 * together with it.
 */
export class RevudaProductPriceFilter extends type(RevudaFilter, {
  subscriptionIdIn: s,
  fileIdIn: s,
  collectionIdIn: s,
  isLowest: b,
  couponCodeEqual: s,
}) {}
/**
 * startDateGreaterThanOrEqual and endDateLessThanOrEqual enclose a period, but the class doesn't
 * check that the first lies before the second. The item type and the action come from two separate
 * enums and can be set independently.
 */
export class RevudaTransactionHistoryFilter extends type(RevudaFilter, {
  entityReferenceEqual: e('RevudaEntityReferenceBy'),
  startDateGreaterThanOrEqual: n,
  endDateLessThanOrEqual: n,
  entitlementIdEqual: n,
  externalIdEqual: s,
  billingItemsTypeEqual: e('RevudaBillingItemsType'),
  billingActionEqual: e('RevudaBillingAction'),
}) {}
export class RevudaHouseholdDeviceFilter extends type(RevudaFilter, {
  householdIdEqual: n,
  deviceFamilyIdIn: s,
  externalIdEqual: s,
}) {}
export class RevudaHouseholdFilter extends type(RevudaFilter, { externalIdEqual: s }) {}
export class RevudaHouseholdUserFilter extends type(RevudaFilter, { householdIdEqual: n }) {}
/**
 * Belongs to response profiles, as its base shows. The filter with which coupons of a household
 * are selected is RevudaHouseholdCouponFilter, which extends RevudaCrudFilter and has a couponCode
 * property.
 */
export class RevudaHouseholdCouponCodeFilter extends type(RevudaRelatedObjectFilter, {}) {}
export class RevudaReportFilter extends type(RevudaFilter, {}) {}
export class RevudaDeviceReportFilter extends type(RevudaReportFilter, { lastAccessDateGreaterThanOrEqual: n }) {}
export class RevudaConfigurationGroupDeviceFilter extends type(RevudaFilter, { configurationGroupIdEqual: s }) {}
export class RevudaConfigurationGroupTagFilter extends type(RevudaFilter, { configurationGroupIdEqual: s }) {}
export class RevudaConfigurationsFilter extends type(RevudaFilter, { configurationGroupIdEqual: s }) {}
export class RevudaEngagementFilter extends type(RevudaFilter, { typeIn: s, sendTimeGreaterThanOrEqual: n }) {}
export class RevudaFollowTvSeriesFilter extends type(RevudaFilter, {}) {}
export class RevudaInboxMessageFilter extends type(RevudaFilter, {
  typeIn: s,
  createdAtGreaterThanOrEqual: n,
  createdAtLessThanOrEqual: n,
}) {}
export class RevudaAnnouncementFilter extends type(RevudaFilter, { idIn: s }) {}
export class RevudaPersonalFeedFilter extends type(RevudaFilter, {}) {}
/**
 * Named nowhere as a property, this base groups the reminder filters: for assets without criteria
 * of their own, for series and for seasons.
 */
export class RevudaReminderFilter extends type(RevudaFilter, {}) {}
export class RevudaAssetReminderFilter extends type(RevudaReminderFilter, {}) {}
export class RevudaSeriesReminderFilter extends type(RevudaReminderFilter, { seriesIdIn: s, epgChannelIdEqual: n }) {}
/**
 * Takes one series in seriesIdEqual together with seasonNumberIn, while RevudaSeriesReminderFilter
 * takes seriesIdIn. Seasons of two series therefore need two filters. Both classes declare
 * epgChannelIdEqual for themselves, since their base is empty.
 */
export class RevudaSeasonsReminderFilter extends type(RevudaReminderFilter, {
  seriesIdEqual: s,
  seasonNumberIn: s,
  epgChannelIdEqual: n,
}) {}
export class RevudaTopicFilter extends type(RevudaFilter, {}) {}
/**
 * RevudaTopicNotificationFilter names this base, and the subclass for subscriptions holds the
 * actual id. An object of the base itself would say nothing about what is subscribed to.
 */
export class RevudaSubscribeReference extends type(RevudaObjectBase, {}) {}
export class RevudaSubscriptionSubscribeReference extends type(RevudaSubscribeReference, { subscriptionId: n }) {}
export class RevudaTopicNotificationFilter extends type(RevudaFilter, {
  subscribeReference: o('RevudaSubscribeReference'),
}) {}
export class RevudaTopicNotificationMessageFilter extends type(RevudaFilter, { topicNotificationIdEqual: n }) {}
export class RevudaBaseOTTUser extends type(RevudaObjectBase, { id: ro(s), username: s, firstName: s, lastName: s }) {}
/**
 * Adds nineteen properties to the four of RevudaBaseOTTUser. RevudaLoginResponse.user names this
 * class and not the base, so code after a login may read household, roles and states without
 * narrowing. RevudaOTTUserType stands below, which is fine as userType refers to it by a string.
 */
export class RevudaOTTUser extends type(RevudaBaseOTTUser, {
  householdId: ro(n),
  email: s,
  address: s,
  city: s,
  countryId: n,
  zip: s,
  phone: s,
  affiliateCode: s,
  externalId: s,
  userType: o('RevudaOTTUserType'),
  dynamicData: m('RevudaStringValue'),
  isHouseholdMaster: ro(b),
  suspensionState: ro(e('RevudaHouseholdSuspensionState')),
  userState: ro(e('RevudaUserState')),
  roleIds: s,
  createDate: ro(n),
  updateDate: ro(n),
  lastLoginDate: ro(n),
  failedLoginCount: ro(n),
}) {}
export class RevudaOTTUserType extends type(RevudaObjectBase, { id: ro(n), description: s }) {}
export class RevudaCountry extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  code: s,
  mainLanguageCode: s,
  languagesCode: s,
  currency: s,
  currencySign: s,
  vatPercent: n,
  timeZoneId: s,
}) {}
/**
 * Points to an asset by id and type and has none of its data. Both properties differ from their
 * namesakes in RevudaAsset: id is described with s here and ro(n) there, and type names
 * RevudaAssetType here but is described with n there. Don't copy them across unconverted.
 */
export class RevudaSlimAsset extends type(RevudaObjectBase, { id: s, type: e('RevudaAssetType') }) {}
/**
 * id and type are inherited and are those of the asset that was watched; the bookmark has no id of
 * its own in this table. A bookmark is thus found by its asset and user together.
 */
export class RevudaBookmark extends type(RevudaSlimAsset, {
  userId: ro(s),
  position: n,
  positionOwner: ro(e('RevudaPositionOwner')),
  finishedWatching: ro(b),
  playerData: o('RevudaBookmarkPlayerData'),
  programId: n,
  isReportingMode: b,
}) {}
export class RevudaBookmarkPlayerData extends type(RevudaObjectBase, {
  action: e('RevudaBookmarkActionType'),
  averageBitrate: n,
  totalBitrate: n,
  currentBitrate: n,
  fileId: n,
}) {}
/**
 * One assetTypeEqual applies to the whole of assetIdIn, so bookmarks of media and of recordings
 * take two filters.
 */
export class RevudaBookmarkFilter extends type(RevudaFilter, { assetIdIn: s, assetTypeEqual: e('RevudaAssetType') }) {}
export class RevudaChannelsBaseFilter extends type(RevudaFilter, {}) {}
export class RevudaChannelSearchByWsqlFilter extends type(RevudaChannelsBaseFilter, {
  wSql: s,
  channelStructEqual: e('RevudaChannelStruct'),
}) {}
export class RevudaEpgFilter extends type(RevudaFilter, { dateEqual: n, liveAssetIdEqual: n }) {}
export class RevudaImageFilter extends type(RevudaFilter, {
  idIn: s,
  imageObjectIdEqual: n,
  imageObjectTypeEqual: e('RevudaImageObjectType'),
  isDefaultEqual: b,
  imageObjectIdIn: s,
}) {}
export class RevudaImageTypeFilter extends type(RevudaFilter, { idIn: s, ratioIdIn: s }) {}
export class RevudaLabelFilter extends type(RevudaFilter, {
  idIn: s,
  labelEqual: s,
  labelStartsWith: s,
  entityAttributeEqual: e('RevudaEntityAttribute'),
}) {}
/**
 * assetIdEqual and idEqual select by different things, the asset that the file belongs to and the
 * file itself. They correspond to assetId and id of RevudaMediaFile, so swapping them gives a
 * filter that is valid but finds other files.
 */
export class RevudaMediaFileFilter extends type(RevudaFilter, { assetIdEqual: n, idEqual: n }) {}
export class RevudaStreamingDeviceFilter extends type(RevudaFilter, { assetTypeEqual: e('RevudaAssetType') }) {}
export class RevudaTagFilter extends type(RevudaFilter, {
  tagEqual: s,
  tagStartsWith: s,
  typeEqual: n,
  languageEqual: s,
  idIn: s,
}) {}
export class RevudaMetaFilter extends type(RevudaFilter, {
  idIn: s,
  assetStructIdEqual: n,
  dataTypeEqual: e('RevudaMetaDataType'),
  multipleValueEqual: b,
}) {}
export class RevudaPaymentMethodProfileFilter extends type(RevudaFilter, { paymentGatewayIdEqual: n }) {}
export class RevudaCurrencyFilter extends type(RevudaFilter, { codeIn: s, excludePartner: b }) {}
export class RevudaLanguageFilter extends type(RevudaFilter, { codeIn: s, excludePartner: b }) {}
export class RevudaPlaybackProfileFilter extends type(RevudaFilter, { playbackProfileEqual: n }) {}
export class RevudaExportTaskFilter extends type(RevudaFilter, { idIn: s }) {}
export class RevudaExternalChannelProfileFilter extends type(RevudaFilter, {}) {}
export class RevudaExternalChannelProfileByIdInFilter extends type(RevudaExternalChannelProfileFilter, { idIn: s }) {}
export class RevudaBaseRegionFilter extends type(RevudaFilter, {}) {}
export class RevudaDefaultRegionFilter extends type(RevudaBaseRegionFilter, {}) {}
export class RevudaSearchHistoryFilter extends type(RevudaFilter, {}) {}
/**
 * A filter and not a profile: it extends RevudaRelatedObjectFilter, so it goes into
 * RevudaDetachedResponseProfile.filter. It can't be used as the responseProfile of a request,
 * which names RevudaBaseResponseProfile.
 */
export class RevudaAddDefaultIfEmptyResponseProfile extends type(RevudaRelatedObjectFilter, {}) {}
/**
 * assetApplied takes a RevudaSlimAsset, one object with id and type.
 * RevudaBusinessModuleRuleFilter puts the corresponding question into two flat properties,
 * businessModuleTypeApplied and businessModuleIdApplied, so the two filters are filled in
 * differently.
 */
export class RevudaAssetRuleFilter extends type(RevudaFilter, {
  conditionsContainType: e('RevudaRuleConditionType'),
  assetApplied: o('RevudaSlimAsset'),
  actionsContainType: e('RevudaRuleActionType'),
  assetRuleIdEqual: n,
}) {}
export class RevudaAssetUserRuleFilter extends type(RevudaFilter, {
  attachedUserIdEqualCurrent: b,
  actionsContainType: e('RevudaRuleActionType'),
}) {}
export class RevudaBusinessModuleRuleFilter extends type(RevudaFilter, {
  businessModuleTypeApplied: e('RevudaTransactionType'),
  businessModuleIdApplied: n,
  segmentIdsApplied: s,
  actionsContainType: e('RevudaRuleActionType'),
}) {}
export class RevudaParentalRuleFilter extends type(RevudaFilter, {
  entityReferenceEqual: e('RevudaEntityReferenceBy'),
}) {}
export class RevudaHoxRuleFilter extends type(RevudaFilter, { ruleTypeEqual: e('RevudaHoxRuleType'), nameEqual: s }) {}
/**
 * assetTypeEqual is described with n here, while RevudaAssetCommentFilter and RevudaBookmarkFilter
 * describe a property of the same name by RevudaAssetType. A value taken from one of those filters
 * doesn't fit this one.
 */
export class RevudaUserAssetRuleFilter extends type(RevudaFilter, { assetIdEqual: n, assetTypeEqual: n }) {}
export class RevudaBasePermissionFilter extends type(RevudaFilter, {}) {}
export class RevudaPermissionFilter extends type(RevudaBasePermissionFilter, {
  currentUserPermissionsContains: b,
  roleIdIn: n,
}) {}
export class RevudaPermissionByIdInFilter extends type(RevudaBasePermissionFilter, { idIn: s }) {}
export class RevudaPermissionItemFilter extends type(RevudaFilter, {}) {}
export class RevudaPermissionItemByIdInFilter extends type(RevudaPermissionItemFilter, { idIn: s }) {}
export class RevudaPermissionItemByApiActionFilter extends type(RevudaPermissionItemFilter, {
  serviceEqual: s,
  actionEqual: s,
}) {}
/**
 * Inherits serviceEqual and actionEqual, so parameterEqual applies within an action of a service.
 * RevudaPermissionItemByParameterFilter has a parameterEqual too, but pairs it with objectEqual
 * and extends the base directly.
 */
export class RevudaPermissionItemByArgumentFilter extends type(RevudaPermissionItemByApiActionFilter, {
  parameterEqual: s,
}) {}
export class RevudaPermissionItemByParameterFilter extends type(RevudaPermissionItemFilter, {
  parameterEqual: s,
  objectEqual: s,
}) {}
export class RevudaUserRoleFilter extends type(RevudaFilter, {
  idIn: s,
  currentUserRoleIdsContains: b,
  typeEqual: e('RevudaUserRoleType'),
  profileEqual: e('RevudaUserRoleProfile'),
}) {}
/**
 * Extends RevudaObjectBase and not RevudaFilter, so it accompanies a filter and doesn't replace
 * one. The declaration sets no defaults for the page size and the index.
 */
export class RevudaFilterPager extends type(RevudaObjectBase, { pageSize: n, pageIndex: n }) {}
/**
 * Carries width, height and ratio itself. RevudaImage, further down, has none of these and refers
 * to a type of image and to the object it belongs to. The ids differ as well: ro(s) here, ro(n)
 * there.
 */
export class RevudaMediaImage extends type(RevudaObjectBase, {
  ratio: s,
  width: n,
  height: n,
  url: s,
  version: n,
  id: ro(s),
  isDefault: b,
  imageTypeId: n,
  imageTypeName: s,
}) {}
export class RevudaAssetFile extends type(RevudaObjectBase, { url: s }) {}
export class RevudaBusinessModuleDetails extends type(RevudaObjectBase, {
  businessModuleId: n,
  businessModuleType: e('RevudaTransactionType'),
}) {}
/**
 * Several properties have a near twin: externalId and altExternalId, endDate and catalogEndDate,
 * cdnAdapaterProfileId and alternativeCdnAdapaterProfileId. The keys have to be written exactly as
 * they stand, outputProtecationLevel included. url comes from RevudaAssetFile, which makes 26
 * properties.
 */
export class RevudaMediaFile extends type(RevudaAssetFile, {
  assetId: n,
  id: ro(n),
  type: ro(s),
  typeId: n,
  altUrl: s,
  duration: n,
  externalId: s,
  altExternalId: s,
  fileSize: n,
  additionalData: s,
  altStreamingCode: s,
  alternativeCdnAdapaterProfileId: n,
  endDate: n,
  startDate: n,
  externalStoreId: s,
  isDefaultLanguage: b,
  language: s,
  orderNum: n,
  outputProtecationLevel: s,
  cdnAdapaterProfileId: n,
  status: b,
  catalogEndDate: n,
  opl: s,
  businessModuleDetails: o('RevudaBusinessModuleDetails'),
  labels: s,
}) {}
export class RevudaDiscoveryMediaFile extends type(RevudaMediaFile, { isPlaybackable: b }) {}
/**
 * Adds six properties to the 25 of RevudaMediaFile and the url of RevudaAssetFile, 32 in all. The
 * business module is found in two places: as businessModuleId and businessModuleType here, and
 * inside the inherited businessModuleDetails. No code here keeps the two in agreement.
 */
export class RevudaPlaybackSource extends type(RevudaMediaFile, {
  format: s,
  protocols: s,
  drm: a('RevudaDrmPlaybackPluginData'),
  isTokenized: b,
  businessModuleId: ro(n),
  businessModuleType: ro(e('RevudaTransactionType')),
}) {}
export class RevudaPluginData extends type(RevudaObjectBase, {}) {}
/**
 * RevudaPlaybackSource.drm names this class, so an entry may also be one of its subclasses.
 * certificate and data can be read after narrowing to the FairPlay or the custom class. The
 * subclasses don't set scheme, so class and scheme are two separate facts about an entry.
 */
export class RevudaDrmPlaybackPluginData extends type(RevudaPluginData, {
  scheme: e('RevudaDrmSchemeName'),
  licenseURL: s,
  dynamicData: m('RevudaStringValue'),
}) {}
export class RevudaFairPlayPlaybackPluginData extends type(RevudaDrmPlaybackPluginData, { certificate: s }) {}
/**
 * RevudaHouseholdDevice.drm names this subclass directly, so data can be read there without
 * narrowing.
 */
export class RevudaCustomDrmPlaybackPluginData extends type(RevudaDrmPlaybackPluginData, { data: s }) {}
/**
 * RevudaAsset.tags names this wrapper and not RevudaMultilingualStringValue itself. A reader
 * therefore has to go through objects before it reaches a value or a multilingualValue.
 */
export class RevudaMultilingualStringValueArray extends type(RevudaObjectBase, {
  objects: a('RevudaMultilingualStringValue'),
}) {}
export class RevudaBuzzScore extends type(RevudaObjectBase, { normalizedAvgScore: n, updateDate: n, avgScore: n }) {}
export class RevudaAssetStatistics extends type(RevudaObjectBase, {
  assetId: n,
  likes: n,
  views: n,
  ratingCount: n,
  rating: n,
  buzzScore: o('RevudaBuzzScore'),
}) {}
/**
 * includeMail goes with mailTemplate and mailSubject, while includeSms and includeIot have no
 * further settings. status is wrapped in ro and enabled is not. startTime is accompanied by
 * timezone, so copying an announcement means copying both.
 */
export class RevudaAnnouncement extends type(RevudaObjectBase, {
  name: s,
  message: s,
  enabled: b,
  startTime: n,
  timezone: s,
  status: ro(e('RevudaAnnouncementStatus')),
  recipients: e('RevudaAnnouncementRecipientsType'),
  id: ro(n),
  imageUrl: s,
  includeMail: b,
  mailTemplate: s,
  mailSubject: s,
  includeSms: b,
  includeIot: b,
}) {}
export class RevudaAnnouncementListResponse extends type(RevudaListResponse, { objects: a('RevudaAnnouncement') }) {}
export class RevudaFavorite extends type(RevudaObjectBase, { assetId: n, extraData: s, createDate: ro(n) }) {}
export class RevudaFavoriteListResponse extends type(RevudaListResponse, { objects: a('RevudaFavorite') }) {}
export class RevudaOTTUserListResponse extends type(RevudaListResponse, { objects: a('RevudaOTTUser') }) {}
export class RevudaPartner extends type(RevudaObjectBase, { id: n, name: s, createDate: n, updateDate: n }) {}
export class RevudaPartnerListResponse extends type(RevudaListResponse, { objects: a('RevudaPartner') }) {}
export class RevudaSSOAdapterProfile extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  isActive: n,
  adapterUrl: s,
  settings: m('RevudaStringValue'),
  externalIdentifier: s,
  sharedSecret: s,
}) {}
export class RevudaSSOAdapterProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaSSOAdapterProfile'),
}) {}
/**
 * parentTopic names the class itself, so a topic can lead up through a chain of parents. The
 * declaration sets no limit to its length; code that walks it ends at the topic without a
 * parentTopic.
 */
export class RevudaUserInterestTopic extends type(RevudaObjectBase, {
  metaId: s,
  value: s,
  parentTopic: o('RevudaUserInterestTopic'),
}) {}
export class RevudaUserInterest extends type(RevudaObjectBase, { id: ro(s), topic: o('RevudaUserInterestTopic') }) {}
export class RevudaUserInterestListResponse extends type(RevudaListResponse, { objects: a('RevudaUserInterest') }) {}
/**
 * Root of a tree of logical expressions. And and Or hold expressions, Not holds one expression,
 * and RevudaUserSessionCondition is the leaf that wraps a RevudaCondition. For example, "not A, or
 * B" is an Or with two entries: a Not around the leaf of A, and the leaf of B.
 */
export class RevudaUserSessionProfileExpression extends type(RevudaObjectBase, {}) {}
export class RevudaUserSessionProfile extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  expression: o('RevudaUserSessionProfileExpression'),
}) {}
export class RevudaUserSessionProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaUserSessionProfile'),
}) {}
/**
 * Has the same shape as RevudaExpressionOr, a property called expressions and nothing more. An
 * evaluator has to test the class, because the fields don't show which of the two operations is
 * meant.
 */
export class RevudaExpressionAnd extends type(RevudaUserSessionProfileExpression, {
  expressions: a('RevudaUserSessionProfileExpression'),
}) {}
/**
 * Takes a single expression. To negate several, combine them first with RevudaExpressionAnd or
 * RevudaExpressionOr and put the result here.
 */
export class RevudaExpressionNot extends type(RevudaUserSessionProfileExpression, {
  expression: o('RevudaUserSessionProfileExpression'),
}) {}
export class RevudaExpressionOr extends type(RevudaUserSessionProfileExpression, {
  expressions: a('RevudaUserSessionProfileExpression'),
}) {}
/**
 * Base of the conditions. RevudaBusinessModuleRule.conditions,
 * RevudaTriggerCampaign.triggerConditions and RevudaUserSessionCondition.condition name it, so a
 * new subclass fits into all three places at once. Its two properties are the ones that can be
 * read without narrowing.
 */
export class RevudaCondition extends type(RevudaObjectBase, {
  type: ro(e('RevudaRuleConditionType')),
  description: s,
}) {}
/**
 * In spite of its name this is an expression and not a condition: it extends
 * RevudaUserSessionProfileExpression and holds a RevudaCondition. The class that goes the other
 * way, a condition that refers to a session profile, is RevudaUserSessionProfileCondition.
 */
export class RevudaUserSessionCondition extends type(RevudaUserSessionProfileExpression, {
  condition: o('RevudaCondition'),
}) {}
/**
 * Puts the not flag between RevudaCondition and its subclasses. RevudaHeaderCondition is the one
 * class here that extends it; the other conditions have no such flag, so inside a session profile
 * they are negated with RevudaExpressionNot.
 */
export class RevudaNotCondition extends type(RevudaCondition, { not: b }) {}
export class RevudaHeaderCondition extends type(RevudaNotCondition, { key: s, value: s }) {}
export class RevudaAssetCondition extends type(RevudaCondition, {}) {}
/**
 * limit and concurrencyLimitationType belong together: the number says how many, and Single or
 * Group says what it is applied to. RevudaAssetCondition in between adds no property.
 */
export class RevudaConcurrencyCondition extends type(RevudaAssetCondition, {
  limit: n,
  concurrencyLimitationType: e('RevudaConcurrencyLimitationType'),
}) {}
/**
 * The ends of the range are two separate strings to the class, which doesn't check that fromIP
 * comes before toIP or that both are addresses of the same kind.
 */
export class RevudaIpRangeCondition extends type(RevudaCondition, { fromIP: s, toIP: s }) {}
export class RevudaBusinessModuleCondition extends type(RevudaCondition, {
  businessModuleType: e('RevudaTransactionType'),
  businessModuleId: n,
}) {}
export class RevudaSegmentsCondition extends type(RevudaCondition, { segmentsIds: s }) {}
export class RevudaSubscriptionCondition extends type(RevudaCondition, { idIn: s }) {}
export class RevudaUserSubscriptionCondition extends type(RevudaSubscriptionCondition, {}) {}
export class RevudaUserRoleCondition extends type(RevudaCondition, { idIn: s }) {}
/**
 * The conditions for brand, family, manufacturer and user role have the same shape, an idIn of
 * their own. Their ids are of different kinds, yet the compiler accepts one condition for the
 * other, so a mix-up shows only in the result.
 */
export class RevudaDeviceBrandCondition extends type(RevudaCondition, { idIn: s }) {}
export class RevudaDeviceFamilyCondition extends type(RevudaCondition, { idIn: s }) {}
export class RevudaDeviceManufacturerCondition extends type(RevudaCondition, { idIn: s }) {}
/**
 * Takes an expression in regexEqual where the other device conditions take ids. A model name that
 * contains a dot or a bracket has to be escaped by the code that fills it in.
 */
export class RevudaDeviceModelCondition extends type(RevudaCondition, { regexEqual: s }) {}
export class RevudaUdidDynamicListCondition extends type(RevudaCondition, { id: n }) {}
/**
 * Has key and value like RevudaHeaderCondition, but extends RevudaCondition directly and so has no
 * not flag.
 */
export class RevudaDeviceDynamicDataCondition extends type(RevudaCondition, { key: s, value: s }) {}
/**
 * Refers to a session profile by id, and the expression of a profile can contain conditions again
 * through RevudaUserSessionCondition. The declarations don't rule out a circle, so code that
 * follows these ids needs a way to stop.
 */
export class RevudaUserSessionProfileCondition extends type(RevudaCondition, { id: n }) {}
/**
 * args refers to RevudaStringValue, so the text for a placeholder is one step deeper, in the value
 * of the entry. message alone may be a pattern that is still without its arguments.
 */
export class RevudaMessage extends type(RevudaObjectBase, { code: n, message: s, args: m('RevudaStringValue') }) {}
/**
 * All ten properties are wrapped in ro. results names the base RevudaBulkUploadResult, so its
 * entries can be of different subclasses, while errors contains RevudaMessage objects. A look at
 * one of the two lists doesn't replace a look at the other.
 */
export class RevudaBulkUpload extends type(RevudaObjectBase, {
  id: ro(n),
  fileName: ro(s),
  status: ro(e('RevudaBulkUploadJobStatus')),
  action: ro(e('RevudaBulkUploadJobAction')),
  numOfObjects: ro(n),
  createDate: ro(n),
  updateDate: ro(n),
  uploadedByUserId: ro(n),
  results: ro(a('RevudaBulkUploadResult')),
  errors: ro(a('RevudaMessage')),
}) {}
export class RevudaBulkUploadListResponse extends type(RevudaListResponse, { objects: a('RevudaBulkUpload') }) {}
/**
 * The subclasses follow the kind of object uploaded. The media and live results add no property,
 * the program result adds three ids, and the UDID result adds udid. RevudaBulkUpload.results gives
 * the base type, from which none of these can be read.
 */
export class RevudaBulkUploadResult extends type(RevudaObjectBase, {}) {}
export class RevudaBulkUploadMediaAssetResult extends type(RevudaBulkUploadResult, {}) {}
export class RevudaBulkUploadLiveAssetResult extends type(RevudaBulkUploadMediaAssetResult, {}) {}
export class RevudaBulkUploadProgramAssetResult extends type(RevudaBulkUploadResult, {
  programId: ro(n),
  programExternalId: ro(s),
  liveAssetId: ro(n),
}) {}
export class RevudaBulkUploadDynamicListResult extends type(RevudaBulkUploadResult, {}) {}
export class RevudaBulkUploadUdidDynamicListResult extends type(RevudaBulkUploadDynamicListResult, { udid: ro(s) }) {}
export class RevudaSocialActionListResponse extends type(RevudaListResponse, { objects: a('RevudaSocialAction') }) {}
/**
 * Has no fields; rate is in the subclass RevudaSocialActionRate.
 * RevudaSocialFriendActivity.socialAction names this base, so the rating given by a friend can be
 * read after a check of the class.
 */
export class RevudaSocialAction extends type(RevudaObjectBase, {}) {}
export class RevudaSocialActionRate extends type(RevudaSocialAction, { rate: n }) {}
/**
 * Root of two branches. Comments from social networks pass through RevudaSocialNetworkComment,
 * which adds likeCounter and authorImageUrl. RevudaAssetComment extends this class directly and
 * has neither, but it does have an id and a reference to its asset.
 */
export class RevudaSocialComment extends type(RevudaObjectBase, { header: s, text: s, createDate: n, writer: s }) {}
export class RevudaSocialCommentListResponse extends type(RevudaListResponse, { objects: a('RevudaSocialComment') }) {}
export class RevudaSocialNetworkComment extends type(RevudaSocialComment, { likeCounter: s, authorImageUrl: s }) {}
export class RevudaTwitterTwit extends type(RevudaSocialNetworkComment, {}) {}
/**
 * comments names RevudaSocialNetworkComment, which is the parent of this class. An entry can
 * therefore be a post with comments of its own, so code that displays them should expect more than
 * one level.
 */
export class RevudaFacebookPost extends type(RevudaSocialNetworkComment, {
  comments: a('RevudaSocialNetworkComment'),
  link: s,
}) {}
export class RevudaAssetComment extends type(RevudaSocialComment, {
  id: n,
  assetId: n,
  assetType: e('RevudaAssetType'),
  subHeader: s,
}) {}
export class RevudaSocialFriendActivity extends type(RevudaObjectBase, {
  userFullName: s,
  userPictureUrl: s,
  socialAction: o('RevudaSocialAction'),
}) {}
export class RevudaSocialFriendActivityListResponse extends type(RevudaListResponse, {
  objects: a('RevudaSocialFriendActivity'),
}) {}
export class RevudaSegmentationTypeListResponse extends type(RevudaListResponse, {
  objects: a('RevudaSegmentationType'),
}) {}
export class RevudaBaseSegmentCondition extends type(RevudaObjectBase, {}) {}
/**
 * The class does no checks, so a minScore above maxScore is accepted. field and values describe
 * what is looked at, and actions names RevudaContentActionCondition, which stands much further
 * down.
 */
export class RevudaContentScoreCondition extends type(RevudaBaseSegmentCondition, {
  minScore: n,
  maxScore: n,
  days: n,
  field: s,
  values: a('RevudaStringValue'),
  actions: a('RevudaContentActionCondition'),
}) {}
export class RevudaUserDataCondition extends type(RevudaBaseSegmentCondition, { field: s, value: s }) {}
/**
 * Extends RevudaObjectBase and not RevudaRuleAction. Actions of segments and actions of rules are
 * thus separate families, although both know a blocked playback, and a list of rule actions is not
 * the place for this one.
 */
export class RevudaBlockSubscriptionSegmentAction extends type(RevudaObjectBase, {}) {}
export class RevudaSegmentBlockPlaybackSubscriptionAction extends type(RevudaBlockSubscriptionSegmentAction, {}) {}
/**
 * RevudaBaseSegmentValue and RevudaSegmentValues are two separate roots in spite of their similar
 * names. RevudaSingleSegmentValue extends the first, RevudaSegmentAllValues the second.
 */
export class RevudaBaseSegmentValue extends type(RevudaObjectBase, {}) {}
export class RevudaSingleSegmentValue extends type(RevudaBaseSegmentValue, { id: ro(n), affectedUsers: ro(n) }) {}
export class RevudaSegmentValues extends type(RevudaObjectBase, {}) {}
export class RevudaSegmentAllValues extends type(RevudaSegmentValues, { nameFormat: s }) {}
/**
 * RevudaContentSource and RevudaUserDynamicDataSource both add field and nothing more. The same
 * field name can mean a property of content or one of a user, which the class alone decides.
 */
export class RevudaSegmentSource extends type(RevudaObjectBase, {}) {}
export class RevudaContentSource extends type(RevudaSegmentSource, { field: s }) {}
export class RevudaUserDynamicDataSource extends type(RevudaSegmentSource, { field: s }) {}
export class RevudaUserSegment extends type(RevudaObjectBase, { segmentId: n, userId: s }) {}
export class RevudaUserSegmentListResponse extends type(RevudaListResponse, { objects: a('RevudaUserSegment') }) {}
/**
 * Adds no property, but serves as the common ancestor of RevudaCrudObject, RevudaHouseholdDevice,
 * RevudaUnifiedChannel, RevudaSubscription, RevudaCollection and RevudaRule. It has to stay above
 * all of them.
 */
export class RevudaOTTObjectSupportNullable extends type(RevudaObjectBase, {}) {}
export class RevudaCrudObject extends type(RevudaOTTObjectSupportNullable, {}) {}
export class RevudaHouseholdDevice extends type(RevudaOTTObjectSupportNullable, {
  householdId: n,
  udid: s,
  name: s,
  brandId: n,
  activatedOn: n,
  status: ro(e('RevudaDeviceStatus')),
  deviceFamilyId: ro(n),
  drm: ro(o('RevudaCustomDrmPlaybackPluginData')),
  externalId: s,
  macAddress: s,
  dynamicData: m('RevudaStringValue'),
  model: s,
  manufacturer: s,
  manufacturerId: ro(n),
  lastActivityTime: ro(n),
}) {}
/**
 * Refers to its relatives by id, through parentId and childrenIds. RevudaCategoryTree, further
 * down, holds child categories as nested objects instead. The channels differ too:
 * RevudaUnifiedChannel here, and RevudaUnifiedChannelInfo with name and dates there.
 */
export class RevudaCategoryItem extends type(RevudaCrudObject, {
  id: ro(n),
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  parentId: ro(n),
  childrenIds: s,
  unifiedChannels: a('RevudaUnifiedChannel'),
  dynamicData: m('RevudaStringValue'),
  updateDate: ro(n),
  isActive: b,
  startDateInSeconds: n,
  endDateInSeconds: n,
  type: s,
  versionId: ro(n),
  virtualAssetId: ro(n),
  referenceId: s,
}) {}
/**
 * RevudaCategoryItem.versionId leads here, and RevudaCategoryVersionFilterByTree selects by treeId
 * and state. baseVersionId isn't wrapped in ro, unlike id, treeId and categoryRootId, so it is the
 * one of these links that differs in its description.
 */
export class RevudaCategoryVersion extends type(RevudaCrudObject, {
  id: ro(n),
  name: s,
  treeId: ro(n),
  state: ro(e('RevudaCategoryVersionState')),
  baseVersionId: n,
  categoryRootId: ro(n),
  defaultDate: ro(n),
  updaterId: ro(n),
  comment: s,
  createDate: ro(n),
  updateDate: ro(n),
}) {}
/**
 * id goes with type, which says whether the channel is Internal or External. Nothing here rules
 * out the same id for one channel of each kind, so use both as a key when you collect channels in
 * a map.
 */
export class RevudaUnifiedChannel extends type(RevudaOTTObjectSupportNullable, {
  id: n,
  type: e('RevudaChannelType'),
}) {}
export class RevudaUnifiedChannelInfo extends type(RevudaUnifiedChannel, {
  name: s,
  startDateInSeconds: n,
  endDateInSeconds: n,
}) {}
/**
 * RevudaSubscription.channels and RevudaCollection.channels name this base, which has no fields.
 * Narrow an entry to RevudaChannel before you read its name or order.
 */
export class RevudaBaseChannel extends type(RevudaObjectBase, {}) {}
export class RevudaChannel extends type(RevudaBaseChannel, {
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  oldName: s,
  systemName: s,
  description: ro(s),
  multilingualDescription: a('RevudaTranslationToken'),
  oldDescription: s,
  isActive: b,
  orderBy: o('RevudaChannelOrder'),
  createDate: ro(n),
  updateDate: ro(n),
  supportSegmentBasedOrdering: b,
  assetUserRuleId: n,
  metaData: m('RevudaStringValue'),
  virtualAssetId: ro(n),
}) {}
/**
 * RevudaChannel.orderBy is an object of this class, and the enum value sits in its own orderBy, so
 * the path is channel.orderBy.orderBy. dynamicOrderBy is a second way to sort, by the name of a
 * meta. The table doesn't say which one wins if both are set.
 */
export class RevudaChannelOrder extends type(RevudaObjectBase, {
  dynamicOrderBy: o('RevudaDynamicOrderBy'),
  orderBy: e('RevudaChannelOrderBy'),
  period: n,
}) {}
/**
 * Adds mediaIds and assets to the fifteen properties of RevudaChannel. They are independent of
 * each other: filling one in doesn't change the other.
 */
export class RevudaManualChannel extends type(RevudaChannel, {
  mediaIds: s,
  assets: a('RevudaManualCollectionAsset'),
}) {}
export class RevudaDeviceReferenceData extends type(RevudaCrudObject, { id: ro(n), name: s, status: b }) {}
export class RevudaDeviceManufacturerInformation extends type(RevudaDeviceReferenceData, {}) {}
export class RevudaPasswordPolicy extends type(RevudaCrudObject, {
  id: ro(n),
  name: s,
  userRoleIds: s,
  historyCount: n,
  expiration: n,
  complexities: a('RevudaRegexExpression'),
  lockoutFailuresCount: n,
}) {}
export class RevudaHouseholdSegment extends type(RevudaCrudObject, { segmentId: n, householdId: n }) {}
export class RevudaHouseholdCoupon extends type(RevudaCrudObject, { code: s, lastUsageDate: n }) {}
export class RevudaSmsAdapterProfile extends type(RevudaCrudObject, {
  id: ro(n),
  adapterUrl: s,
  sharedSecret: s,
  isActive: n,
  settings: m('RevudaStringValue'),
  externalIdentifier: s,
  name: s,
}) {}
/**
 * Has an id, a name and dates, but no property for the entries of the list. An object of this
 * class doesn't show what the list contains.
 */
export class RevudaDynamicList extends type(RevudaCrudObject, {
  id: ro(n),
  createDate: ro(n),
  updateDate: ro(n),
  name: s,
}) {}
export class RevudaUdidDynamicList extends type(RevudaDynamicList, {}) {}
export class RevudaIot extends type(RevudaCrudObject, {
  udid: s,
  accessKey: s,
  accessSecretKey: s,
  username: s,
  userPassword: s,
  identityId: s,
  thingArn: s,
  thingId: s,
  principal: s,
  endPoint: s,
  extendedEndPoint: s,
  identityPoolId: s,
}) {}
export class RevudaIotProfileAws extends type(RevudaCrudObject, {
  iotEndPoint: s,
  accessKeyId: s,
  secretAccessKey: s,
  userPoolId: s,
  clientId: s,
  identityPoolId: s,
  region: s,
  updateDate: n,
}) {}
/**
 * The cloud settings are a nested object and not flat properties, so the region is at
 * iotProfileAws.region. identityPoolId occurs there and also in RevudaIot, which describes a
 * single device.
 */
export class RevudaIotProfile extends type(RevudaCrudObject, {
  adapterUrl: s,
  iotProfileAws: o('RevudaIotProfileAws'),
}) {}
export class RevudaEventNotification extends type(RevudaCrudObject, {
  id: s,
  objectId: n,
  eventObjectType: s,
  message: s,
  status: e('RevudaEventNotificationStatus'),
  actionType: s,
  createDate: ro(n),
  updateDate: ro(n),
}) {}
/**
 * collectionIdIn is a property of the campaign itself. The In suffix, which otherwise marks a
 * criterion of a filter such as RevudaProductPriceFilter, doesn't make it one here. state is
 * wrapped in ro, unlike the start and end dates.
 */
export class RevudaCampaign extends type(RevudaCrudObject, {
  id: ro(n),
  createDate: ro(n),
  updateDate: ro(n),
  startDate: n,
  endDate: n,
  name: s,
  systemName: s,
  description: s,
  state: ro(e('RevudaObjectState')),
  promotion: o('RevudaPromotion'),
  message: s,
  collectionIdIn: s,
}) {}
/**
 * Three properties on top of the twelve inherited ones make fifteen. triggerConditions takes any
 * RevudaCondition, so the compiler doesn't restrict it to conditions that make sense for the
 * chosen service and action.
 */
export class RevudaTriggerCampaign extends type(RevudaCampaign, {
  service: e('RevudaApiService'),
  action: e('RevudaApiAction'),
  triggerConditions: a('RevudaCondition'),
}) {}
/**
 * Related objects appear in two forms. channels goes with channelsIds, fileTypes with
 * fileTypesIds, previewModule with previewModuleId, and discountModule with
 * internalDiscountModuleId. The object form is wrapped in ro and the id form is not. The class has
 * no code that aligns them, so after an id is changed the object beside it still shows the old
 * state.
 */
export class RevudaSubscription extends type(RevudaOTTObjectSupportNullable, {
  id: s,
  channels: ro(a('RevudaBaseChannel')),
  channelsIds: s,
  startDate: n,
  endDate: n,
  fileTypes: ro(a('RevudaIntegerValue')),
  fileTypesIds: s,
  isRenewable: ro(b),
  renewalsNumber: ro(n),
  isInfiniteRenewal: ro(b),
  price: ro(o('RevudaPriceDetails')),
  discountModule: ro(o('RevudaDiscountModule')),
  internalDiscountModuleId: n,
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  description: ro(s),
  multilingualDescription: a('RevudaTranslationToken'),
  mediaId: ro(n),
  prorityInOrder: n,
  pricePlanIds: s,
  previewModule: ro(o('RevudaPreviewModule')),
  previewModuleId: n,
  householdLimitationsId: n,
  gracePeriodMinutes: n,
  premiumServices: a('RevudaPremiumService'),
  maxViewsNumber: ro(n),
  viewLifeCycle: ro(n),
  waiverPeriod: ro(n),
  isWaiverEnabled: ro(b),
  userTypes: ro(a('RevudaOTTUserType')),
  couponsGroups: ro(a('RevudaCouponsGroup')),
  subscriptionCouponGroup: a('RevudaSubscriptionCouponGroup'),
  productCodes: a('RevudaProductCode'),
  dependencyType: e('RevudaSubscriptionDependencyType'),
  externalId: s,
  isCancellationBlocked: b,
  preSaleDate: n,
  adsPolicy: e('RevudaAdsPolicy'),
  adsParam: s,
  isActive: b,
  createDate: ro(n),
  updateDate: ro(n),
}) {}
/**
 * Resembles RevudaSubscription, with different keys in places: discountModuleId instead of
 * internalDiscountModuleId, and collectionCouponGroup instead of subscriptionCouponGroup. It has a
 * usageModule, while a subscription has pricePlanIds. Code that serves both can't take the keys of
 * one for the other.
 */
export class RevudaCollection extends type(RevudaOTTObjectSupportNullable, {
  id: s,
  channels: ro(a('RevudaBaseChannel')),
  channelsIds: s,
  startDate: n,
  endDate: n,
  discountModule: ro(o('RevudaDiscountModule')),
  discountModuleId: n,
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  description: ro(s),
  multilingualDescription: a('RevudaTranslationToken'),
  usageModule: ro(o('RevudaUsageModule')),
  usageModuleId: n,
  couponsGroups: ro(a('RevudaCouponsGroup')),
  collectionCouponGroup: a('RevudaCollectionCouponGroup'),
  externalId: s,
  productCodes: a('RevudaProductCode'),
  priceDetailsId: n,
  isActive: b,
  createDate: ro(n),
  updateDate: ro(n),
  virtualAssetId: ro(n),
}) {}
export class RevudaPrice extends type(RevudaObjectBase, { amount: n, currency: s, currencySign: s, countryId: n }) {}
/**
 * A discount is a price with percentage added, so it has an amount and a currency too. It fits
 * wherever a RevudaPrice is expected; code that adds up amounts has to check the class first.
 */
export class RevudaDiscount extends type(RevudaPrice, { percentage: n }) {}
export class RevudaUsageModule extends type(RevudaObjectBase, {
  id: n,
  name: s,
  maxViewsNumber: n,
  viewLifeCycle: n,
  fullLifeCycle: n,
  couponId: ro(n),
  waiverPeriod: n,
  isWaiverEnabled: b,
  isOfflinePlayback: b,
}) {}
/**
 * A price plan is a usage module as well: nine properties are inherited and four are added,
 * thirteen in all. Price and discount are given by id, in priceDetailsId and discountId, so the
 * amount itself can't be read from a plan.
 */
export class RevudaPricePlan extends type(RevudaUsageModule, {
  isRenewable: b,
  renewalsNumber: n,
  discountId: n,
  priceDetailsId: n,
}) {}
/**
 * The rate is called percent here and percentage in RevudaDiscount. The classes are unrelated, and
 * this one has a period but no amount or currency.
 */
export class RevudaDiscountModule extends type(RevudaObjectBase, { id: n, percent: n, startDate: n, endDate: n }) {}
export class RevudaPreviewModule extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  lifeCycle: n,
  nonRenewablePeriod: n,
}) {}
export class RevudaPremiumService extends type(RevudaObjectBase, { id: n, name: s }) {}
export class RevudaHouseholdPremiumService extends type(RevudaPremiumService, {}) {}
/**
 * RevudaSubscription.premiumServices names RevudaPremiumService, so quotaInMinutes can be read
 * from an entry there after narrowing it to this class.
 */
export class RevudaNpvrPremiumService extends type(RevudaPremiumService, { quotaInMinutes: n }) {}
export class RevudaProductCode extends type(RevudaObjectBase, { inappProvider: s, code: s }) {}
export class RevudaAssetFilePpvListResponse extends type(RevudaListResponse, { objects: a('RevudaAssetFilePpv') }) {}
/**
 * The common head of the rules. RevudaBusinessModuleRule adds conditions and actions,
 * RevudaHoxRule adds ruleType, and RevudaAssetRule and RevudaAssetUserRule add nothing to it. Code
 * for the base can therefore show a rule but not apply it.
 */
export class RevudaRule extends type(RevudaOTTObjectSupportNullable, {
  id: ro(n),
  name: s,
  description: s,
  label: s,
}) {}
/**
 * Root of the actions, with branches for asset user rules, business module rules and asset rules,
 * and further ones for time offsets and life cycles. RevudaBusinessModuleRule.actions names its
 * own branch. The branch classes have empty tables, so the compiler can't notice an action from
 * another branch.
 */
export class RevudaRuleAction extends type(RevudaObjectBase, { type: ro(e('RevudaRuleActionType')), description: s }) {}
export class RevudaAssetUserRuleAction extends type(RevudaRuleAction, {}) {}
export class RevudaAssetUserRuleBlockAction extends type(RevudaAssetUserRuleAction, {}) {}
export class RevudaAssetUserRuleFilterAction extends type(RevudaAssetUserRuleAction, { applyOnChannel: b }) {}
export class RevudaBusinessModuleRuleAction extends type(RevudaRuleAction, {}) {}
export class RevudaApplyDiscountModuleAction extends type(RevudaBusinessModuleRuleAction, { discountModuleId: n }) {}
export class RevudaApplyFreePlaybackAction extends type(RevudaBusinessModuleRuleAction, {}) {}
export class RevudaAssetRuleAction extends type(RevudaRuleAction, {}) {}
/**
 * Has no property of its own, and neither has RevudaBlockPlaybackAction. Whether playback is
 * allowed or blocked is said by the class alone, so it has to survive any copying: a spread into a
 * plain object loses it.
 */
export class RevudaAllowPlaybackAction extends type(RevudaAssetRuleAction, {}) {}
export class RevudaBlockPlaybackAction extends type(RevudaAssetRuleAction, {}) {}
export class RevudaApplyPlaybackAdapterAction extends type(RevudaAssetRuleAction, { adapterId: n }) {}
/**
 * Base of the filters within asset rules. Those for files follow a pattern: a middle class holds
 * the criterion, and two empty subclasses say where it applies. For labels, labelIn is in
 * RevudaFilterFileByLabelAction, with one subclass for discovery and one for playback. Use one of
 * the two, since the middle class leaves the place open.
 */
export class RevudaFilterAction extends type(RevudaAssetRuleAction, {}) {}
/**
 * The key is wsql in lower case, as in RevudaPersonalList, while the filters write wSql. Keys are
 * case-sensitive, so a query copied from a filter has to change its key.
 */
export class RevudaFilterAssetByWsqlAction extends type(RevudaFilterAction, { wsql: s }) {}
export class RevudaFilterFileByAudioCodecAction extends type(RevudaFilterAction, { audioCodecIn: s }) {}
export class RevudaFilterFileByAudioCodecInDiscoveryAction extends type(RevudaFilterFileByAudioCodecAction, {}) {}
export class RevudaFilterFileByAudioCodecInPlaybackAction extends type(RevudaFilterFileByAudioCodecAction, {}) {}
export class RevudaFilterFileByFileTypeIdAction extends type(RevudaFilterAction, { fileTypeIdIn: s }) {}
export class RevudaFilterFileByFileTypeIdInDiscoveryAction extends type(RevudaFilterFileByFileTypeIdAction, {}) {}
export class RevudaFilterFileByFileTypeIdInPlaybackAction extends type(RevudaFilterFileByFileTypeIdAction, {}) {}
/**
 * Adds assetTypeIn to the inherited fileTypeIdIn. Because it extends
 * RevudaFilterFileByFileTypeIdAction, an instanceof test for that class is true here as well. Test
 * for this class first, or the asset types are overlooked.
 */
export class RevudaFilterFileByFileTypeIdForAssetTypeAction extends type(RevudaFilterFileByFileTypeIdAction, {
  assetTypeIn: s,
}) {}
export class RevudaFilterFileByFileTypeIdForAssetTypeInDiscoveryAction extends type(
  RevudaFilterFileByFileTypeIdForAssetTypeAction,
  {},
) {}
export class RevudaFilterFileByFileTypeIdForAssetTypeInPlaybackAction extends type(
  RevudaFilterFileByFileTypeIdForAssetTypeAction,
  {},
) {}
export class RevudaFilterFileByLabelAction extends type(RevudaFilterAction, { labelIn: s }) {}
export class RevudaFilterFileByLabelInDiscoveryAction extends type(RevudaFilterFileByLabelAction, {}) {}
export class RevudaFilterFileByLabelInPlaybackAction extends type(RevudaFilterFileByLabelAction, {}) {}
export class RevudaFilterFileByQualityAction extends type(RevudaFilterAction, { qualityIn: s }) {}
export class RevudaFilterFileByQualityInDiscoveryAction extends type(RevudaFilterFileByQualityAction, {}) {}
export class RevudaFilterFileByQualityInPlaybackAction extends type(RevudaFilterFileByQualityAction, {}) {}
export class RevudaFilterFileByStreamerTypeAction extends type(RevudaFilterAction, { streamerTypeIn: s }) {}
/**
 * The names of both streamer type variants end without Action, as does
 * RevudaFilterFileByVideoCodecInPlayback, whereas the variant of that one for discovery has it.
 * register uses the export name as typeName, so a rename here is more than a matter of style.
 */
export class RevudaFilterFileByStreamerTypeInDiscovery extends type(RevudaFilterFileByStreamerTypeAction, {}) {}
export class RevudaFilterFileByStreamerTypeInPlayback extends type(RevudaFilterFileByStreamerTypeAction, {}) {}
export class RevudaFilterFileByVideoCodecAction extends type(RevudaFilterAction, { videoCodecIn: s }) {}
export class RevudaFilterFileByVideoCodecInDiscoveryAction extends type(RevudaFilterFileByVideoCodecAction, {}) {}
export class RevudaFilterFileByVideoCodecInPlayback extends type(RevudaFilterFileByVideoCodecAction, {}) {}
export class RevudaTimeOffsetRuleAction extends type(RevudaRuleAction, {}) {}
export class RevudaStartDateOffsetRuleAction extends type(RevudaTimeOffsetRuleAction, {}) {}
export class RevudaAssetLifeCycleTransitionAction extends type(RevudaRuleAction, {}) {}
/**
 * The class name serves as typeName too and has to keep its spelling. The sibling for tags,
 * RevudaAssetLifeCycleTagTransitionAction, stands further down, below the rules.
 */
export class RevudaAssetLifeCycleBuisnessModuleTransitionAction extends type(RevudaAssetLifeCycleTransitionAction, {
  fileTypeIds: s,
  ppvIds: s,
}) {}
/**
 * types/assets.ts declares a class of the same name. The two are separate: an object of one isn't
 * an instanceof the other, and a property added to this table doesn't appear in that one. Import
 * both from one module within the same piece of code.
 */
export class RevudaAsset extends type(RevudaObjectBase, {
  id: ro(n),
  type: n,
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  description: ro(s),
  multilingualDescription: a('RevudaTranslationToken'),
  images: ro(a('RevudaMediaImage')),
  mediaFiles: ro(a('RevudaMediaFile')),
  metas: m('RevudaValue'),
  tags: m('RevudaMultilingualStringValueArray'),
  startDate: n,
  endDate: n,
  createDate: ro(n),
  updateDate: ro(n),
  externalId: s,
  indexStatus: ro(s),
}) {}
export class RevudaMediaAsset extends type(RevudaAsset, {
  externalIds: s,
  entryId: s,
  deviceRuleId: n,
  geoBlockRuleId: n,
  status: b,
  inheritancePolicy: s,
}) {}
/**
 * enableTrickPlay occurs here and in RevudaProgramAsset, but not in RevudaAsset, the base that
 * both share. Code that holds a RevudaAsset has to narrow it to one of the branches before it can
 * read the flag.
 */
export class RevudaLiveAsset extends type(RevudaMediaAsset, { catchUpBuffer: n, enableTrickPlay: b }) {}
export class RevudaProgramAsset extends type(RevudaAsset, {
  epgId: s,
  linearAssetId: n,
  enableCdvr: b,
  enableCatchUp: b,
  enableStartOver: b,
  enableTrickPlay: b,
}) {}
/**
 * A recording is a program with three more properties. Six come from RevudaProgramAsset and
 * sixteen from RevudaAsset, so there are 25 beside those of RevudaObjectBase. An instanceof test
 * for a program is true for recordings, so ask for the recording first.
 */
export class RevudaRecordingAsset extends type(RevudaProgramAsset, {
  recordingId: s,
  recordingType: e('RevudaRecordingType'),
  viewableUntilDate: n,
}) {}
/**
 * Searches for assets and not for channels, as its base shows, and idEqual says in which channel.
 * The filters that select channels themselves extend RevudaChannelsBaseFilter.
 */
export class RevudaChannelFilter extends type(RevudaBaseSearchAssetFilter, { idEqual: n }) {}
export class RevudaScheduledRecordingProgramFilter extends type(RevudaAssetFilter, {
  recordingTypeEqual: e('RevudaScheduledRecordingAssetType'),
  seriesIdsIn: s,
}) {}
export class RevudaPersonalAssetSelectionFilter extends type(RevudaFilter, { slotNumberEqual: n }) {}
export class RevudaAssetMetaOrTagGroupBy extends type(RevudaAssetGroupBy, { value: s }) {}
/**
 * Adds idIn to RevudaBaseAssetStructFilter. Its sibling RevudaLinearAssetStructFilter has no
 * criterion, so ids can't be combined with the restriction to linear structs.
 */
export class RevudaAssetStructFilter extends type(RevudaBaseAssetStructFilter, { idIn: s }) {}
export class RevudaPpvFilter extends type(RevudaFilter, { idIn: s }) {}
/**
 * Counts nest through two classes that name each other: subs leads to RevudaAssetsCount, whose
 * objects lead back here. For example, the value news with count 5 can have a sub with the field
 * language, whose objects have the counts 3 and 2. Code that prints such a result has to be
 * recursive.
 */
export class RevudaAssetCount extends type(RevudaObjectBase, { value: s, count: n, subs: a('RevudaAssetsCount') }) {}
export class RevudaAssetsCount extends type(RevudaObjectBase, { field: s, objects: a('RevudaAssetCount') }) {}
/**
 * finishedWatching is a value of its own and isn't worked out here from position and duration. A
 * position close to the duration doesn't make it true, so don't replace one test with the other.
 */
export class RevudaAssetHistory extends type(RevudaObjectBase, {
  assetId: ro(n),
  assetType: ro(e('RevudaAssetType')),
  position: ro(n),
  duration: ro(n),
  watchedDate: ro(n),
  finishedWatching: ro(b),
}) {}
/**
 * children names the class itself, so one object can hold a whole subtree. There is no parentId,
 * in contrast to RevudaCategoryItem: the parent of a node is known from the place where it was
 * found, and a search that returns a node has to return its parent too if it is needed.
 */
export class RevudaCategoryTree extends type(RevudaObjectBase, {
  id: ro(n),
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  children: ro(a('RevudaCategoryTree')),
  unifiedChannels: a('RevudaUnifiedChannelInfo'),
  dynamicData: m('RevudaStringValue'),
  images: a('RevudaImage'),
  isActive: b,
  startDateInSeconds: n,
  endDateInSeconds: n,
  type: s,
  versionId: ro(n),
  virtualAssetId: ro(n),
  referenceId: ro(s),
}) {}
/**
 * imageObjectId has to be read together with imageObjectType, since the id alone doesn't say
 * whether it belongs to a channel, a category or an asset. version is described with ro(s) here
 * and with n in RevudaMediaImage.
 */
export class RevudaImage extends type(RevudaObjectBase, {
  id: ro(n),
  version: ro(s),
  imageTypeId: n,
  imageTypeName: s,
  imageObjectId: n,
  imageObjectType: e('RevudaImageObjectType'),
  status: s,
  url: s,
  contentId: s,
  isDefault: ro(b),
}) {}
/**
 * Gives the shape of its images by ratioId, and height and width are in the RevudaRatio with that
 * id. To show the ratio of an image, go from its imageTypeId to the type and on to the ratio.
 */
export class RevudaImageType extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  systemName: s,
  ratioId: n,
  helpText: s,
  defaultImageId: n,
}) {}
export class RevudaRatio extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  height: n,
  width: n,
  precisionPrecentage: n,
}) {}
export class RevudaLanguage extends type(RevudaObjectBase, {
  id: n,
  name: s,
  systemName: s,
  code: s,
  direction: s,
  isDefault: b,
}) {}
export class RevudaDeviceBrand extends type(RevudaObjectBase, { id: ro(n), name: s }) {}
/**
 * The value classes for integer, long and double describe value in the same way, with n. They are
 * alike to the compiler and to code that reads value, and the class keeps the distinction for the
 * receiver.
 */
export class RevudaDoubleValue extends type(RevudaValue, { value: n }) {}
export class RevudaLongValue extends type(RevudaValue, { value: n }) {}
export class RevudaKeyValue extends type(RevudaObjectBase, { key: s, value: s }) {}
/**
 * Content is handed over either by an address, in RevudaUrlResource, or by the token of an
 * uploaded file, in RevudaUploadedFileTokenResource. The two have no property in common, so a base
 * object by itself leads to no content.
 */
export class RevudaContentResource extends type(RevudaObjectBase, {}) {}
export class RevudaUrlResource extends type(RevudaContentResource, { url: s }) {}
export class RevudaUploadedFileTokenResource extends type(RevudaContentResource, { token: s }) {}
/**
 * Not a subclass of RevudaSession, although the two share a property name: it extends
 * RevudaObjectBase and adds expiry. An instanceof test for RevudaSession is true for
 * RevudaSessionInfo but false for this class.
 */
export class RevudaLoginSession extends type(RevudaObjectBase, { zs: s, expiry: n }) {}
export class RevudaLoginResponse extends type(RevudaObjectBase, {
  user: o('RevudaOTTUser'),
  loginSession: o('RevudaLoginSession'),
}) {}
export class RevudaSession extends type(RevudaObjectBase, { zs: s }) {}
export class RevudaSessionInfo extends type(RevudaSession, {}) {}
export class RevudaAppToken extends type(RevudaObjectBase, {
  id: ro(s),
  partnerId: ro(n),
  token: ro(s),
  createDate: ro(n),
  updateDate: ro(n),
}) {}
/**
 * value names RevudaStringValue, so the text of an entry is at value.value, unlike in
 * RevudaKeyValue, where value is described with s.
 */
export class RevudaOTTUserDynamicData extends type(RevudaObjectBase, {
  userId: s,
  key: s,
  value: o('RevudaStringValue'),
}) {}
export class RevudaPin extends type(RevudaObjectBase, { pin: s, type: e('RevudaPinType') }) {}
export class RevudaUserAssetRule extends type(RevudaObjectBase, {
  ruleType: e('RevudaRuleType'),
  name: s,
  description: s,
}) {}
export class RevudaPersonalList extends type(RevudaObjectBase, {
  id: n,
  name: s,
  createDate: n,
  wsql: s,
  partnerListType: n,
}) {}
export class RevudaHousehold extends type(RevudaObjectBase, {
  devicesLimit: n,
  concurrentLimit: n,
  isFrequencyEnabled: b,
  frequencyNextDeviceAction: n,
}) {}
export class RevudaHouseholdQuota extends type(RevudaObjectBase, {
  householdId: ro(n),
  totalQuota: ro(n),
  availableQuota: ro(n),
}) {}
export class RevudaHouseholdPaymentMethod extends type(RevudaObjectBase, { id: n, details: s, isDefault: b }) {}
export class RevudaStreamingDevice extends type(RevudaObjectBase, {
  asset: ro(o('RevudaSlimAsset')),
  userId: ro(s),
  udid: s,
}) {}
export class RevudaSSOAdapterProfileInvoke extends type(RevudaObjectBase, {
  adapterData: m('RevudaStringValue'),
  code: s,
  message: s,
}) {}
/**
 * productId is all that the base has. RevudaPpvEntitlement adds the ids of the media and its file,
 * while the subscription and collection classes add nothing, so their class says to which kind of
 * product the id belongs.
 */
export class RevudaEntitlement extends type(RevudaObjectBase, { productId: s }) {}
export class RevudaPpvEntitlement extends type(RevudaEntitlement, { mediaFileId: ro(n), mediaId: ro(n) }) {}
export class RevudaSubscriptionEntitlement extends type(RevudaEntitlement, {}) {}
export class RevudaCollectionEntitlement extends type(RevudaEntitlement, {}) {}
export class RevudaBillingTransaction extends type(RevudaObjectBase, {
  itemType: e('RevudaBillingItemsType'),
  billingAction: e('RevudaBillingAction'),
  price: o('RevudaPrice'),
  purchasedItemCode: s,
}) {}
/**
 * Puts a RevudaPrice one level deeper. The amount of a subscription or a PPV module is at
 * price.price.amount, while RevudaProductPrice names RevudaPrice directly and has it at
 * price.amount.
 */
export class RevudaPriceDetails extends type(RevudaObjectBase, { price: o('RevudaPrice') }) {}
export class RevudaSubscriptionSet extends type(RevudaObjectBase, {}) {}
export class RevudaSubscriptionDependencySet extends type(RevudaSubscriptionSet, {
  baseSubscriptionId: n,
  subscriptionIds: s,
}) {}
export class RevudaPpv extends type(RevudaObjectBase, {
  id: s,
  price: o('RevudaPriceDetails'),
  isSubscriptionOnly: b,
  usageModule: o('RevudaUsageModule'),
}) {}
/**
 * price and fullPrice are two objects, each with a currency of its own. Their difference is a
 * reduction when the currencies agree: 8 against 10 is a reduction of 2. purchaseStatus has to be
 * looked at as well, because a price is no sign that the product is still to be bought.
 */
export class RevudaProductPrice extends type(RevudaObjectBase, {
  productId: s,
  productType: e('RevudaTransactionType'),
  price: o('RevudaPrice'),
  fullPrice: o('RevudaPrice'),
  purchaseStatus: e('RevudaPurchaseStatus'),
}) {}
/**
 * endDate is declared here and again in RevudaSubscriptionPrice, because the base has none. A list
 * of RevudaProductPrice objects can't be sorted by it without narrowing the entries.
 */
export class RevudaPpvPrice extends type(RevudaProductPrice, {
  fileId: n,
  ppvModuleId: s,
  isSubscriptionOnly: b,
  startDate: n,
  endDate: n,
  isInCancelationPeriod: b,
}) {}
export class RevudaSubscriptionPrice extends type(RevudaProductPrice, { endDate: n }) {}
/**
 * Refers to the recorded asset by assetId. RevudaRecordingAsset goes the other way: it is the
 * asset and points to the recording by recordingId, which is described with s, while id is
 * described with n here. Convert before you compare them.
 */
export class RevudaRecording extends type(RevudaObjectBase, {
  id: n,
  type: e('RevudaRecordingType'),
  status: e('RevudaRecordingStatus'),
  assetId: n,
  createDate: n,
  viewableUntilDate: n,
}) {}
/**
 * Entries of excludedSeasons are RevudaIntegerValue objects and not plain numbers. An includes
 * test with a season number finds nothing, so compare the value of each entry.
 */
export class RevudaSeriesRecording extends type(RevudaObjectBase, {
  id: ro(n),
  epgId: n,
  channelId: n,
  seriesId: s,
  seasonNumber: n,
  type: e('RevudaRecordingType'),
  createDate: ro(n),
  updateDate: ro(n),
  excludedSeasons: a('RevudaIntegerValue'),
  seriesRecordingOption: s,
}) {}
/**
 * Doesn't say which structs use it. That link is kept in RevudaAssetStruct.metaIds, so deleting or
 * renaming a meta calls for a search through the structs.
 */
export class RevudaMeta extends type(RevudaObjectBase, {
  id: ro(s),
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  systemName: s,
  dataType: e('RevudaMetaDataType'),
  multipleValue: b,
  isProtected: b,
  helpText: s,
  features: s,
  parentId: s,
  createDate: ro(n),
  updateDate: ro(n),
  dynamicData: m('RevudaStringValue'),
}) {}
export class RevudaAssetStruct extends type(RevudaObjectBase, {
  id: ro(n),
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  systemName: s,
  isProtected: b,
  metaIds: s,
  createDate: ro(n),
  updateDate: ro(n),
  features: s,
  pluralName: s,
  parentId: n,
  connectingMetaId: n,
  connectedParentMetaId: n,
  dynamicData: m('RevudaStringValue'),
}) {}
export class RevudaTag extends type(RevudaObjectBase, {
  id: ro(n),
  type: n,
  tag: ro(s),
  multilingualTag: a('RevudaTranslationToken'),
}) {}
export class RevudaConfigurations extends type(RevudaObjectBase, {
  id: ro(s),
  partnerId: ro(n),
  configurationGroupId: s,
  appName: s,
  clientVersion: s,
  platform: e('RevudaPlatform'),
  externalPushId: s,
  isForceUpdate: b,
  content: s,
}) {}
export class RevudaConfigurationGroup extends type(RevudaObjectBase, { id: s, name: s, isDefault: b }) {}
export class RevudaObjectVirtualAssetInfo extends type(RevudaObjectBase, {
  assetStructId: n,
  metaId: n,
  type: e('RevudaObjectVirtualAssetInfoType'),
  extendedTypes: m('RevudaLongValue'),
}) {}
/**
 * RevudaObjectVirtualAssetPartnerConfig is the one subclass here.
 * RevudaEpgServicePartnerConfiguration and RevudaIngestStatusPartnerConfiguration end alike but
 * extend RevudaObjectBase, so a test for this class is false for them.
 */
export class RevudaPartnerConfiguration extends type(RevudaObjectBase, {}) {}
export class RevudaObjectVirtualAssetPartnerConfig extends type(RevudaPartnerConfiguration, {
  objectVirtualAssets: a('RevudaObjectVirtualAssetInfo'),
}) {}
/**
 * Any kind of condition may stand in conditions, whereas actions names the branch for business
 * modules, to which the discount and the free playback action belong.
 */
export class RevudaBusinessModuleRule extends type(RevudaRule, {
  conditions: a('RevudaCondition'),
  actions: a('RevudaBusinessModuleRuleAction'),
}) {}
export class RevudaHoxRule extends type(RevudaRule, { ruleType: ro(e('RevudaHoxRuleType')) }) {}
export class RevudaEndDateOffsetRuleAction extends type(RevudaTimeOffsetRuleAction, {}) {}
export class RevudaAssetLifeCycleTagTransitionAction extends type(RevudaAssetLifeCycleTransitionAction, {}) {}
/**
 * A sibling of RevudaBlockPlaybackAction under RevudaAssetRuleAction and not a subclass of it.
 * Code that looks for blocking actions has to test for both classes.
 */
export class RevudaAccessControlBlockAction extends type(RevudaAssetRuleAction, {}) {}
export class RevudaAssetSubscriptionCondition extends type(RevudaCondition, {}) {}
export class RevudaCountryCondition extends type(RevudaCondition, {}) {}
export class RevudaDateCondition extends type(RevudaCondition, {}) {}
export class RevudaDynamicKeysCondition extends type(RevudaCondition, {}) {}
export class RevudaOrCondition extends type(RevudaCondition, {}) {}
export class RevudaEventNotificationScope extends type(RevudaObjectBase, {}) {}
/**
 * eventObject names RevudaEventObject, which has no fields in its table, so what the event is
 * about depends on the class of the object put there.
 */
export class RevudaEventNotificationObjectScope extends type(RevudaEventNotificationScope, {
  eventObject: o('RevudaEventObject'),
}) {}
export class RevudaLicensedUrlBaseRequest extends type(RevudaObjectBase, {}) {}
export class RevudaLicensedUrlMediaRequest extends type(RevudaLicensedUrlBaseRequest, {}) {}
/**
 * Extends the request for media and not the base, unlike RevudaLicensedUrlRecordingRequest. A
 * chain of instanceof tests has to ask for this class before RevudaLicensedUrlMediaRequest, or
 * requests for programs are handled as media.
 */
export class RevudaLicensedUrlEpgRequest extends type(RevudaLicensedUrlMediaRequest, {}) {}
export class RevudaLicensedUrlRecordingRequest extends type(RevudaLicensedUrlBaseRequest, {}) {}
/**
 * Asset rules and asset user rules are siblings with equal shapes, so a function for one also
 * compiles with the other. Their list responses name different element classes.
 */
export class RevudaAssetRule extends type(RevudaRule, {}) {}
export class RevudaAssetUserRule extends type(RevudaRule, {}) {}
export class RevudaLineupChannelAsset extends type(RevudaLiveAsset, {}) {}
/**
 * An empty table still has a purpose: it is what a lookup of ownProperties finds first, so the
 * class isn't credited with the table of its base as its own. New properties go into this table.
 */
export class RevudaActionResult extends type(RevudaObjectBase, {}) {}
export class RevudaAdsContext extends type(RevudaObjectBase, {}) {}
export class RevudaAssetCommentListResponse extends type(RevudaListResponse, { objects: a('RevudaAssetComment') }) {}
/**
 * The one list response in this module with a second property of its own: assetsCount stands
 * beside objects. Since RevudaAssetCount nests, the length of objects is just the number of groups
 * on the top level.
 */
export class RevudaAssetCountListResponse extends type(RevudaListResponse, {
  assetsCount: n,
  objects: a('RevudaAssetCount'),
}) {}
export class RevudaAssetFileContext extends type(RevudaObjectBase, {}) {}
export class RevudaAssetFilePpv extends type(RevudaObjectBase, {}) {}
export class RevudaAssetFilePpvFilter extends type(RevudaFilter, {}) {}
export class RevudaAssetHistoryListResponse extends type(RevudaListResponse, { objects: a('RevudaAssetHistory') }) {}
export class RevudaAssetListResponse extends type(RevudaListResponse, { objects: a('RevudaAsset') }) {}
export class RevudaAssetRuleListResponse extends type(RevudaListResponse, { objects: a('RevudaAssetRule') }) {}
export class RevudaAssetStatisticsListResponse extends type(RevudaListResponse, {
  objects: a('RevudaAssetStatistics'),
}) {}
export class RevudaAssetStatisticsQuery extends type(RevudaObjectBase, {}) {}
export class RevudaAssetStructListResponse extends type(RevudaListResponse, { objects: a('RevudaAssetStruct') }) {}
export class RevudaAssetStructMeta extends type(RevudaObjectBase, {}) {}
export class RevudaAssetStructMetaListResponse extends type(RevudaListResponse, {
  objects: a('RevudaAssetStructMeta'),
}) {}
export class RevudaAssetUserRuleListResponse extends type(RevudaListResponse, { objects: a('RevudaAssetUserRule') }) {}
export class RevudaBillingTransactionListResponse extends type(RevudaListResponse, {
  objects: a('RevudaBillingTransaction'),
}) {}
export class RevudaBookmarkEvent extends type(RevudaObjectBase, {}) {}
export class RevudaBookmarkListResponse extends type(RevudaListResponse, { objects: a('RevudaBookmark') }) {}
export class RevudaBulkUploadAssetData extends type(RevudaObjectBase, {}) {}
export class RevudaBulkUploadDynamicListData extends type(RevudaObjectBase, {}) {}
export class RevudaBulkUploadExcelJobData extends type(RevudaObjectBase, {}) {}
export class RevudaBulkUploadJobData extends type(RevudaObjectBase, {}) {}
export class RevudaBusinessModuleRuleListResponse extends type(RevudaListResponse, {
  objects: a('RevudaBusinessModuleRule'),
}) {}
export class RevudaCDNAdapterProfile extends type(RevudaObjectBase, {}) {}
export class RevudaCDNAdapterProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaCDNAdapterProfile'),
}) {}
export class RevudaCDNPartnerSettings extends type(RevudaObjectBase, {}) {}
export class RevudaCDVRAdapterProfile extends type(RevudaObjectBase, {}) {}
export class RevudaCDVRAdapterProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaCDVRAdapterProfile'),
}) {}
export class RevudaCampaignListResponse extends type(RevudaListResponse, { objects: a('RevudaCampaign') }) {}
export class RevudaCategoryItemListResponse extends type(RevudaListResponse, { objects: a('RevudaCategoryItem') }) {}
export class RevudaCategoryVersionListResponse extends type(RevudaListResponse, {
  objects: a('RevudaCategoryVersion'),
}) {}
export class RevudaChannelListResponse extends type(RevudaListResponse, { objects: a('RevudaChannel') }) {}
export class RevudaCollectionCouponGroup extends type(RevudaObjectBase, {}) {}
export class RevudaCollectionFilter extends type(RevudaFilter, {}) {}
export class RevudaCollectionListResponse extends type(RevudaListResponse, { objects: a('RevudaCollection') }) {}
export class RevudaCompensation extends type(RevudaObjectBase, {}) {}
export class RevudaConfigurationGroupDevice extends type(RevudaObjectBase, {}) {}
export class RevudaConfigurationGroupDeviceListResponse extends type(RevudaListResponse, {
  objects: a('RevudaConfigurationGroupDevice'),
}) {}
export class RevudaConfigurationGroupListResponse extends type(RevudaListResponse, {
  objects: a('RevudaConfigurationGroup'),
}) {}
export class RevudaConfigurationGroupTag extends type(RevudaObjectBase, {}) {}
export class RevudaConfigurationGroupTagListResponse extends type(RevudaListResponse, {
  objects: a('RevudaConfigurationGroupTag'),
}) {}
export class RevudaConfigurationsListResponse extends type(RevudaListResponse, {
  objects: a('RevudaConfigurations'),
}) {}
export class RevudaContentActionCondition extends type(RevudaObjectBase, {}) {}
export class RevudaCountryFilter extends type(RevudaFilter, {}) {}
export class RevudaCountryListResponse extends type(RevudaListResponse, { objects: a('RevudaCountry') }) {}
export class RevudaCoupon extends type(RevudaObjectBase, {}) {}
export class RevudaCouponGenerationOptions extends type(RevudaObjectBase, {}) {}
export class RevudaCouponsGroup extends type(RevudaObjectBase, {}) {}
export class RevudaCouponsGroupListResponse extends type(RevudaListResponse, { objects: a('RevudaCouponsGroup') }) {}
export class RevudaCurrency extends type(RevudaObjectBase, {}) {}
export class RevudaCurrencyListResponse extends type(RevudaListResponse, { objects: a('RevudaCurrency') }) {}
export class RevudaDeviceBrandListResponse extends type(RevudaListResponse, { objects: a('RevudaDeviceBrand') }) {}
export class RevudaDeviceFamily extends type(RevudaObjectBase, {}) {}
export class RevudaDeviceFamilyListResponse extends type(RevudaListResponse, { objects: a('RevudaDeviceFamily') }) {}
export class RevudaDevicePin extends type(RevudaObjectBase, {}) {}
/**
 * objects names RevudaDeviceReferenceData, so the list can also hold its subclass
 * RevudaDeviceManufacturerInformation. Both have the same fields, and the class is what shows that
 * an entry is a manufacturer.
 */
export class RevudaDeviceReferenceDataListResponse extends type(RevudaListResponse, {
  objects: a('RevudaDeviceReferenceData'),
}) {}
export class RevudaDiscountDetails extends type(RevudaObjectBase, {}) {}
export class RevudaDiscountDetailsListResponse extends type(RevudaListResponse, {
  objects: a('RevudaDiscountDetails'),
}) {}
export class RevudaDrmProfile extends type(RevudaObjectBase, {}) {}
export class RevudaDrmProfileListResponse extends type(RevudaListResponse, { objects: a('RevudaDrmProfile') }) {}
export class RevudaDuration extends type(RevudaObjectBase, {}) {}
export class RevudaDurationListResponse extends type(RevudaListResponse, { objects: a('RevudaDuration') }) {}
export class RevudaDynamicData extends type(RevudaObjectBase, {}) {}
/**
 * List occurs twice in the name because the element class is itself called RevudaDynamicList.
 * RevudaPersonalListListResponse is formed in the same way.
 */
export class RevudaDynamicListListResponse extends type(RevudaListResponse, { objects: a('RevudaDynamicList') }) {}
export class RevudaEmailMessage extends type(RevudaObjectBase, {}) {}
export class RevudaEngagement extends type(RevudaObjectBase, {}) {}
export class RevudaEngagementAdapter extends type(RevudaObjectBase, {}) {}
export class RevudaEngagementAdapterListResponse extends type(RevudaListResponse, {
  objects: a('RevudaEngagementAdapter'),
}) {}
export class RevudaEngagementListResponse extends type(RevudaListResponse, { objects: a('RevudaEngagement') }) {}
/**
 * One list can mix PPV, subscription and collection entitlements, as the element name is that of
 * their base. mediaFileId exists in the PPV entries alone, so check the class of each entry.
 */
export class RevudaEntitlementListResponse extends type(RevudaListResponse, { objects: a('RevudaEntitlement') }) {}
export class RevudaEntitlementRenewal extends type(RevudaObjectBase, {}) {}
export class RevudaEpg extends type(RevudaObjectBase, {}) {}
export class RevudaEpgListResponse extends type(RevudaListResponse, { objects: a('RevudaEpg') }) {}
export class RevudaEpgServicePartnerConfiguration extends type(RevudaObjectBase, {}) {}
export class RevudaEventNotificationListResponse extends type(RevudaListResponse, {
  objects: a('RevudaEventNotification'),
}) {}
export class RevudaEventObject extends type(RevudaObjectBase, {}) {}
export class RevudaExportTask extends type(RevudaObjectBase, {}) {}
export class RevudaExportTaskListResponse extends type(RevudaListResponse, { objects: a('RevudaExportTask') }) {}
export class RevudaExternalChannelProfile extends type(RevudaObjectBase, {}) {}
export class RevudaExternalChannelProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaExternalChannelProfile'),
}) {}
export class RevudaExternalReceipt extends type(RevudaObjectBase, {}) {}
export class RevudaFollowTvSeries extends type(RevudaObjectBase, {}) {}
export class RevudaFollowTvSeriesListResponse extends type(RevudaListResponse, {
  objects: a('RevudaFollowTvSeries'),
}) {}
export class RevudaHomeNetwork extends type(RevudaObjectBase, {}) {}
export class RevudaHomeNetworkListResponse extends type(RevudaListResponse, { objects: a('RevudaHomeNetwork') }) {}
export class RevudaHouseholdCouponListResponse extends type(RevudaListResponse, {
  objects: a('RevudaHouseholdCoupon'),
}) {}
export class RevudaHouseholdDeviceListResponse extends type(RevudaListResponse, {
  objects: a('RevudaHouseholdDevice'),
}) {}
export class RevudaHouseholdLimitations extends type(RevudaObjectBase, {}) {}
export class RevudaHouseholdLimitationsListResponse extends type(RevudaListResponse, {
  objects: a('RevudaHouseholdLimitations'),
}) {}
export class RevudaHouseholdListResponse extends type(RevudaListResponse, { objects: a('RevudaHousehold') }) {}
export class RevudaHouseholdPaymentGateway extends type(RevudaObjectBase, {}) {}
export class RevudaHouseholdPaymentGatewayListResponse extends type(RevudaListResponse, {
  objects: a('RevudaHouseholdPaymentGateway'),
}) {}
export class RevudaHouseholdPaymentMethodListResponse extends type(RevudaListResponse, {
  objects: a('RevudaHouseholdPaymentMethod'),
}) {}
export class RevudaHouseholdPremiumServiceListResponse extends type(RevudaListResponse, {
  objects: a('RevudaHouseholdPremiumService'),
}) {}
export class RevudaHouseholdSegmentListResponse extends type(RevudaListResponse, {
  objects: a('RevudaHouseholdSegment'),
}) {}
export class RevudaHouseholdUser extends type(RevudaObjectBase, {}) {}
export class RevudaHouseholdUserListResponse extends type(RevudaListResponse, { objects: a('RevudaHouseholdUser') }) {}
export class RevudaHoxRuleListResponse extends type(RevudaListResponse, { objects: a('RevudaHoxRule') }) {}
export class RevudaImageListResponse extends type(RevudaListResponse, { objects: a('RevudaImage') }) {}
export class RevudaImageTypeListResponse extends type(RevudaListResponse, { objects: a('RevudaImageType') }) {}
export class RevudaInboxMessage extends type(RevudaObjectBase, {}) {}
export class RevudaInboxMessageListResponse extends type(RevudaListResponse, { objects: a('RevudaInboxMessage') }) {}
export class RevudaIngestEpg extends type(RevudaObjectBase, {}) {}
export class RevudaIngestProfile extends type(RevudaObjectBase, {}) {}
export class RevudaIngestProfileListResponse extends type(RevudaListResponse, { objects: a('RevudaIngestProfile') }) {}
/**
 * The elements are RevudaIngestEpg objects. Dropping ListResponse from the name, which gives the
 * element class for the other list responses here, would lead to RevudaIngestStatusEpg, and no
 * such class is declared.
 */
export class RevudaIngestStatusEpgListResponse extends type(RevudaListResponse, { objects: a('RevudaIngestEpg') }) {}
export class RevudaIngestStatusPartnerConfiguration extends type(RevudaObjectBase, {}) {}
export class RevudaIotClientConfiguration extends type(RevudaObjectBase, {}) {}
export class RevudaLabel extends type(RevudaObjectBase, {}) {}
export class RevudaLabelListResponse extends type(RevudaListResponse, { objects: a('RevudaLabel') }) {}
export class RevudaLanguageListResponse extends type(RevudaListResponse, { objects: a('RevudaLanguage') }) {}
export class RevudaLicensedUrl extends type(RevudaObjectBase, {}) {}
export class RevudaLineupChannelAssetListResponse extends type(RevudaListResponse, {
  objects: a('RevudaLineupChannelAsset'),
}) {}
export class RevudaManualCollectionAsset extends type(RevudaObjectBase, {}) {}
export class RevudaMediaConcurrencyRule extends type(RevudaObjectBase, {}) {}
export class RevudaMediaConcurrencyRuleListResponse extends type(RevudaListResponse, {
  objects: a('RevudaMediaConcurrencyRule'),
}) {}
export class RevudaMediaFileListResponse extends type(RevudaListResponse, { objects: a('RevudaMediaFile') }) {}
export class RevudaMediaFileType extends type(RevudaObjectBase, {}) {}
export class RevudaMediaFileTypeListResponse extends type(RevudaListResponse, { objects: a('RevudaMediaFileType') }) {}
export class RevudaMessageTemplate extends type(RevudaObjectBase, {}) {}
export class RevudaMetaListResponse extends type(RevudaListResponse, { objects: a('RevudaMeta') }) {}
export class RevudaNetworkActionStatus extends type(RevudaObjectBase, {}) {}
export class RevudaNotificationsPartnerSettings extends type(RevudaObjectBase, {}) {}
export class RevudaNotificationsSettings extends type(RevudaObjectBase, {}) {}
export class RevudaOSSAdapterProfile extends type(RevudaObjectBase, {}) {}
export class RevudaOSSAdapterProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaOSSAdapterProfile'),
}) {}
export class RevudaOTTCategory extends type(RevudaObjectBase, {}) {}
export class RevudaParentalRule extends type(RevudaObjectBase, {}) {}
export class RevudaParentalRuleListResponse extends type(RevudaListResponse, { objects: a('RevudaParentalRule') }) {}
export class RevudaPartnerConfigurationListResponse extends type(RevudaListResponse, {
  objects: a('RevudaPartnerConfiguration'),
}) {}
export class RevudaPartnerPremiumServices extends type(RevudaObjectBase, {}) {}
export class RevudaPartnerSetup extends type(RevudaObjectBase, {}) {}
export class RevudaPasswordPolicyListResponse extends type(RevudaListResponse, {
  objects: a('RevudaPasswordPolicy'),
}) {}
export class RevudaPaymentGatewayConfiguration extends type(RevudaObjectBase, {}) {}
export class RevudaPaymentGatewayProfile extends type(RevudaObjectBase, {}) {}
export class RevudaPaymentGatewayProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaPaymentGatewayProfile'),
}) {}
export class RevudaPaymentMethodProfile extends type(RevudaObjectBase, {}) {}
export class RevudaPaymentMethodProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaPaymentMethodProfile'),
}) {}
export class RevudaPermission extends type(RevudaObjectBase, {}) {}
/**
 * The element class is declared near the end of the module, below this response. That works
 * because its name is a string; only a base class has to come first.
 */
export class RevudaPermissionItemListResponse extends type(RevudaListResponse, {
  objects: a('RevudaPermissionItem'),
}) {}
export class RevudaPermissionListResponse extends type(RevudaListResponse, { objects: a('RevudaPermission') }) {}
export class RevudaPersonalFeedListResponse extends type(RevudaListResponse, { objects: a('RevudaPersonalFeed') }) {}
export class RevudaPersonalListListResponse extends type(RevudaListResponse, { objects: a('RevudaPersonalList') }) {}
export class RevudaPlaybackContext extends type(RevudaObjectBase, {}) {}
export class RevudaPlaybackContextOptions extends type(RevudaObjectBase, {}) {}
export class RevudaPlaybackProfile extends type(RevudaObjectBase, {}) {}
export class RevudaPlaybackProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaPlaybackProfile'),
}) {}
export class RevudaPpvListResponse extends type(RevudaListResponse, { objects: a('RevudaPpv') }) {}
export class RevudaPreviewModuleListResponse extends type(RevudaListResponse, { objects: a('RevudaPreviewModule') }) {}
export class RevudaPriceDetailsListResponse extends type(RevudaListResponse, { objects: a('RevudaPriceDetails') }) {}
export class RevudaPricePlanListResponse extends type(RevudaListResponse, { objects: a('RevudaPricePlan') }) {}
/**
 * RevudaPpvPrice and RevudaSubscriptionPrice can both occur in objects, since the element named is
 * their base. fileId tells which file a price is for, but it is a property of the PPV class.
 */
export class RevudaProductPriceListResponse extends type(RevudaListResponse, { objects: a('RevudaProductPrice') }) {}
export class RevudaPromotion extends type(RevudaObjectBase, {}) {}
export class RevudaPurchase extends type(RevudaObjectBase, {}) {}
export class RevudaPurchaseSession extends type(RevudaObjectBase, {}) {}
export class RevudaPurchaseSettings extends type(RevudaObjectBase, {}) {}
export class RevudaPushMessage extends type(RevudaObjectBase, {}) {}
export class RevudaRatioListResponse extends type(RevudaListResponse, { objects: a('RevudaRatio') }) {}
export class RevudaRecommendationProfile extends type(RevudaObjectBase, {}) {}
export class RevudaRecommendationProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaRecommendationProfile'),
}) {}
export class RevudaRecordingListResponse extends type(RevudaListResponse, { objects: a('RevudaRecording') }) {}
export class RevudaRegexExpression extends type(RevudaObjectBase, {}) {}
export class RevudaRegion extends type(RevudaObjectBase, {}) {}
export class RevudaRegionChannelNumber extends type(RevudaObjectBase, {}) {}
export class RevudaRegionListResponse extends type(RevudaListResponse, { objects: a('RevudaRegion') }) {}
export class RevudaRegistryResponse extends type(RevudaObjectBase, {}) {}
export class RevudaRegistrySettingsListResponse extends type(RevudaListResponse, {
  objects: a('RevudaRegistrySettings'),
}) {}
export class RevudaReminder extends type(RevudaObjectBase, {}) {}
export class RevudaReminderListResponse extends type(RevudaListResponse, { objects: a('RevudaReminder') }) {}
export class RevudaReport extends type(RevudaObjectBase, {}) {}
export class RevudaReportListResponse extends type(RevudaListResponse, { objects: a('RevudaReport') }) {}
export class RevudaSearchHistoryListResponse extends type(RevudaListResponse, { objects: a('RevudaSearchHistory') }) {}
export class RevudaSearchPriorityGroup extends type(RevudaObjectBase, {}) {}
/**
 * Has no criterion of its own, so it can carry just what RevudaFilter offers. The same is true of
 * the filters for collections, countries and social actions.
 */
export class RevudaSearchPriorityGroupFilter extends type(RevudaFilter, {}) {}
export class RevudaSearchPriorityGroupListResponse extends type(RevudaListResponse, {
  objects: a('RevudaSearchPriorityGroup'),
}) {}
export class RevudaSearchPriorityGroupOrderedIdsSet extends type(RevudaObjectBase, {}) {}
export class RevudaSegmentationType extends type(RevudaObjectBase, {}) {}
export class RevudaSeriesRecordingListResponse extends type(RevudaListResponse, {
  objects: a('RevudaSeriesRecording'),
}) {}
export class RevudaSessionCharacteristic extends type(RevudaObjectBase, {}) {}
export class RevudaSmsAdapterProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaSmsAdapterProfile'),
}) {}
export class RevudaSocial extends type(RevudaObjectBase, {}) {}
export class RevudaSocialActionFilter extends type(RevudaFilter, {}) {}
export class RevudaSocialConfig extends type(RevudaObjectBase, {}) {}
export class RevudaStreamingDeviceListResponse extends type(RevudaListResponse, {
  objects: a('RevudaStreamingDevice'),
}) {}
export class RevudaStringValueArray extends type(RevudaObjectBase, {}) {}
export class RevudaSubscriptionCouponGroup extends type(RevudaObjectBase, {}) {}
export class RevudaSubscriptionListResponse extends type(RevudaListResponse, { objects: a('RevudaSubscription') }) {}
export class RevudaSubscriptionSetListResponse extends type(RevudaListResponse, {
  objects: a('RevudaSubscriptionSet'),
}) {}
export class RevudaSuspendSettings extends type(RevudaObjectBase, {}) {}
export class RevudaTagListResponse extends type(RevudaListResponse, { objects: a('RevudaTag') }) {}
export class RevudaTimeShiftedTvPartnerSettings extends type(RevudaObjectBase, {}) {}
export class RevudaTopic extends type(RevudaObjectBase, {}) {}
export class RevudaTopicListResponse extends type(RevudaListResponse, { objects: a('RevudaTopic') }) {}
export class RevudaTopicNotification extends type(RevudaObjectBase, {}) {}
export class RevudaTopicNotificationListResponse extends type(RevudaListResponse, {
  objects: a('RevudaTopicNotification'),
}) {}
export class RevudaTopicNotificationMessage extends type(RevudaObjectBase, {}) {}
/**
 * The classes for topics, topic notifications and their messages have names that differ by a word.
 * A wrong but existing name in objects raises no error at this point, so check the string when you
 * copy such a declaration.
 */
export class RevudaTopicNotificationMessageListResponse extends type(RevudaListResponse, {
  objects: a('RevudaTopicNotificationMessage'),
}) {}
export class RevudaTransaction extends type(RevudaObjectBase, {}) {}
export class RevudaTransactionStatus extends type(RevudaObjectBase, {}) {}
export class RevudaUnifiedPaymentRenewal extends type(RevudaObjectBase, {}) {}
export class RevudaUploadToken extends type(RevudaObjectBase, {}) {}
export class RevudaUsageModuleListResponse extends type(RevudaListResponse, { objects: a('RevudaUsageModule') }) {}
export class RevudaUserAssetRuleListResponse extends type(RevudaListResponse, { objects: a('RevudaUserAssetRule') }) {}
export class RevudaUserAssetsListItem extends type(RevudaObjectBase, {}) {}
export class RevudaUserLoginPin extends type(RevudaObjectBase, {}) {}
export class RevudaUserRole extends type(RevudaObjectBase, {}) {}
export class RevudaUserRoleListResponse extends type(RevudaListResponse, { objects: a('RevudaUserRole') }) {}
export class RevudaUserSocialActionResponse extends type(RevudaObjectBase, {}) {}
/**
 * This class and the three below it stand after the list responses that refer to them. If one of
 * them became the base of another class, it would have to move above that class.
 */
export class RevudaPermissionItem extends type(RevudaObjectBase, {}) {}
export class RevudaPersonalFeed extends type(RevudaObjectBase, {}) {}
export class RevudaRegistrySettings extends type(RevudaObjectBase, {}) {}
export class RevudaSearchHistory extends type(RevudaObjectBase, {}) {}

// self is the namespace of this module, so exporting a class is enough to register it, and there
// is no list to maintain. Object.entries reads all the exports, and reading one whose declaration
// hasn't run yet throws, hence the place at the end. The entries come in the alphabetical order of
// a namespace. Enums are exports too and also get a typeName and an entry. RevudaFilter and
// RevudaListResponse are just imported here, so they are not included.
register(self)
