/*
 * Turns the build's settings, which are all optional text, into the typed configuration of the
 * application. Values that a build may leave out get a default here or stay undefined, and version
 * and default scheme come from the manifest.
 */
import manifest from '../../app.json'
import { type Settings, settings } from './settings'

export enum SplashExtensionEnum {
  gif = 'gif',
  mp4 = 'mp4',
  jpg = 'jpg',
  png = 'png',
  spinner = 'spinner',
}

/**
 * `in` looks at the enum's keys, which works because each key equals its value; a new member has
 * to keep that.
 */
const isSplashExtension = (value = ''): value is SplashExtensionEnum => value in SplashExtensionEnum

export const readConfig = (build: Settings) => {
  const IS_PRODUCTION = build.IS_PRODUCTION === 'true'
  // An empty scheme falls back to the manifest just as a missing one does, and an unknown splash
  // type becomes jpg.
  return {
    APP_VERSION: manifest.expo.version,
    IS_PRODUCTION,
    ZS: IS_PRODUCTION ? undefined : build.ZS,
    APPLICATION_NAME: build.APPLICATION_NAME,
    PARTNER_ID: build.PARTNER_ID,
    ENDPOINT: build.ENDPOINT,
    APP_SCHEME: build.APP_SCHEME || manifest.expo.scheme,
    IS_SENTRY_ENABLED: build.IS_SENTRY_ENABLED === 'true',
    YOUBORA_ACCOUNT_ID: build.YOUBORA_ACCOUNT_ID,
    /** Milliseconds that a card takes to grow when it gets the focus. */
    THROTTLE_TIMEOUT: 125,
    /** Milliseconds between repeats of a held key in the guide and while seeking. */
    EPG_THROTTLE_TIMEOUT: 300,
    BRANCH_NAME: build.BRANCH_NAME ?? '',
    BUILD_DATE: build.BUILD_DATE ?? '',
    BRANCH_COMMIT_SHA: build.BRANCH_COMMIT_SHA ?? '',
    SPLASH_TYPE: isSplashExtension(build.SPLASH_TYPE) ? build.SPLASH_TYPE : SplashExtensionEnum.jpg,
    SPLASH_BACKGROUND: build.SPLASH_BACKGROUND,
    SPLASH_IMG_SPINNER: build.SPLASH_IMG_SPINNER,
  }
}

/**
 * Computed once on import, so later changes of the environment have no effect.
 */
export const config = readConfig(settings)
