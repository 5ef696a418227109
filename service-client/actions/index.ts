// Named exports instead of `export *`, so that the application loads a file only when one of its names is first used.
export {
  AnnouncementAddAction,
  AnnouncementDeleteAction,
  AnnouncementEnableSystemAnnouncementsAction,
  AnnouncementListAction,
  AnnouncementUpdateAction,
  AnnouncementUpdateStatusAction,
} from './announcement'
export { AppTokenAddAction, AppTokenDeleteAction, AppTokenGetAction, AppTokenStartSessionAction } from './apptoken'
export {
  AssetAddAction,
  AssetAddFromBulkUploadAction,
  AssetCountAction,
  AssetDeleteAction,
  AssetGetAction,
  AssetGetAdsContextAction,
  AssetGetPlaybackContextAction,
  AssetGetPlaybackManifestAction,
  AssetListAction,
  AssetListPersonalSelectionAction,
  AssetPersonalSelectionUpsertAction,
  AssetRemoveMetasAndTagsAction,
  AssetUpdateAction,
} from './asset'
export { AssetCommentAddAction, AssetCommentListAction } from './assetcomment'
export { AssetFileGetContextAction, AssetFilePlayManifestAction } from './assetfile'
export {
  AssetFilePpvAddAction,
  AssetFilePpvDeleteAction,
  AssetFilePpvListAction,
  AssetFilePpvUpdateAction,
} from './assetfileppv'
export { AssetHistoryCleanAction, AssetHistoryGetNextEpisodeAction, AssetHistoryListAction } from './assethistory'
export { AssetRuleAddAction, AssetRuleDeleteAction, AssetRuleListAction, AssetRuleUpdateAction } from './assetrule'
export { AssetStatisticsQueryAction } from './assetstatistics'
export {
  AssetStructAddAction,
  AssetStructDeleteAction,
  AssetStructGetAction,
  AssetStructListAction,
  AssetStructUpdateAction,
} from './assetstruct'
export { AssetStructMetaListAction, AssetStructMetaUpdateAction } from './assetstructmeta'
export {
  AssetUserRuleAddAction,
  AssetUserRuleAttachUserAction,
  AssetUserRuleDeleteAction,
  AssetUserRuleDetachUserAction,
  AssetUserRuleListAction,
  AssetUserRuleUpdateAction,
} from './assetuserrule'
export { BookmarkAddAction, BookmarkListAction } from './bookmark'
export { BulkUploadGetAction, BulkUploadListAction } from './bulkupload'
export {
  BusinessModuleRuleAddAction,
  BusinessModuleRuleDeleteAction,
  BusinessModuleRuleGetAction,
  BusinessModuleRuleListAction,
  BusinessModuleRuleUpdateAction,
} from './businessmodulerule'
export {
  CampaignAddAction,
  CampaignDeleteAction,
  CampaignListAction,
  CampaignSetStateAction,
  CampaignUpdateAction,
} from './campaign'
export {
  CategoryItemAddAction,
  CategoryItemDeleteAction,
  CategoryItemListAction,
  CategoryItemUpdateAction,
} from './categoryitem'
export { CategoryTreeDuplicateAction, CategoryTreeGetAction, CategoryTreeGetByVersionAction } from './categorytree'
export {
  CategoryVersionAddAction,
  CategoryVersionCreateTreeAction,
  CategoryVersionDeleteAction,
  CategoryVersionListAction,
  CategoryVersionSetDefaultAction,
  CategoryVersionUpdateAction,
} from './categoryversion'
export {
  CdnAdapterProfileAddAction,
  CdnAdapterProfileDeleteAction,
  CdnAdapterProfileGenerateSharedSecretAction,
  CdnAdapterProfileListAction,
  CdnAdapterProfileUpdateAction,
} from './cdnadapterprofile'
export { CdnPartnerSettingsGetAction, CdnPartnerSettingsUpdateAction } from './cdnpartnersettings'
export {
  CDVRAdapterProfileAddAction,
  CDVRAdapterProfileDeleteAction,
  CDVRAdapterProfileGenerateSharedSecretAction,
  CDVRAdapterProfileListAction,
  CDVRAdapterProfileUpdateAction,
} from './cdvradapterprofile'
export {
  ChannelAddAction,
  ChannelDeleteAction,
  ChannelGetAction,
  ChannelListAction,
  ChannelUpdateAction,
} from './channel'
export { CollectionAddAction, CollectionDeleteAction, CollectionListAction, CollectionUpdateAction } from './collection'
export { CompensationAddAction, CompensationDeleteAction, CompensationGetAction } from './compensation'
export {
  ConfigurationGroupAddAction,
  ConfigurationGroupDeleteAction,
  ConfigurationGroupGetAction,
  ConfigurationGroupListAction,
  ConfigurationGroupUpdateAction,
} from './configurationgroup'
export {
  ConfigurationGroupDeviceAddAction,
  ConfigurationGroupDeviceDeleteAction,
  ConfigurationGroupDeviceGetAction,
  ConfigurationGroupDeviceListAction,
} from './configurationgroupdevice'
export {
  ConfigurationGroupTagAddAction,
  ConfigurationGroupTagDeleteAction,
  ConfigurationGroupTagGetAction,
  ConfigurationGroupTagListAction,
} from './configurationgrouptag'
export {
  ConfigurationsAddAction,
  ConfigurationsDeleteAction,
  ConfigurationsGetAction,
  ConfigurationsListAction,
  ConfigurationsServeByDeviceAction,
  ConfigurationsUpdateAction,
} from './configurations'
export { CountryListAction } from './country'
export { CouponGetAction } from './coupon'
export {
  CouponsGroupAddAction,
  CouponsGroupDeleteAction,
  CouponsGroupGenerateAction,
  CouponsGroupGetAction,
  CouponsGroupListAction,
  CouponsGroupUpdateAction,
} from './couponsgroup'
export { CurrencyListAction } from './currency'
export { DeviceBrandListAction } from './devicebrand'
export { DeviceFamilyListAction } from './devicefamily'
export {
  DeviceReferenceDataAddAction,
  DeviceReferenceDataDeleteAction,
  DeviceReferenceDataListAction,
  DeviceReferenceDataUpdateAction,
} from './devicereferencedata'
export {
  DiscountDetailsAddAction,
  DiscountDetailsDeleteAction,
  DiscountDetailsListAction,
  DiscountDetailsUpdateAction,
} from './discountdetails'
export { DrmProfileAddAction, DrmProfileDeleteAction, DrmProfileListAction } from './drmprofile'
export { DurationListAction } from './duration'
export {
  DynamicListAddAction,
  DynamicListAddFromBulkUploadAction,
  DynamicListDeleteAction,
  DynamicListListAction,
  DynamicListUpdateAction,
} from './dynamiclist'
export { EmailSendAction } from './email'
export { EngagementAddAction, EngagementDeleteAction, EngagementGetAction, EngagementListAction } from './engagement'
export {
  EngagementAdapterAddAction,
  EngagementAdapterDeleteAction,
  EngagementAdapterGenerateSharedSecretAction,
  EngagementAdapterGetAction,
  EngagementAdapterListAction,
  EngagementAdapterUpdateAction,
} from './engagementadapter'
export {
  EntitlementApplyCouponAction,
  EntitlementCancelAction,
  EntitlementCancelRenewalAction,
  EntitlementCancelScheduledSubscriptionAction,
  EntitlementExternalReconcileAction,
  EntitlementForceCancelAction,
  EntitlementGetNextRenewalAction,
  EntitlementGrantAction,
  EntitlementListAction,
  EntitlementSwapAction,
  EntitlementUpdateAction,
} from './entitlement'
export { EpgListAction } from './epg'
export {
  EpgServicePartnerConfigurationGetAction,
  EpgServicePartnerConfigurationUpdateAction,
} from './epgservicepartnerconfiguration'
export { EventNotificationListAction, EventNotificationUpdateAction } from './eventnotification'
export { EventNotificationActionDispatchAction } from './eventnotificationaction'
export {
  ExportTaskAddAction,
  ExportTaskDeleteAction,
  ExportTaskGetAction,
  ExportTaskListAction,
  ExportTaskUpdateAction,
} from './exporttask'
export {
  ExternalChannelProfileAddAction,
  ExternalChannelProfileDeleteAction,
  ExternalChannelProfileListAction,
  ExternalChannelProfileUpdateAction,
} from './externalchannelprofile'
export { FavoriteAddAction, FavoriteDeleteAction, FavoriteListAction } from './favorite'
export {
  FollowTvSeriesAddAction,
  FollowTvSeriesDeleteAction,
  FollowTvSeriesDeleteWithTokenAction,
  FollowTvSeriesListAction,
} from './followtvseries'
export {
  HomeNetworkAddAction,
  HomeNetworkDeleteAction,
  HomeNetworkListAction,
  HomeNetworkUpdateAction,
} from './homenetwork'
export {
  HouseholdAddAction,
  HouseholdDeleteAction,
  HouseholdGetAction,
  HouseholdListAction,
  HouseholdPurgeAction,
  HouseholdResetFrequencyAction,
  HouseholdResumeAction,
  HouseholdSuspendAction,
  HouseholdUpdateAction,
} from './household'
export { HouseholdCouponAddAction, HouseholdCouponDeleteAction, HouseholdCouponListAction } from './householdcoupon'
export {
  HouseholdDeviceAddAction,
  HouseholdDeviceAddByPinAction,
  HouseholdDeviceDeleteAction,
  HouseholdDeviceDeleteDynamicDataAction,
  HouseholdDeviceGeneratePinAction,
  HouseholdDeviceGetAction,
  HouseholdDeviceListAction,
  HouseholdDeviceLoginWithPinAction,
  HouseholdDeviceUpdateAction,
  HouseholdDeviceUpdateStatusAction,
  HouseholdDeviceUpsertDynamicDataAction,
} from './householddevice'
export {
  HouseholdLimitationsAddAction,
  HouseholdLimitationsDeleteAction,
  HouseholdLimitationsGetAction,
  HouseholdLimitationsIsUsedAction,
  HouseholdLimitationsListAction,
  HouseholdLimitationsUpdateAction,
} from './householdlimitations'
export {
  HouseholdPaymentGatewayDisableAction,
  HouseholdPaymentGatewayEnableAction,
  HouseholdPaymentGatewayGetChargeIDAction,
  HouseholdPaymentGatewayInvokeAction,
  HouseholdPaymentGatewayListAction,
  HouseholdPaymentGatewayResumeAction,
  HouseholdPaymentGatewaySetChargeIDAction,
  HouseholdPaymentGatewaySuspendAction,
} from './householdpaymentgateway'
export {
  HouseholdPaymentMethodAddAction,
  HouseholdPaymentMethodForceRemoveAction,
  HouseholdPaymentMethodListAction,
  HouseholdPaymentMethodRemoveAction,
  HouseholdPaymentMethodSetAsDefaultAction,
} from './householdpaymentmethod'
export { HouseholdPremiumServiceListAction } from './householdpremiumservice'
export { HouseholdQuotaGetAction } from './householdquota'
export { HouseholdSegmentAddAction, HouseholdSegmentDeleteAction, HouseholdSegmentListAction } from './householdsegment'
export { HouseholdUserAddAction, HouseholdUserDeleteAction, HouseholdUserListAction } from './householduser'
export { HoxRuleListAction } from './hoxrule'
export { ImageAddAction, ImageDeleteAction, ImageListAction, ImageSetContentAction } from './image'
export { ImageTypeAddAction, ImageTypeDeleteAction, ImageTypeListAction, ImageTypeUpdateAction } from './imagetype'
export { InboxMessageGetAction, InboxMessageListAction, InboxMessageUpdateStatusAction } from './inboxmessage'
export {
  IngestProfileAddAction,
  IngestProfileDeleteAction,
  IngestProfileListAction,
  IngestProfileUpdateAction,
} from './ingestprofile'
export {
  IngestStatusGetEpgListAction,
  IngestStatusGetPartnerConfigurationAction,
  IngestStatusUpdatePartnerConfigurationAction,
} from './ingeststatus'
export { IotGetClientConfigurationAction, IotRegisterAction } from './iot'
export { IotProfileAddAction, IotProfileGetAction, IotProfileUpdateAction } from './iotprofile'
export { LabelAddAction, LabelDeleteAction, LabelListAction, LabelUpdateAction } from './label'
export { LanguageListAction } from './language'
export { LicensedUrlGetAction } from './licensedurl'
export { LineupGetAction, LineupSendUpdatedNotificationAction } from './lineup'
export { MediaConcurrencyRuleListAction } from './mediaconcurrencyrule'
export { MediaFileAddAction, MediaFileDeleteAction, MediaFileListAction, MediaFileUpdateAction } from './mediafile'
export {
  MediaFileTypeAddAction,
  MediaFileTypeDeleteAction,
  MediaFileTypeListAction,
  MediaFileTypeUpdateAction,
} from './mediafiletype'
export { MessageTemplateGetAction, MessageTemplateUpdateAction } from './messagetemplate'
export { MetaAddAction, MetaDeleteAction, MetaListAction, MetaUpdateAction } from './meta'
export {
  NotificationRegisterAction,
  NotificationSendPushAction,
  NotificationSendSmsAction,
  NotificationSetDevicePushTokenAction,
} from './notification'
export {
  NotificationsPartnerSettingsGetAction,
  NotificationsPartnerSettingsUpdateAction,
} from './notificationspartnersettings'
export {
  NotificationsSettingsGetAction,
  NotificationsSettingsUpdateAction,
  NotificationsSettingsUpdateWithTokenAction,
} from './notificationssettings'
export {
  OssAdapterProfileAddAction,
  OssAdapterProfileDeleteAction,
  OssAdapterProfileGenerateSharedSecretAction,
  OssAdapterProfileGetAction,
  OssAdapterProfileListAction,
  OssAdapterProfileUpdateAction,
} from './ossadapterprofile'
export { OttCategoryGetAction } from './ottcategory'
export {
  OttUserActivateAction,
  OttUserAddRoleAction,
  OttUserAnonymousLoginAction,
  OttUserDeleteAction,
  OttUserDeleteDynamicDataAction,
  OttUserGetAction,
  OttUserGetEncryptedUserIdAction,
  OttUserListAction,
  OttUserLoginAction,
  OttUserLoginWithPinAction,
  OttUserLogoutAction,
  OttUserRegisterAction,
  OttUserResendActivationTokenAction,
  OttUserResetPasswordAction,
  OttUserSetInitialPasswordAction,
  OttUserUpdateAction,
  OttUserUpdateDynamicDataAction,
  OttUserUpdateLoginDataAction,
  OttUserUpdatePasswordAction,
  OttUserUpsertDynamicDataAction,
} from './ottuser'
export {
  ParentalRuleAddAction,
  ParentalRuleDeleteAction,
  ParentalRuleDisableAction,
  ParentalRuleDisableDefaultAction,
  ParentalRuleEnableAction,
  ParentalRuleGetAction,
  ParentalRuleListAction,
  ParentalRuleUpdateAction,
} from './parentalrule'
export {
  PartnerAddAction,
  PartnerCreateIndexesAction,
  PartnerDeleteAction,
  PartnerExternalLoginAction,
  PartnerListAction,
} from './partner'
export { PartnerConfigurationListAction, PartnerConfigurationUpdateAction } from './partnerconfiguration'
export { PartnerPremiumServicesGetAction, PartnerPremiumServicesUpdateAction } from './partnerpremiumservices'
export {
  PasswordPolicyAddAction,
  PasswordPolicyDeleteAction,
  PasswordPolicyListAction,
  PasswordPolicyUpdateAction,
} from './passwordpolicy'
export {
  PaymentGatewayProfileAddAction,
  PaymentGatewayProfileDeleteAction,
  PaymentGatewayProfileGenerateSharedSecretAction,
  PaymentGatewayProfileGetConfigurationAction,
  PaymentGatewayProfileListAction,
  PaymentGatewayProfileUpdateAction,
} from './paymentgatewayprofile'
export {
  PaymentMethodProfileAddAction,
  PaymentMethodProfileDeleteAction,
  PaymentMethodProfileListAction,
  PaymentMethodProfileUpdateAction,
} from './paymentmethodprofile'
export {
  PermissionAddAction,
  PermissionAddPermissionItemAction,
  PermissionDeleteAction,
  PermissionGetCurrentPermissionsAction,
  PermissionListAction,
  PermissionRemovePermissionItemAction,
  PermissionUpdateAction,
} from './permission'
export { PermissionItemListAction } from './permissionitem'
export { PersonalFeedListAction } from './personalfeed'
export { PersonalListAddAction, PersonalListDeleteAction, PersonalListListAction } from './personallist'
export { PinGetAction, PinUpdateAction, PinValidateAction } from './pin'
export {
  PlaybackProfileAddAction,
  PlaybackProfileDeleteAction,
  PlaybackProfileGenerateSharedSecretAction,
  PlaybackProfileListAction,
  PlaybackProfileUpdateAction,
} from './playbackprofile'
export { PpvAddAction, PpvDeleteAction, PpvGetAction, PpvListAction, PpvUpdateAction } from './ppv'
export {
  PreviewModuleAddAction,
  PreviewModuleDeleteAction,
  PreviewModuleListAction,
  PreviewModuleUpdateAction,
} from './previewmodule'
export {
  PriceDetailsAddAction,
  PriceDetailsDeleteAction,
  PriceDetailsListAction,
  PriceDetailsUpdateAction,
} from './pricedetails'
export { PricePlanAddAction, PricePlanDeleteAction, PricePlanListAction, PricePlanUpdateAction } from './priceplan'
export { ProductPriceListAction } from './productprice'
export { PurchaseSettingsGetAction, PurchaseSettingsUpdateAction } from './purchasesettings'
export { RatioAddAction, RatioListAction, RatioUpdateAction } from './ratio'
export {
  RecommendationProfileAddAction,
  RecommendationProfileDeleteAction,
  RecommendationProfileGenerateSharedSecretAction,
  RecommendationProfileListAction,
  RecommendationProfileUpdateAction,
} from './recommendationprofile'
export {
  RecordingAddAction,
  RecordingBulkdeleteAction,
  RecordingCancelAction,
  RecordingDeleteAction,
  RecordingGetAction,
  RecordingListAction,
  RecordingProtectAction,
  RecordingUpdateAction,
} from './recording'
export {
  RegionAddAction,
  RegionDeleteAction,
  RegionLinearchannelbulkaddAction,
  RegionLinearchannelbulkdeleteAction,
  RegionListAction,
  RegionUpdateAction,
} from './region'
export { RegistrySettingsListAction } from './registrysettings'
export { ReminderAddAction, ReminderDeleteAction, ReminderDeleteWithTokenAction, ReminderListAction } from './reminder'
export { ReportGetAction, ReportListAction } from './report'
export { SearchHistoryCleanAction, SearchHistoryDeleteAction, SearchHistoryListAction } from './searchhistory'
export {
  SearchPriorityGroupAddAction,
  SearchPriorityGroupDeleteAction,
  SearchPriorityGroupListAction,
  SearchPriorityGroupUpdateAction,
} from './searchprioritygroup'
export {
  SearchPriorityGroupOrderedIdsSetGetAction,
  SearchPriorityGroupOrderedIdsSetSetAction,
} from './searchprioritygrouporderedidsset'
export {
  SegmentationTypeAddAction,
  SegmentationTypeDeleteAction,
  SegmentationTypeListAction,
  SegmentationTypeUpdateAction,
} from './segmentationtype'
export {
  SeriesRecordingAddAction,
  SeriesRecordingCancelAction,
  SeriesRecordingCancelByEpgIdAction,
  SeriesRecordingCancelBySeasonNumberAction,
  SeriesRecordingDeleteAction,
  SeriesRecordingDeleteBySeasonNumberAction,
  SeriesRecordingListAction,
  SeriesRecordingRebookCanceledByEpgIdAction,
} from './seriesrecording'
export {
  SessionCreateSessionCharacteristicAction,
  SessionGetAction,
  SessionRevokeAction,
  SessionSwitchUserAction,
} from './session'
export {
  SmsAdapterProfileAddAction,
  SmsAdapterProfileDeleteAction,
  SmsAdapterProfileGenerateSharedSecretAction,
  SmsAdapterProfileGetAction,
  SmsAdapterProfileListAction,
  SmsAdapterProfileUpdateAction,
} from './smsadapterprofile'
export {
  SocialGetAction,
  SocialGetByTokenAction,
  SocialGetConfigurationAction,
  SocialLoginAction,
  SocialMergeAction,
  SocialRegisterAction,
  SocialUnmergeAction,
  SocialUpdateConfigurationAction,
} from './social'
export { SocialActionAddAction, SocialActionDeleteAction, SocialActionListAction } from './socialaction'
export { SocialCommentListAction } from './socialcomment'
export { SocialFriendActivityListAction } from './socialfriendactivity'
export {
  SsoAdapterProfileAddAction,
  SsoAdapterProfileDeleteAction,
  SsoAdapterProfileGenerateSharedSecretAction,
  SsoAdapterProfileInvokeAction,
  SsoAdapterProfileListAction,
  SsoAdapterProfileUpdateAction,
} from './ssoadapterprofile'
export { StreamingDeviceListAction } from './streamingdevice'
export {
  SubscriptionAddAction,
  SubscriptionDeleteAction,
  SubscriptionListAction,
  SubscriptionUpdateAction,
  SubscriptionValidateCouponAction,
} from './subscription'
export {
  SubscriptionSetAddAction,
  SubscriptionSetDeleteAction,
  SubscriptionSetGetAction,
  SubscriptionSetListAction,
  SubscriptionSetUpdateAction,
} from './subscriptionset'
export {
  SystemClearLocalServerCacheAction,
  SystemGetInvalidationKeyValueAction,
  SystemGetLayeredCacheGroupConfigAction,
  SystemGetTimeAction,
  SystemGetVersionAction,
  SystemIncrementLayeredCacheGroupConfigVersionAction,
  SystemInvalidateLayeredCacheInvalidationKeyAction,
  SystemPingAction,
} from './system'
export { TagAddAction, TagDeleteAction, TagListAction, TagUpdateAction } from './tag'
export {
  TimeShiftedTvPartnerSettingsGetAction,
  TimeShiftedTvPartnerSettingsUpdateAction,
} from './timeshiftedtvpartnersettings'
export { TopicDeleteAction, TopicGetAction, TopicListAction, TopicUpdateStatusAction } from './topic'
export {
  TopicNotificationAddAction,
  TopicNotificationDeleteAction,
  TopicNotificationListAction,
  TopicNotificationSubscribeAction,
  TopicNotificationUnsubscribeAction,
  TopicNotificationUpdateAction,
} from './topicnotification'
export {
  TopicNotificationMessageAddAction,
  TopicNotificationMessageDeleteAction,
  TopicNotificationMessageListAction,
  TopicNotificationMessageUpdateAction,
} from './topicnotificationmessage'
export {
  TransactionDowngradeAction,
  TransactionGetPurchaseSessionIdAction,
  TransactionPurchaseAction,
  TransactionSetWaiverAction,
  TransactionUpdateStatusAction,
  TransactionUpgradeAction,
  TransactionValidateReceiptAction,
} from './transaction'
export { TransactionHistoryListAction } from './transactionhistory'
export { UnifiedPaymentGetNextRenewalAction } from './unifiedpayment'
export { UploadTokenAddAction, UploadTokenUploadAction } from './uploadtoken'
export {
  UsageModuleAddAction,
  UsageModuleDeleteAction,
  UsageModuleListAction,
  UsageModuleUpdateAction,
} from './usagemodule'
export { UserAssetRuleListAction } from './userassetrule'
export {
  UserAssetsListItemAddAction,
  UserAssetsListItemDeleteAction,
  UserAssetsListItemGetAction,
} from './userassetslistitem'
export {
  UserInterestAddAction,
  UserInterestDeleteAction,
  UserInterestDeleteWithTokenAction,
  UserInterestListAction,
} from './userinterest'
export {
  UserLoginPinAddAction,
  UserLoginPinDeleteAction,
  UserLoginPinDeleteAllAction,
  UserLoginPinUpdateAction,
} from './userloginpin'
export { UserRoleAddAction, UserRoleDeleteAction, UserRoleListAction, UserRoleUpdateAction } from './userrole'
export { UserSegmentAddAction, UserSegmentDeleteAction, UserSegmentListAction } from './usersegment'
export {
  UserSessionProfileAddAction,
  UserSessionProfileDeleteAction,
  UserSessionProfileListAction,
  UserSessionProfileUpdateAction,
} from './usersessionprofile'
