import { FLAGS } from './flags'

/** Some flags' names as values. `flags.ts` lists all flags, and code names them as it does. */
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
  debugCategoryTree: 'debug_category_tree',
  predefinedWsql: 'predefined_wsql',
  refreshDataTTL: 'refresh_data_ttl',
} as const

const {
  PERFORMANCE_PRELOAD_AFTER_LOAD,
  PERFORMANCE_LAST_WATCHED,
  PERFORMANCE_RECORDS,
  PERFORMANCE_PRODUCT_PRICE_HERO_EPG,
  PERFORMANCE_FOLLOW_FIRST_PROGRAM_HERO,
} = FLAGS

/** Defaults of the performance flags, each named like its flag. */
export const PERFORMANCE_FEATURE = {
  PERFORMANCE_PRELOAD_AFTER_LOAD,
  PERFORMANCE_LAST_WATCHED,
  PERFORMANCE_RECORDS,
  PERFORMANCE_PRODUCT_PRICE_HERO_EPG,
  PERFORMANCE_FOLLOW_FIRST_PROGRAM_HERO,
  /** Page size of the guide's programme queries; no flag. */
  PERFORMANCE_CHUNK_SIZE_EPG_PROGRAM: 25,
} as const

/** An empty marker class for the feature-flag service; no store uses it. */
export class LaunchdarklyClient {}
