// The names equal the values, so `subtype in SupportedRailTypes` tests a rail's subtype.

/** The rail subtypes that every build shows. */
export enum SupportedRailTypes {
  hero = 'hero',
  cw = 'cw',
  collection = 'collection',
  series_catch_up = 'series_catch_up',
  tvod = 'tvod',
  npvr = 'npvr',
}

/** The rail subtypes that only the launcher build shows. */
export enum LauncherRailsTypes {
  apps = 'apps',
  channel_api = 'channel_api',
}
