import { actionBound, observable, observableRef, runInAction } from 'mobx'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import {
  HouseholdDeviceGetErrorCodeEnum,
  HouseholdDeviceRemoveErrorCodeEnum,
} from '../../foundation/constants/errorCodes'
import { codeOf } from '../../foundation/errors/codeOf'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { maskSecrets } from '../../foundation/privacy/mask'
import { ToastStatus } from '../../foundation/toasts/ToastStore'
import { RequestOrder } from '../../foundation/utils/RequestOrder'
import { areCredentialsRefused } from '../session/storedCredentials'
import { addBrandToDevices, type EnrichedDevice } from './addBrandToDevices'
import {
  getHouseholdDevice,
  type HouseholdDeviceFields,
  householdAddDevice,
  removeHouseholdDevice,
} from './householdDevices'
import { householdGetDeviceListWithStreams } from './streamingDevices'

const { ExceededLimit, DeviceTypeNotAllowed, DeviceNotInDomain, DeviceNotExists, DeviceRemoved } =
  HouseholdDeviceGetErrorCodeEnum

/** For guarded calls that the caller goes on after: their failure has had its own entry in the error store. */
const alreadyReported = () => {}

/** The household has no such device, perhaps because another of its devices has removed it. */
const isUnknownDevice = (error: unknown) => [DeviceNotExists, DeviceNotInDomain].some(code => code === codeOf(error))

export type DeviceRemoval = { success: true } | { success: false; error: unknown }

/** The household's devices, and the registration of this one. */
export class DeviceStore {
  static moduleName = 'DeviceStore'

  /** Streaming devices first, then by last use. */
  @observableRef accessor householdList: EnrichedDevice[] = []
  /** This device's record in the household. */
  @observableRef accessor householdDevice: HouseholdDeviceFields | undefined
  /** The household has no room for this device. */
  @observable accessor deviceLimitExceeded = false
  @observable accessor householdTotalCount = 0
  @observable accessor totalStreamingDevices = 0
  /** The service refused this type of device. Stops the silent login from looping. */
  isDeviceRefused = false

  readonly #lists = new RequestOrder()
  readonly #devices = new RequestOrder()

  setHouseholdDevice(device?: HouseholdDeviceFields) {
    runInAction(() => {
      this.householdDevice = device
    })
  }

  /** Registers this device. Resolves with undefined when the household is full. */
  @actionBound
  @errorHandling({ type: ErrorPriority.high })
  addDevice() {
    return this.registerDevice()
  }

  /** `addDevice` as a part of a sign-in: the viewer is only told of a refusal, which signs them out. */
  async addDeviceAtLogin() {
    try {
      await this.registerDevice()
    } catch (error) {
      if (!this.isDeviceRefused) throw error
      void this.reportRefusal(error)
    }
  }

  @errorHandling({ type: ErrorPriority.high, aliasMethod: 'addDevice' })
  private async reportRefusal(error: unknown) {
    throw error
  }

  private async registerDevice() {
    const isCurrent = this.#devices.begin()
    try {
      const device = await firstValue(householdAddDevice(stores.appParamsStore.currentDevice))
      if (!isCurrent()) return undefined
      runInAction(() => {
        this.householdDevice = device
        this.deviceLimitExceeded = false
        this.isDeviceRefused = false
      })
      return device
    } catch (error) {
      if (!isCurrent()) return undefined
      const code = codeOf(error)
      if (code === ExceededLimit) {
        runInAction(() => {
          this.deviceLimitExceeded = true
        })
        await this.getDeviceList().catch(alreadyReported)
        return undefined
      }
      if (code === DeviceTypeNotAllowed) {
        console.warn(`Add device error: ${(maskSecrets(error) as Error).message}`)
        this.isDeviceRefused = true
        await stores.loginStore.logoutUser().catch(alreadyReported)
      }
      throw error
    }
  }

  @actionBound
  @errorHandling()
  async getDeviceList() {
    const isCurrent = this.#lists.begin()
    const list = await firstValue(householdGetDeviceListWithStreams())
    if (!list || !isCurrent()) return
    runInAction(() => {
      this.householdTotalCount = list.totalCount ?? 0
      this.totalStreamingDevices = list.objects.filter(({ isStreaming }) => isStreaming).length
    })
    const devices = await addBrandToDevices(list.objects)
    if (!isCurrent()) return
    runInAction(() => {
      this.householdList = devices
    })
  }

  /** With `register`, this device is registered afterwards. */
  @actionBound
  @errorHandling({ isToldByScreen: true })
  async removeHouseholdDevice(udid: string, register?: boolean): Promise<DeviceRemoval> {
    try {
      await removeHouseholdDevice(udid).catch(error => {
        if (!isUnknownDevice(error)) throw error
      })
      runInAction(() => {
        this.householdList = this.householdList.filter(device => device.udid !== udid)
        // With `register`, `addDevice` sets the flag from the service's reply.
        if (!register) this.deviceLimitExceeded = false
      })
      if (register) await this.addDevice()
      if (udid === stores.appParamsStore.currentDevice.udid) await stores.loginStore.logoutUser()
    } catch (error) {
      if (codeOf(error) === HouseholdDeviceRemoveErrorCodeEnum.LimitationPeriod) return { success: false, error }
      stores.toastStore.addToast('removeHouseholdDevice', ToastStatus.fail)
      throw error
    }
    stores.toastStore.addToast('removeHouseholdDevice', ToastStatus.success)
    return { success: true }
  }

  async loadHouseholdDevice() {
    const isCurrent = this.#devices.begin()
    try {
      const device = await getHouseholdDevice()
      if (isCurrent()) this.setHouseholdDevice(device)
    } catch (error) {
      // Ignores a failure that arrives after a sign-out.
      if (isCurrent()) throw error
    }
  }

  /**
   * Loads this device's record, and registers the device if there is none. Only a device that was removed from the
   * household is signed out: any other refusal may be gone a moment later. After a sign-in it is registered, too.
   */
  async getUserHousehold(hasJustSignedIn = false) {
    try {
      await this.loadHouseholdDevice()
    } catch (error) {
      if (isUnknownDevice(error) || (hasJustSignedIn && codeOf(error) === DeviceRemoved)) {
        await this.addDeviceAtLogin()
        return
      }
      if (areCredentialsRefused(error)) {
        stores.loginStore.isSessionEnded = true
        await stores.loginStore.logoutUser().catch(alreadyReported)
      }
      throw error
    }
  }

  @actionBound resetStore() {
    this.#lists.dropPending()
    this.#devices.dropPending()
    this.householdList = []
    this.householdDevice = undefined
    this.deviceLimitExceeded = false
    this.householdTotalCount = 0
  }

  @actionBound forgetHousehold() {
    this.resetStore()
    this.totalStreamingDevices = 0
  }
}
