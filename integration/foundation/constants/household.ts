/** Keys of the user's dynamic data on the service. */
export enum DynamicDataTypeEnum {
  ageThreshold = 'age_threshold',
  pinForPurchase = 'pin_for_purchase',
  language = 'display_language',
  audioLanguage = 'audio_language',
  subtitleLanguage = 'subtitle_language',
  customerType = 'customer_type',
  interestLastUpdate = 'interest_last_update',
  migratedFlag = 'Migrated_flag',
  householdBandwidth = 'household_bandwidth',
  hboGoCode = 'hbo_go_code',
}

/** The household's recording space. */
export enum QuotaStatusEnum {
  NpvrServiceNotAllowed = 1,
  NpvrLimitedQuota = 2,
  NpvrUnlimitedQuota = 3,
}

/** The values are the keys of the user's dynamic data on the service. */
export enum LanguageKeyEnum {
  display = 'display_language',
  audio = 'audio_language',
  subtitle = 'subtitle_language',
}
