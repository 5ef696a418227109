import { observableRef, runInAction } from 'mobx'
import { maskSecrets } from '../privacy/mask'
import type { FeatureFlagClient, FlagUser, FlagValues } from './FeatureFlagClient'
import { FLAGS, type FlagName, type Flags } from './flags'

/** Boot goes on without flags rather than wait longer; flags that come later still count. */
const FLAGS_TIMEOUT_MS = 5000

export interface FlagSetup {
  apiKeys: Record<string, unknown>
  data: FlagUser
}

/** Remote flags, read by the names in `flags.ts`. Reactions that read one run again when the flags change. */
export class FeatureEnabler {
  /** Empty until flags have loaded. */
  @observableRef accessor variations: ReadonlyMap<string, unknown> = new Map()

  private client?: FeatureFlagClient
  private options?: FlagSetup
  private latest?: Promise<FlagValues>

  setup(options: FlagSetup, client: FeatureFlagClient) {
    this.options = options
    this.client = client
  }

  async init(user: FlagUser) {
    await this.load(client => client.initialize(this.options?.apiKeys ?? {}, user))
  }

  async updateUser(user: FlagUser, custom?: Record<string, unknown>) {
    const known = this.options?.data.custom
    await this.load(client => client.identify({ ...user, custom: { ...known, ...user.custom, ...custom } }))
  }

  /** The flag as the service sends it, unchecked. */
  variation<Name extends FlagName>(name: Name, fallback: Flags[Name] = FLAGS[name]): Flags[Name] {
    return (this.variations.get(name) as Flags[Name] | undefined) ?? fallback
  }

  /** Never fails: without an answer the flags stay as they are. */
  private async load(ask: (client: FeatureFlagClient) => Promise<FlagValues>) {
    const { client } = this
    if (!client) return
    const apply = async () => {
      try {
        const answer = ask(client)
        this.latest = answer
        const flags = await answer
        if (this.latest !== answer) return
        runInAction(() => {
          this.variations = new Map(Object.entries(flags))
        })
      } catch (error) {
        console.warn('Feature flags did not load', maskSecrets(error))
      }
    }
    let timer: ReturnType<typeof setTimeout> | undefined
    const timeout = new Promise<void>(resolve => {
      timer = setTimeout(resolve, FLAGS_TIMEOUT_MS)
    })
    await Promise.race([apply(), timeout])
    clearTimeout(timer)
  }
}

export const featureEnabler = new FeatureEnabler()
