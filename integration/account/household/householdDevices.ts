import { map } from 'rxjs'
import { DeviceBrandListAction } from '../../../service-client/actions/devicebrand'
import {
  HouseholdDeviceAddAction,
  HouseholdDeviceDeleteAction,
  HouseholdDeviceGetAction,
  HouseholdDeviceListAction,
} from '../../../service-client/actions/householddevice'
import type { RevudaObjectBase } from '../../../service-client/core/RevudaObjectBase'
import { type RevudaDeviceBrand, RevudaHouseholdDevice } from '../../../service-client/types/devices'
import { firstValue } from '../../foundation/client/firstValue'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'

/** A device of the household as plain fields. Times are seconds unless said otherwise. */
export type HouseholdDeviceFields = Partial<Omit<RevudaHouseholdDevice, keyof RevudaObjectBase>>

export const deviceBrandGetList = () =>
  revudaClient()
    .request(new DeviceBrandListAction())
    .pipe(
      map(list => list?.objects ?? []),
      logFailure(),
    )

export const findBrandName = (brands: readonly RevudaDeviceBrand[], { brandId }: HouseholdDeviceFields) =>
  brands.find(({ id }) => id === Number(brandId))?.name

/** The device that the session belongs to. */
export const householdGetDevice = () => revudaClient().request(new HouseholdDeviceGetAction()).pipe(logFailure('warn'))

export const householdAddDevice = (device: HouseholdDeviceFields) =>
  revudaClient()
    .request(new HouseholdDeviceAddAction({ device: new RevudaHouseholdDevice(device) }))
    .pipe(logFailure())

export const householdGetDeviceList = () => revudaClient().request(new HouseholdDeviceListAction()).pipe(logFailure())

export const householdRemoveDevice = (udid: string) =>
  revudaClient().request(new HouseholdDeviceDeleteAction({ udid })).pipe(logFailure())

export const getHouseholdDevice = () => firstValue(householdGetDevice())

export const removeHouseholdDevice = (udid: string) => firstValue(householdRemoveDevice(udid))
