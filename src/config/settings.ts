const isRelease = process.env.NODE_ENV === 'production'

/**
 * The build's settings, given as environment variables. The bundler writes each value in place of its own full
 * expression, so none of them can be read through a variable name. All of them end up readable in the
 * application: no secret belongs here.
 */
export const settings = {
  /** Production builds have no developer tools. A release is one, unless a test build is asked for with "false". */
  IS_PRODUCTION: isRelease
    ? String(process.env.EXPO_PUBLIC_IS_PRODUCTION !== 'false')
    : process.env.EXPO_PUBLIC_IS_PRODUCTION,
  /** A session token to start with, for trials. Production builds ignore it. */
  ZS: process.env.EXPO_PUBLIC_ZS,
  APPLICATION_NAME: process.env.EXPO_PUBLIC_APPLICATION_NAME,
  PARTNER_ID: process.env.EXPO_PUBLIC_PARTNER_ID,
  ENDPOINT: process.env.EXPO_PUBLIC_ENDPOINT,
  ENVIRONMENT: process.env.EXPO_PUBLIC_ENVIRONMENT,
  /** Takes the place of the scheme in app.json, here and in the generated projects. */
  APP_SCHEME: process.env.EXPO_PUBLIC_APP_SCHEME,
  /** Schemes of further applications that links from the service may open, joined by commas. */
  LINK_SCHEMES: process.env.EXPO_PUBLIC_LINK_SCHEMES,
  /** Salts of the PINs that sign an operator's boxes in by their ids. Every box has to have them. */
  SILENT_LOGIN_SECRET: process.env.EXPO_PUBLIC_SILENT_LOGIN_SECRET,
  MIGRATION_SECRET: process.env.EXPO_PUBLIC_MIGRATION_SECRET,
  /** Identifies the operator's service to its sign-in server. */
  USERNAME_PASSWORD_SERVICE_URL: process.env.EXPO_PUBLIC_USERNAME_PASSWORD_SERVICE_URL,
  IS_SENTRY_ENABLED: process.env.EXPO_PUBLIC_IS_SENTRY_ENABLED,
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN,
  /** The feature-flag service's mobile key, for operators whose configuration names none. */
  LAUNCHDARKLY_MOBILE_KEY: process.env.EXPO_PUBLIC_LAUNCHDARKLY_MOBILE_KEY,
  /** A relay that answers in place of the feature-flag service's own servers. */
  LAUNCHDARKLY_URL: process.env.EXPO_PUBLIC_LAUNCHDARKLY_URL,
  YOUBORA_ACCOUNT_ID: process.env.EXPO_PUBLIC_YOUBORA_ACCOUNT_ID,
  BRANCH_NAME: process.env.EXPO_PUBLIC_BRANCH_NAME,
  BUILD_DATE: process.env.EXPO_PUBLIC_BUILD_DATE,
  BRANCH_COMMIT_SHA: process.env.EXPO_PUBLIC_BRANCH_COMMIT_SHA,
  SPLASH_TYPE: process.env.EXPO_PUBLIC_SPLASH_TYPE,
  SPLASH_BACKGROUND: process.env.EXPO_PUBLIC_SPLASH_BACKGROUND,
  SPLASH_IMG_SPINNER: process.env.EXPO_PUBLIC_SPLASH_IMG_SPINNER,
}

export type Settings = Partial<Record<keyof typeof settings, string | undefined>>
