import { actionBound, observable } from 'mobx'
import { config } from '../config/config'

export class ConfigStore {
  @observable accessor devtoolsEnabled = !config.IS_PRODUCTION
  @observable accessor featureFlags: Record<string, unknown> = {}

  @actionBound setDevtoolsEnabled(enabled: boolean) {
    this.devtoolsEnabled = enabled
  }

  @actionBound setFeatureFlags(flags: Record<string, unknown>) {
    this.featureFlags = flags
  }

  getFeatureFlagsByType(flag: string): unknown {
    return this.featureFlags[flag]
  }
}

export const configStore = new ConfigStore()
