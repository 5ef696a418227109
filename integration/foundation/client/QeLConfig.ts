import { enableQelLogger } from './qelLogger'

/** What the integration layer knows of the service and the session. */
export interface QelConfiguration {
  endpointUrl?: string
  clientTag?: string
  /** Nodes of the category tree that are denied to this brand are dropped. */
  brandId?: number
  /** Debug lines go to the console. */
  isDebug?: boolean
  /** The time limit of one request, in milliseconds. */
  requestTimeout?: number
  /** The session token. */
  zs?: string
  /** Display language; the service gets "*" when there is none. */
  language?: string
  customerType?: string
  oAuthEndpoint?: string
  /** Follows `oAuthEndpoint`, as does `authDevicePath`. */
  authTokenPath?: string
  authDevicePath?: string
  plainAuthorizationEndpoint?: string
  oAuthClientId?: string
  oAuthScope?: string
  oAuthResponseType?: string
  oAuthGrantType?: string
  oAuthClientSecret?: string
  oAuthRedirectUri?: string
  oAuthCodeChallengeMethod?: string
  /** Milliseconds that channel lists and persisted caches live. */
  persistCachingTtl?: number
}

export interface ConfigurationAccessor {
  /** The whole record. It holds secrets: never log it as it is. */
  (name?: ''): QelConfiguration
  <K extends keyof QelConfiguration>(name: K): QelConfiguration[K]
}

let current: QelConfiguration = {}

const read = (name?: keyof QelConfiguration | '') => (name ? current[name] : current)

/** The current configuration. Read it at each use: tokens and languages change. */
export const QeLConfig = read as ConfigurationAccessor

export const getConfig = (holder: ConfigurationAccessor): ConfigurationAccessor => holder

/** Keeps the given record itself: later updates change it in place. */
export const qelSetConfig = (configuration: QelConfiguration) => {
  if (configuration.isDebug) enableQelLogger()
  current = configuration
}

/** A field named with an absent value becomes absent. */
export const qelUpdateConfig = (changes: Partial<QelConfiguration>) => {
  Object.assign(current, changes)
  for (const name of Object.keys(changes) as (keyof QelConfiguration)[])
    if (changes[name] === undefined) delete current[name]
  qelSetConfig(current)
}
