export type FlagValues = Record<string, unknown>

export interface FlagUser {
  key?: string
  name?: string
  anonymous?: boolean
  custom?: Record<string, unknown>
}

/** What a feature-flag service must offer. Each call answers with all flags of the user. */
export interface FeatureFlagClient {
  initialize(apiKeys: Record<string, unknown>, user: FlagUser): Promise<FlagValues>
  identify(user: FlagUser): Promise<FlagValues>
}

/** Flags from a record, the same for every user: no account and no network needed. */
export const localFlagClient = (flags: FlagValues): FeatureFlagClient => ({
  initialize: async () => flags,
  identify: async () => flags,
})
