import { actionBound, observable, observableRef } from 'mobx'
import { config } from '@/config/config'

export class ConfigStore {
  @observable accessor devtoolsEnabled = !config.IS_PRODUCTION
  /** A copy of the remote flags, by name; empty until they arrive. */
  @observableRef accessor featureFlags: Readonly<Record<string, unknown>> = {}

  @actionBound setDevtoolsEnabled(isEnabled: boolean) {
    this.devtoolsEnabled = isEnabled
  }

  @actionBound setFeatureFlags(flags: Readonly<Record<string, unknown>>) {
    this.featureFlags = flags
  }

  getFeatureFlagsByType(flag: string): unknown {
    return this.featureFlags[flag]
  }
}

export const configStore = new ConfigStore()
