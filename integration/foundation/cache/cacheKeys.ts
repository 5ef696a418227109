/** The environment chosen in the developer menu: {applicationName, endpoint, partnerId}. */
export const LS_KEY_DEBUG = 'debug-app-config'
/** The category chosen in the developer menu as root of the tree. */
export const LS_ROOT_CATEGORY_ID = 'root-category-id'
/** Partner and endpoint that the cache was last filled from. */
export const LS_KEY_PARTNER_ID = 'partnerId'
export const LS_KEY_ENDPOINT = 'endpoint'
/** Name and version of the application that wrote the cache. */
export const LS_KEY_RELEASE = 'release'

/** A moment in 2040 where a duration is expected: some seventy years, which no entry outlives. */
export const FAKE_TTL = new Date().setFullYear(2040)

/** Ten years: the session and what the viewer has set stay until somebody removes them. */
export const KEPT_MS = 315_360_000_000

/** Lifetime of what is remembered of a viewer's habits. */
export const YEAR_MS = 31_536_000_000

/** Every key of the persisted guide and channel lists begins with it. */
export const CACHING_PREFIX = 'cache_'

/** The operator's logo as a data URL. */
export const CUSTOMER_LOGO_CACHE_KEY = 'customerLogo'
/** The copy of the dictionary for an offline start. */
export const TRANSLATION_KEY = 'translation'
/** The languages that it can be had in, for a start while their list gets no answer. */
export const LANGUAGES_KEY = 'translationLanguages'
/** The display language chosen before signing in. */
export const LOGIN_LANGUAGE_KEY = 'CACHE_LOGIN_LANG'
/** The service's code of the language that requests were last sent in. */
export const REQUEST_LANGUAGE_KEY = 'requestLanguage'
