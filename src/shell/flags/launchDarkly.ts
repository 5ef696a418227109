import type { FeatureFlagClient, FlagUser, FlagValues, KeyValueStorage } from '@integration'
import type { LDContext, ReactNativeLDClient, RNStorage } from '@launchdarkly/react-native-client-sdk'
import { settings } from '@/config/settings'
import { openStorage } from '@/platform/storage'

const START_TIMEOUT_SECONDS = 2

/** The operator's key comes before the build's. */
export const getMobileKey = ({ mobile }: Record<string, unknown>): string | undefined =>
  typeof mobile === 'string' && mobile ? mobile : settings.LAUNCHDARKLY_MOBILE_KEY

const toContext = ({ key, name, anonymous, custom }: FlagUser): LDContext => ({
  ...custom,
  kind: 'user',
  // The client makes up a key for an anonymous user who has none.
  key: key ?? '',
  name,
  anonymous: anonymous || !key,
})

/** The library remembers users with their flags, so that goes into the encrypted storage, too. */
const toFlagStorage = (storage: KeyValueStorage): RNStorage => ({
  get: async key => storage.getItem(key) ?? null,
  set: async (key, value) => storage.setItem(key, value),
  clear: async key => storage.removeItem(key),
})

/** The feature-flag service. Its library is loaded by `initialize`. */
export class LDClientAdopted implements FeatureFlagClient {
  isInitialised = false
  #client: Promise<ReactNativeLDClient | undefined> | undefined

  constructor(private readonly relayUrl = settings.LAUNCHDARKLY_URL) {}

  /** Never fails: with a wrong key or without a network, the flags keep their defaults. */
  async initialize(apiKeys: Record<string, unknown>, user: FlagUser): Promise<FlagValues> {
    this.#client ??= this.configure(getMobileKey(apiKeys) ?? '', user).catch(() => undefined)
    const client = await this.#client
    this.isInitialised = true
    return client?.allFlags() ?? {}
  }

  async identify(user: FlagUser): Promise<FlagValues> {
    const client = await this.#client
    await client?.identify(toContext(user), { waitForNetworkResults: true })
    return client?.allFlags() ?? {}
  }

  /** Ends the connection and the timers. */
  async close(): Promise<void> {
    await (await this.#client)?.close()
  }

  private async configure(mobileKey: string, user: FlagUser) {
    const sdk: typeof import('@launchdarkly/react-native-client-sdk') = await import(
      '@launchdarkly/react-native-client-sdk'
    )
    const { relayUrl } = this
    const client = new sdk.ReactNativeLDClient(mobileKey, sdk.AutoEnvAttributes.Disabled, {
      // The flags are read when the user changes, so an open stream would go unused.
      initialConnectionMode: 'polling',
      logger: new sdk.BasicLogger({ level: 'none' }),
      storage: toFlagStorage(openStorage('flags')),
      ...(relayUrl && { baseUri: relayUrl, streamUri: relayUrl, eventsUri: relayUrl }),
    })
    // After a time-out the client stays: it has the flags of the last run, and keeps trying.
    await client
      .identify(toContext(user), { timeout: START_TIMEOUT_SECONDS, waitForNetworkResults: true })
      .catch(() => {})
    return client
  }
}

export const launchDarkly = new LDClientAdopted()
