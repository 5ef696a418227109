import { type FeatureFlagClient, type FlagValues, localFlagClient, localFlags } from '@integration'
import { config } from '@/config/config'
import { getCurrentEnvironmentParams } from '@/environment/environment'
import { addressChoices } from '@/platform/addressChoices'
import { getMobileKey, launchDarkly } from './launchDarkly'

const FLAG_PREFIX = 'flag.'

const parseValue = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

/** `?flag.LOGIN_METHOD=PIN_LOGIN&flag.ANALYTICS=false`. A production build takes no flags from its address. */
export const readAddressFlags = (choices = addressChoices, isProduction = config.IS_PRODUCTION): FlagValues =>
  Object.fromEntries(
    Object.entries(isProduction ? {} : choices)
      .filter(([name]) => name.startsWith(FLAG_PREFIX))
      .map(([name, text]) => [name.slice(FLAG_PREFIX.length), parseValue(text)]),
  )

let chosen: FeatureFlagClient | undefined

/** The feature-flag service when the operator or the build names a key for it, and the local flags otherwise. */
export const flagClient: FeatureFlagClient = {
  initialize(apiKeys, user) {
    chosen = getMobileKey(apiKeys)
      ? launchDarkly
      : localFlagClient({ ...localFlags(getCurrentEnvironmentParams().endpoint), ...readAddressFlags() })
    return chosen.initialize(apiKeys, user)
  },
  identify: async user => chosen?.identify(user) ?? {},
}
