import { RevudaPlatform } from '../../service-client'

/** What a device names when it asks for its configuration. */
export interface DmsAppVersion {
  appname: string
  clientversion: string
  platform: RevudaPlatform
}

const EDITIONS = [
  ['web', RevudaPlatform.other],
  ['androidTV', RevudaPlatform.stb],
  ['androidTV', RevudaPlatform.android],
  ['ctv', RevudaPlatform.ctv],
  ['appletv', RevudaPlatform.ios],
  ['mobile', RevudaPlatform.ios],
  ['mobile', RevudaPlatform.android],
] as const

/** An account's other clients. This application's televisions ask for `androidtv`, in small letters. */
export const getDmsAppVersions = (name: string): DmsAppVersion[] =>
  EDITIONS.map(([edition, platform]) => ({
    appname: `com.Revuda.${name}.${edition}`,
    clientversion: '1.0.1',
    platform,
  }))
