import { action, observable, observableRef, runInAction } from 'mobx'
import type { RevudaHousehold } from '../../../service-client'
import { getHousehold } from '../../account/household/getHousehold'
import {
  getCompoundHouseholdStreamingDeviceList,
  getStreamingDeviceList,
  type StreamingHouseholdDevice,
} from '../../account/household/streamingDevices'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { firstValue } from '../../foundation/client/firstValue'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { RequestOrder } from '../../foundation/utils/RequestOrder'

export interface HouseholdLimits {
  /** How many devices may be registered. */
  devicesLimit?: number
  /** How many devices may stream at once. */
  concurrentLimit?: number
  totalStreamingDevices?: number
  /** Epoch milliseconds from which a device may be added or removed again. */
  frequencyNextDeviceAction?: number
  isFrequencyEnabled?: boolean
}

const toLimits = (household: RevudaHousehold, totalStreamingDevices?: number): HouseholdLimits => {
  const { devicesLimit, concurrentLimit, frequencyNextDeviceAction: nextActionS, isFrequencyEnabled } = household
  return {
    devicesLimit,
    concurrentLimit,
    totalStreamingDevices,
    frequencyNextDeviceAction: nextActionS && nextActionS * 1000,
    isFrequencyEnabled,
  }
}

/** The household's limits on devices and simultaneous streams, and how much of them is in use. */
export class ConcurrencyStore {
  static moduleName = 'ConcurrencyStore'

  @observableRef accessor household: HouseholdLimits | undefined
  @observableRef accessor streamingDevices: StreamingHouseholdDevice[] | undefined
  /** Milliseconds for which the player shows the "too many streams" error. */
  @observable accessor concurrencyPlayerErrorTtl: number | undefined
  @observable accessor concurrencyBuymore: boolean | undefined
  @observable accessor showManageDevicesButton: boolean | undefined
  /** Set by the devices subpage while the page tree is built. */
  subpageProperty: CategoryNode['subpageProperty'] | undefined

  readonly #householdLoads = new RequestOrder()
  readonly #deviceLoads = new RequestOrder()

  /** Call after the page tree is built. */
  @action init() {
    if (!this.subpageProperty) return
    this.concurrencyPlayerErrorTtl = this.subpageProperty.concurrencyPlayerErrorTtl * 1000
    this.showManageDevicesButton = this.subpageProperty.showManageDevicesButton
    this.concurrencyBuymore = this.subpageProperty.concurrencyBuymore
  }

  /** Loads the limits and the devices that are streaming. */
  @action
  @errorHandling({ type: ErrorPriority.low })
  async getConcurrencyDetails() {
    const isNewestHousehold = this.#householdLoads.begin()
    const isNewestList = this.#deviceLoads.begin()
    const household = assertPresence(await firstValue(getHousehold()))
    const streaming = assertPresence(await firstValue(getCompoundHouseholdStreamingDeviceList()))
    runInAction(() => {
      if (isNewestList()) this.streamingDevices = streaming.items
      if (isNewestHousehold()) this.household = toLimits(household, streaming.totalCount)
    })
  }

  /** Loads the limits. `useStoredCount` keeps the known number of streams instead of requesting it. */
  @action
  @errorHandling({ type: ErrorPriority.low })
  async getConcurrencyLimitations(useStoredCount = false) {
    const isNewest = this.#householdLoads.begin()
    const household = assertPresence(await firstValue(getHousehold()))
    const streams = useStoredCount
      ? this.household?.totalStreamingDevices
      : (await firstValue(getStreamingDeviceList()))?.totalCount
    if (!isNewest()) return
    runInAction(() => {
      this.household = toLimits(household, streams)
    })
  }

  @action forgetHousehold() {
    this.#householdLoads.dropPending()
    this.#deviceLoads.dropPending()
    this.household = undefined
    this.streamingDevices = undefined
  }
}
