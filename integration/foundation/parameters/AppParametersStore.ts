import { observableRef } from 'mobx'
import type { ApplicationParameters } from './ApplicationParameters'

/** Holds the application's parameters for the other stores. The application store writes them. */
export class AppParametersStore {
  static moduleName = 'AppParametersStore'

  /** Empty until the application store starts. */
  @observableRef accessor params: Partial<ApplicationParameters> = {}

  /** This device as the household lists it. */
  get currentDevice() {
    const { deviceAttributes, udid } = this.params
    return { brandId: deviceAttributes?.brandId, name: deviceAttributes?.name, udid }
  }

  get isSmartTv() {
    return this.params.dmsSetting?.platform === 'CTV'
  }
}
