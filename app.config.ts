/*
 * Merges app.json's values with environment variables into the Expo configuration, and adds two
 * config plugins after those that app.json lists. App.json's values are spread first, so the keys
 * written after them win. A bad build number throws before any configuration is returned.
 */
import type { ConfigContext, ExpoConfig } from 'expo/config'

/** Android's own limit. */
const MAX_BUILD_NUMBER = 2_100_000_000

/**
 * The default covers an unset variable only: an empty text becomes 0 and is refused, while "1e3"
 * passes as 1000.
 */
const readBuildNumber = (text = '1'): number => {
  const buildNumber = Number(text)
  if (Number.isInteger(buildNumber) && buildNumber > 0 && buildNumber <= MAX_BUILD_NUMBER) return buildNumber
  throw new Error(`BUILD_NUMBER must be a whole number from 1 to ${MAX_BUILD_NUMBER}, and is "${text}".`)
}

/** The native projects' configuration: app.json, with what variables choose for a build. */
export default ({ config }: ConfigContext): ExpoConfig => {
  const { BUILD_NUMBER, EXPO_PUBLIC_APP_SCHEME, EXPO_PUBLIC_LINK_SCHEMES, EXPO_PUBLIC_SPLASH_BACKGROUND } = process.env
  const buildNumber = readBuildNumber(BUILD_NUMBER)
  // `||` lets an empty variable fall back to app.json as well. That value may be a list, hence the
  // `flat()` below.
  const scheme = EXPO_PUBLIC_APP_SCHEME || config.scheme
  // For example, " Foo,bar,," gives ['foo', 'bar'].
  const linkSchemes = (EXPO_PUBLIC_LINK_SCHEMES ?? '')
    .split(',')
    .map((text: string) => text.trim().toLowerCase())
    .filter(Boolean)
  const isTV = ['1', 'true'].includes(process.env.EXPO_TV ?? '')

  return {
    ...(config as ExpoConfig),
    scheme,
    android: { ...config.android, versionCode: buildNumber },
    ios: {
      ...config.ios,
      buildNumber: String(buildNumber),
      infoPlist: { LSApplicationQueriesSchemes: ['itms-apps', 'itms-appss', scheme, ...linkSchemes].flat() },
    },
    plugins: [
      ...(config.plugins ?? []),
      ['./config-plugins/withManifest.ts', { linkSchemes }],
      [
        'expo-splash-screen',
        {
          image: './assets/launch.png',
          // The colour, and nearly the size, of the splash that follows.
          backgroundColor: EXPO_PUBLIC_SPLASH_BACKGROUND?.match(/^#[\da-f]{6}/i)?.[0] ?? '#0e1116',
          imageWidth: 210,
          ios: { imageWidth: isTV ? 480 : 180 },
        },
      ],
    ],
  }
}
