/** Names of flags that several stores read. */
export enum Features {
  HBO_GO_ACTIVATE_PLAN = 'HBO_GO_ACTIVATE_PLAN',
  CREDIT_CARD_INDICATOR = 'CREDIT_CARD_INDICATOR',
  PURCHASE_MS_CLIENT = 'PURCHASE_MS_CLIENT',
  LOGIN_FORM = 'LOGIN_FORM',
  OTT_LOGIN = 'OTT_LOGIN',
  GDPR = 'GDPR',
  ANALYTICS = 'ANALYTICS',
  USER_MIGRATION_CHECK = 'USER_MIGRATION_CHECK',
  SUBSCRIPTION_SETS_TTL = 'SUBSCRIPTION_SETS_TTL',
}

export const FEATURE_ENABLER_VARIATIONS = {
  /** Lets the developer's root category apply in production builds too. */
  debugCategoryTree: 'debug_category_tree',
  predefinedWsql: 'predefined_wsql',
  refreshDataTTL: 'refresh_data_ttl',
} as const

/** Defaults of the performance flags, each named like its flag. */
export const PERFORMANCE_FEATURE = {
  /** Rail data loads right after boot. */
  PERFORMANCE_PRELOAD_AFTER_LOAD: true,
  /** The hero rails get the channels last watched. */
  PERFORMANCE_LAST_WATCHED: true,
  /** The whole list of recordings loads after boot. */
  PERFORMANCE_RECORDS: true,
  /** The channels of hero rails and guide know what is purchased. */
  PERFORMANCE_PRODUCT_PRICE_HERO_EPG: true,
  /** The first hero item follows its current programme. */
  PERFORMANCE_FOLLOW_FIRST_PROGRAM_HERO: true,
  /** Page size of the guide's programme queries; no flag. */
  PERFORMANCE_CHUNK_SIZE_EPG_PROGRAM: 25,
} as const

/** An empty marker class for the feature-flag service; no store uses it. */
export class LaunchdarklyClient {}
